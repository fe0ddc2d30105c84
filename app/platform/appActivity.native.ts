import { AppState, type AppStateStatus } from 'react-native';
import type { Activity, AppActivity } from './appActivity';

// From the app switcher of iOS ("inactive") the app can be ended without further notice.
const toActivity = (state: AppStateStatus): Activity =>
  state === 'background' || state === 'inactive' ? 'background' : 'foreground';

export const appActivity: AppActivity = {
  current: () => toActivity(AppState.currentState),

  subscribe(listener) {
    let last = appActivity.current();
    const subscription = AppState.addEventListener('change', (state) => {
      if (toActivity(state) === last) return;
      last = toActivity(state);
      listener(last);
    });
    return () => subscription.remove();
  },
};
