import { Emitter } from 'app/utils/Emitter';
import { record } from './recorder';

export interface AlertButton {
  text: string;
  style?: 'default' | 'cancel' | 'destructive';
  onPress?: () => void;
}

export interface AlertOptions {
  /** On Android, a tap outside and the back key close it without an answer. */
  cancelable?: boolean;
}

export interface PendingAlert extends AlertOptions {
  title: string;
  message?: string;
  /** Empty for an alert that is only to be acknowledged. */
  buttons: AlertButton[];
}

export interface SystemAlert {
  show(title: string, message?: string, buttons?: AlertButton[], options?: AlertOptions): void;
  /** The alert that the app has to draw. Always null on phones, which draw their own. */
  current(): PendingAlert | null;
  subscribe(onChange: () => void): () => void;
  /** Closes the current alert, with the button that was pressed if any. */
  answer(button?: AlertButton): void;
}

const events = new Emitter<{ change: undefined }>();
const queue: PendingAlert[] = [];

export const systemAlert: SystemAlert = {
  show(title, message, buttons = [], options) {
    record('systemAlert', 'show', title, message);
    queue.push({ title, message, buttons, ...options });
    events.emit('change');
  },
  current: () => queue[0] ?? null,
  subscribe: (onChange) => events.on('change', onChange),
  answer(button) {
    // A second press on a button that has closed its alert must neither act nor close the next one.
    if (button && !queue[0]?.buttons.includes(button)) return;
    queue.shift();
    events.emit('change');
    button?.onPress?.();
  },
};
