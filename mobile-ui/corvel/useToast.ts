import { toasts } from './toast/toasts';

/** Always the same object. Code outside components takes `toasts` itself. */
export function useToast(): Pick<typeof toasts, 'present' | 'dismiss' | 'dismissAll'> {
  return toasts;
}
