import { FROM_TYPE } from 'app/analytics/tables/FROM_TYPE';
import { useActionAlert } from 'app/components/alerts/useActionAlert';
import { useUserProfile } from 'app/components/auth/useUserProfile';
import { LoggerService } from 'app/config/logging/LoggerService';
import { SupportedCountries } from 'app/config/tables/SupportedCountries';
import { useTranslation } from 'app/config/translations/useTranslation';
import { NavigationService } from 'app/navigation/NavigationService';
import { SCREENS_AFTER_RECORD } from 'app/navigation/routes/moodtracker';
import { SearchProfessionalsRoutes } from 'app/navigation/routes/search';
import { random } from 'app/platform/random';
import { moodPayload } from 'app/screens/moodtracker/moodPayload';
import { MoodtrackerReasonsAT } from 'app/screens/moodtracker/moodTrackers';
import type { MoodEmotion } from 'app/services/mood-tracker/MoodEmotion';
import type { Professional } from 'app/services/professionals/Professional';
import { ProfessionalSearchService } from 'app/services/search/ProfessionalSearchService';
import type { SearchByReasonsArgs } from 'app/services/search/searchQueries';
import { watchSessionUser } from 'app/services/session/watchSessionUser';
import { getFilterPersistentState } from 'app/store/account/search-filter/getFilterPersistentState';
import { useAppDispatch } from 'app/store/hooks/useAppDispatch';
import { MoodTrackerDiaryActionCreators } from 'app/store/mood-tracker-diary/MoodTrackerDiaryActionCreators';
import { ProfessionalsRecommendation } from './ProfessionalsRecommendation';
import { useClearRecommendation } from './useClearRecommendation';

const RECOMMENDATION_MODAL_ID = '@moodtracker/RECOMMENDATION_MODAL';
const RECOMMENDATION_LIMIT = 3;

export function useRecommendationModal() {
  const t = useTranslation('MOODTRACKER_DIARY.RECOMMENDATION_MODAL');
  const dispatch = useAppDispatch();
  const { schedule } = useActionAlert();
  const country = useUserProfile().profile?.country || SupportedCountries.Brazil;
  const clearSoon = useClearRecommendation();

  /** Looks for professionals who treat `reasons`, the JSON of complaint ids, and has their sheet wait for its turn. */
  async function openRecommendationModal(
    emotion: MoodEmotion,
    reasons: string,
    reasonsGroup: string,
    variant = 'baseline',
  ) {
    const isSameUser = watchSessionUser();
    const subscriptionId = (await getFilterPersistentState())?.subscriptionId ?? undefined;
    const professionals = await findProfessionals({ country, complaintsIds: JSON.parse(reasons), subscriptionId });
    if (!isSameUser()) return;

    const scheduleId = random.uuid();
    const recommendation = { scheduleId, professionals, emotion, reasonsGroup, reasons, variant };
    dispatch(MoodTrackerDiaryActionCreators.setRecommendationData(recommendation));

    function search() {
      MoodtrackerReasonsAT.recommendationBtnClick(moodPayload(recommendation));
      openSearch(reasons, subscriptionId);
      clearSoon(scheduleId);
    }

    function skip() {
      MoodtrackerReasonsAT.recommendationAlertSkip(moodPayload(recommendation));
      clearSoon(scheduleId);
    }

    schedule({
      scheduleId,
      active: true,
      priority: 6,
      conflict: { behavior: 'delay', seconds: 1 },
      conditions: [{ type: 'screens', screens: SCREENS_AFTER_RECORD }],
      config: {
        testID: RECOMMENDATION_MODAL_ID,
        mode: 'bottom-sheet',
        middleComponent: <ProfessionalsRecommendation />,
        primaryButtonText: t('BUTTON'),
        primaryAccessibilityLabel: t('BUTTON'),
        onPrimaryPress: search,
        onDismiss: skip,
      },
    });
  }

  return { openRecommendationModal };
}

function openSearch(typeComplaints: string, subscriptionId?: SearchByReasonsArgs['subscriptionId']): void {
  NavigationService.navigateNested(SearchProfessionalsRoutes.Root, SearchProfessionalsRoutes.Search, {
    typeComplaints,
    sort: 'score',
    specificTags: 'false',
    subscriptionId,
    from: FROM_TYPE.MoodTrackerReasons,
  });
}

/** After a failure the sheet still shows, with only its button to the search. */
async function findProfessionals(args: SearchByReasonsArgs): Promise<Professional[]> {
  try {
    const { professionals } = await ProfessionalSearchService.findProfessionalsByReasons({
      ...args,
      limit: RECOMMENDATION_LIMIT,
    });
    return professionals.slice(0, RECOMMENDATION_LIMIT);
  } catch (error) {
    LoggerService.error(error, { scope: 'useRecommendationModal' });
    return [];
  }
}
