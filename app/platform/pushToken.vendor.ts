import { deleteToken, getMessaging, getToken, onTokenRefresh } from '@react-native-firebase/messaging';
import type { PushToken } from './pushToken';

export const pushToken: PushToken = {
  get: () => getToken(getMessaging()),
  onRefresh: (listener) => onTokenRefresh(getMessaging(), listener),
  async discard() {
    await deleteToken(getMessaging());
    await getToken(getMessaging());
  },
};
