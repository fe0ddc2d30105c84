import { LoggerService } from 'app/config/logging/LoggerService';
import { drawableCategories } from 'app/services/notifications/drawableCategories';
import { isNotificationPreferences } from 'app/services/notifications/isNotificationPreferences';
import type {
  NotificationCategory,
  NotificationChannels,
  NotificationPreferences,
  NotificationSubCategory,
} from 'app/services/notifications/NotificationPreferences';
import { usePersistentState } from 'app/store/persistent-state/usePersistentState';
import { useEffect, useEffectEvent, useState } from 'react';
import { PREFERENCES_PERSISTENCY } from './PREFERENCES_PERSISTENCY';
import { preferencesSync } from './preferencesSync';

type CategoryId = NotificationCategory['id'];

const DEFAULT_PREFERENCES: NotificationPreferences = { general: { push: false, email: false }, categories: [] };

/** The notifications that the user wants: first as stored on the phone, then, with `forceFromApi`, from the server. */
export function useNotificationSettings({ forceFromApi = false } = {}) {
  const [stored] = usePersistentState<unknown>(PREFERENCES_PERSISTENCY, null);
  const [isRequesting, setIsRequesting] = useState(false);
  const [errorLoading, setErrorLoading] = useState<unknown>();
  const [errorUpdating, setErrorUpdating] = useState<unknown>();
  const isKnown = isNotificationPreferences(stored);
  const { general, categories } = isKnown ? stored : DEFAULT_PREFERENCES;

  async function requestFromApi(): Promise<void> {
    setErrorLoading(undefined);
    setIsRequesting(true);
    await preferencesSync.load().catch((error) => {
      LoggerService.error(error, { scope: 'useNotificationSettings.requestFromApi' });
      setErrorLoading(error ?? new Error('Error loading'));
    });
    setIsRequesting(false);
  }

  const load = useEffectEvent(requestFromApi);
  useEffect(() => {
    if (forceFromApi) load();
  }, [forceFromApi]);

  function change(edit: (preferences: NotificationPreferences) => NotificationPreferences): void {
    // A change sends all preferences. Before they are loaded it would replace the user's choices by the defaults.
    if (isKnown)
      preferencesSync.change(stored, edit, (error) => setErrorUpdating(error ?? new Error('Error updating')));
  }

  function changeCategories(edit: (list: NotificationCategory[]) => NotificationCategory[]): void {
    change((preferences) => ({ ...preferences, categories: edit(preferences.categories) }));
  }

  return {
    general,
    categories: drawableCategories(categories),
    /** This user's preferences have been loaded, now or in an earlier run. Until then nothing can be changed. */
    isKnown,
    loading: isRequesting && categories.length === 0,
    errorLoading,
    errorUpdating,
    requestFromApi,
    clearErrorLoading: () => setErrorLoading(undefined),
    clearErrorUpdating: () => setErrorUpdating(undefined),

    updateGeneral: (changed: NotificationPreferences['general']) =>
      change((preferences) => ({ ...preferences, general: changed })),

    updateCategory: (id: CategoryId, channels: NotificationChannels) =>
      changeCategories((list) => withChannels(list, id, channels)),

    updateSubCategory: (categoryId: CategoryId, id: CategoryId, channels: NotificationChannels) =>
      changeCategories((list) =>
        list.map((category) =>
          category.id === categoryId && category.subCategories
            ? { ...category, subCategories: withChannels(category.subCategories, id, channels) }
            : category,
        ),
      ),
  };
}

/** The list with new channels for one entry. Every other entry stays the same object. */
function withChannels<Entry extends NotificationSubCategory>(
  entries: Entry[],
  id: Entry['id'],
  channels: NotificationChannels,
): Entry[] {
  return entries.map((entry) => (entry.id === id ? { ...entry, channels } : entry));
}
