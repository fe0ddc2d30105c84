import { Emitter } from 'app/utils/Emitter';
import { exposeControl } from './recorder';

export interface PushToken {
  get(): Promise<string | null>;
  onRefresh(listener: (token: string) => void): () => void;
  /** Ends the present token at the push service. Its successor comes through `onRefresh`. */
  discard(): Promise<void>;
}

const events = new Emitter<{ refresh: string }>();
let token = 'local-push-token';

/** The local version has a made-up token that no push service knows. */
export const pushToken: PushToken = {
  get: async () => token,
  onRefresh: (listener) => events.on('refresh', listener),
  discard: async () => pushTokenControl.refresh(`local-push-token-${Date.now()}`),
};

const pushTokenControl = {
  refresh(newToken: string) {
    token = newToken;
    events.emit('refresh', token);
  },
};
exposeControl('pushToken', pushTokenControl);
