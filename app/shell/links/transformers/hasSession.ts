import { storeRef } from 'app/store/storeRef';

export function hasSession(): boolean {
  return Boolean(storeRef.getState().account.session.data);
}
