import { showFailureToast } from 'app/components/alerts/showFailureToast';
import { LoggerService } from 'app/config/logging/LoggerService';
import { SchedulerNotification } from 'app/notifications/reminders/SchedulerNotification';
import type { NotificationPreferences } from 'app/services/notifications/NotificationPreferences';
import { NotificationService } from 'app/services/notifications/NotificationService';
import { serverTextOf } from 'app/services/serverTextOf';
import { persistDataOnStorage } from 'app/store/persistent-state/persistDataOnStorage';
import { debounce } from 'app/utils/debounce';
import { latestWins } from 'app/utils/latestWins';
import { oneAtATime } from 'app/utils/oneAtATime';
import { PREFERENCES_PERSISTENCY } from './PREFERENCES_PERSISTENCY';

const DEBOUNCE_TIMEOUT = 300;

interface Change {
  preferences: NotificationPreferences;
  onFailure: (error: unknown) => void;
}

/** While changes are on their way: what the service is known to hold, and the newest of them. */
let unsaved: { confirmed: NotificationPreferences; newest: Change } | undefined;

const loads = latestWins();
const inTurn = oneAtATime();
const sendSoon = debounce((change: Change) => inTurn(() => send(change)), DEBOUNCE_TIMEOUT);

function show(preferences: NotificationPreferences | null): void {
  void persistDataOnStorage(preferences, PREFERENCES_PERSISTENCY);
}

// A change holds all preferences, earlier changes included. So only the newest is sent, and only its failure is undone.
async function send(change: Change): Promise<void> {
  const run = unsaved;
  if (run?.newest !== change) return;
  const isStillNewest = () => unsaved?.newest === change;
  try {
    await NotificationService.setPreferences(change.preferences);
    run.confirmed = change.preferences;
  } catch (error) {
    LoggerService.error(error, { scope: 'preferencesSync.send' });
    if (isStillNewest()) takeBack(change, run.confirmed, error);
  }
  if (isStillNewest()) unsaved = undefined;
}

function takeBack({ preferences, onFailure }: Change, confirmed: NotificationPreferences, error: unknown): void {
  // The push switch also pauses or resumes the reminders. When the switch goes back, they have to go back too.
  if (confirmed.general.push !== preferences.general.push) {
    const following = confirmed.general.push ? SchedulerNotification.unPauseAll() : SchedulerNotification.pauseAll();
    following.catch((failure) => LoggerService.error(failure, { scope: 'preferencesSync.takeBack' }));
  }
  show(confirmed);
  showFailureToast(serverTextOf(error));
  onFailure(error);
}

/** Keeps the phone's copy of the preferences the same as the server's. All screens share it. */
export const preferencesSync = {
  /** An answer that is older than the user's own change is dropped. */
  async load(): Promise<void> {
    const signal = loads.next();
    const isOutdated = unsaved !== undefined;
    try {
      const preferences = await NotificationService.fetchPreferences(signal);
      if (!signal.aborted && !isOutdated) show(preferences);
    } catch (error) {
      if (!signal.aborted) throw error;
    }
  },

  /** Shows the change at once and sends it a moment after the last one. */
  change(
    current: NotificationPreferences,
    edit: (preferences: NotificationPreferences) => NotificationPreferences,
    onFailure: Change['onFailure'],
  ): void {
    const newest = { preferences: edit(unsaved?.newest.preferences ?? current), onFailure };
    if (unsaved) unsaved.newest = newest;
    else unsaved = { confirmed: current, newest };
    loads.cancel();
    show(newest.preferences);
    sendSoon(newest);
  },

  /** At sign-out: the next user must neither see these choices nor send them as their own. */
  forget(): void {
    loads.cancel();
    unsaved = undefined;
    show(null);
  },
};
