import { toasts } from 'mobile-ui/corvel/toast/toasts';

/** Says what failed and why, in place of every other toast. */
export function showFailureAlone(title: string, body: string): void {
  toasts.dismissAll();
  toasts.present({ status: 'danger', dismissible: true, title, body });
}
