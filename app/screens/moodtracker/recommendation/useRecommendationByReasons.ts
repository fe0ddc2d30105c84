import { LoggerService } from 'app/config/logging/LoggerService';
import { getRemoteConfigValue } from 'app/config/remote-config/getRemoteConfigValue';
import { RemoteConfigKeys } from 'app/config/remote-config/RemoteConfigKeys';
import { AppointmentsApi } from 'app/services/appointments/AppointmentsApi';
import type { Identifier } from 'app/services/Identifier';
import type { MoodEmotion } from 'app/services/mood-tracker/MoodEmotion';
import { watchSessionUser } from 'app/services/session/watchSessionUser';
import { isSearchOpenSelector } from 'app/store/account/planSelectors';
import { useAppDispatch } from 'app/store/hooks/useAppDispatch';
import { MoodTrackerDiaryActionCreators } from 'app/store/mood-tracker-diary/MoodTrackerDiaryActionCreators';
import { storeRef } from 'app/store/storeRef';
import { complaintsOf, isRecentSession } from './recommendationRules';
import { useRecommendationModal } from './useRecommendationModal';

const LAST_APPOINTMENT_LIMIT = 1;
const DEFAULT_RANGE_OF_DAYS = 15;

/** Offers professionals after a hard emotion, to somebody who may choose one and has had no session lately. */
export function useRecommendationByReasons() {
  const dispatch = useAppDispatch();
  const { openRecommendationModal } = useRecommendationModal();

  /** `reasons` and `reasonsGroup` are the chosen reasons' `taxonomyId`s and `id`s, as JSON. */
  async function handleRecommendation(
    emotion: MoodEmotion,
    reasons: string,
    reasonsGroup: string,
    selectedIds: Identifier[],
  ) {
    // Clears the offer that an earlier, failed save may have left waiting.
    dispatch(MoodTrackerDiaryActionCreators.setRecommendationData());
    const isSameUser = watchSessionUser();
    const rule = getRemoteConfigValue(RemoteConfigKeys.MoodtrackerProfessionalsRecommendation);
    const lastSessionDay = await findLastSessionDay();
    if (!isSameUser() || !rule?.emotions?.includes(emotion.name.toLowerCase())) return;
    if (!isSearchOpenSelector(storeRef.getState())) return;
    if (isRecentSession(lastSessionDay, new Date(), rule.rangeOfDays ?? DEFAULT_RANGE_OF_DAYS)) return;

    const presets = getRemoteConfigValue(RemoteConfigKeys.MoodtrackerPresetComplaints);
    const complaints = Array.isArray(presets) ? JSON.stringify(complaintsOf(presets, selectedIds)) : reasons;
    await openRecommendationModal(emotion, complaints, reasonsGroup);
  }

  return { handleRecommendation };
}

async function findLastSessionDay(): Promise<string | undefined> {
  try {
    const { items } = await AppointmentsApi.findAppointments({ statuses: ['paid'], limit: LAST_APPOINTMENT_LIMIT });
    return items[0]?.day;
  } catch (error) {
    LoggerService.error(error, { scope: 'useRecommendationByReasons' });
    return undefined;
  }
}
