/**
 * "inactive" comes from iPhones alone: the app is still in sight, under a system dialog, a call or the app switcher.
 * From there it can be ended without further notice, so what must not be lost is saved then.
 */
export type Activity = 'foreground' | 'inactive' | 'background';

export interface AppActivity {
  current(): Activity;
  subscribe(listener: (activity: Activity) => void): () => void;
}

export const appActivity: AppActivity = {
  current: () => (document.visibilityState === 'hidden' ? 'background' : 'foreground'),

  subscribe(listener) {
    let last = appActivity.current();
    function report(activity: Activity) {
      if (activity === last) return;
      last = activity;
      listener(activity);
    }
    const subscription = new AbortController();
    const options = { signal: subscription.signal };
    document.addEventListener('visibilitychange', () => report(appActivity.current()), options);
    // Not every browser reports a page that is being left as hidden.
    addEventListener('pagehide', () => report('background'), options);
    addEventListener('pageshow', () => report(appActivity.current()), options);
    return () => subscription.abort();
  },
};
