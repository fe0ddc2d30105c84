import { Emitter } from 'app/utils/Emitter';
import type { AlertStatus } from 'mobile-ui/corvel/Alert';
import type { ReactNode } from 'react';

export interface IToastOptions {
  status?: AlertStatus;
  title?: string;
  body?: ReactNode;
  /** Shows the close glyph. */
  dismissible?: boolean;
  /** Called when the toast is pressed. */
  action?: () => void;
  /** In milliseconds. A permanent toast stays until it is dismissed. */
  duration?: number | 'permanent';
  /** Called once when it goes away, by time or by hand. */
  onDismiss?: () => void;
  /** "person": it comes at once, also while other toasts are held back, and `dismissAll` leaves it. */
  belongsTo?: 'person';
}

export interface IToast extends IToastOptions {
  id: string;
  isLeaving: boolean;
  /** When the toast was first drawn. Its view mounts anew whenever a sheet opens or closes, and counts on from here. */
  shownAt?: number;
}

const events = new Emitter<{ change: undefined }>();
let shown: IToast[] = [];
let inSight: IToast[] = [];
let areHeldBack = false;
let lastId = 0;

function set(next: IToast[]) {
  shown = next;
  inSight = areHeldBack ? next.filter(({ belongsTo }) => belongsTo === 'person') : next;
  events.emit('change');
}

function dismiss(id: string) {
  const toast = shown.find((candidate) => candidate.id === id);
  if (!toast || toast.isLeaving) return;
  set(shown.map((other) => (other === toast ? { ...toast, isLeaving: true } : other)));
  toast.onDismiss?.();
}

/** The app's toasts. They live outside React, so that any code can present one; `CorvelDSProvider` draws them. */
export const toasts = {
  present(options: IToastOptions): string {
    const id = `toast-${++lastId}`;
    set([...shown, { ...options, id, isLeaving: false }]);
    return id;
  },
  dismiss,
  dismissAll() {
    for (const { id, belongsTo } of shown) if (belongsTo !== 'person') dismiss(id);
  },
  /** For the view, when it first draws a toast. */
  markShown: (id: string) => set(shown.map((toast) => (toast.id === id ? { ...toast, shownAt: Date.now() } : toast))),

  /** For the view, once a toast has faded out. */
  remove: (id: string) => set(shown.filter((toast) => toast.id !== id)),
  clear: () => set([]),
  getAll: () => shown,
  getInSight: () => inSight,
  /** Keeps toasts off a screen that they must not cover. They come afterwards. */
  holdBack(isWanted: boolean): void {
    areHeldBack = isWanted;
    set(shown.filter(({ isLeaving }) => !isLeaving));
  },
  subscribe: (listener: () => void) => events.on('change', listener),
};
