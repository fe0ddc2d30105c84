import { loadLateModule, whenLatePartArrives } from 'app/platform/latePart';
import { useEffect, useState, useSyncExternalStore } from 'react';
import { toasts } from './toasts';

const loadView = () => loadLateModule('toastStack');

/** Fetches the toasts' view, with the themes and glyphs that it needs, when the first toast is presented. */
export function ToastHost() {
  const shown = useSyncExternalStore(toasts.subscribe, toasts.getAll);
  const [view, setView] = useState<Awaited<ReturnType<typeof loadView>>>();
  const needsView = shown.length > 0 && !view;

  useEffect(() => {
    if (!needsView) return;
    // Without a connection the toast waits until the rest of the app has come.
    loadView()
      .catch(() => whenLatePartArrives().then(loadView))
      .then(setView);
  }, [needsView]);

  useEffect(() => toasts.clear, []);

  return view && shown.length > 0 ? <view.ToastStack shown={shown} /> : null;
}
