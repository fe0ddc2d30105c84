import { AppState, type AppStateStatus } from 'react-native';
import type { Activity, AppActivity } from './appActivity';

const toActivity = (state: AppStateStatus): Activity =>
  state === 'background' || state === 'inactive' ? state : 'foreground';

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
