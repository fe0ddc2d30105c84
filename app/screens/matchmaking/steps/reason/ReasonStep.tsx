import { useTranslation } from 'app/config/translations/useTranslation';
import { ContentStepWrapper } from 'app/screens/matchmaking/form/ContentStepWrapper';
import { useStepsController } from 'app/screens/matchmaking/form/StepsController';
import { trackCardClick } from 'app/screens/matchmaking/form/stepTracking';
import { useMatchmaking } from 'app/screens/matchmaking/MatchmakingContext';
import { MatchmakingTestID } from 'app/screens/matchmaking/MatchmakingTestID';
import { LoadingContent } from 'app/screens/matchmaking/steps/LoadingContent';
import { LongCard } from 'app/screens/matchmaking/steps/LongCard';
import { withChoice } from 'app/screens/matchmaking/steps/withChoice';
import { MatchmakingStepTypes } from 'app/services/matchmaking/MatchmakingDynamicStep';
import type { MatchmakingReason } from 'app/services/matchmaking/MatchmakingReasonsData';
import { useAppSelector } from 'app/store/hooks/useAppSelector';
import { matchmakingSelector } from 'app/store/matchmaking/matchmakingSelectors';
import { PullToRefresh } from 'mobile-ui/list/PullToRefresh';

const REASON_SELECTION_LIMIT = 2;
const step = MatchmakingStepTypes.Reason;
const testID = MatchmakingTestID.ReasonStep;

export function ReasonStep() {
  const t = useTranslation('MATCHMAKING.FORM.REASON');
  const { goToNextStep } = useStepsController();
  const { filters, setPartialFilter, reasonsRequest } = useMatchmaking();
  const question = useAppSelector(matchmakingSelector).reasons;
  const reasons = question?.reasons ?? [];
  const chosen = reasons.filter(({ id }) => filters.reasons.includes(id));

  function toggle(reason: MatchmakingReason) {
    const isNew = !chosen.includes(reason);
    if (isNew && chosen.length >= (question?.maxSelected ?? REASON_SELECTION_LIMIT)) return;
    if (isNew) trackCardClick(step, reason.id);
    setPartialFilter({
      typeComplaints: withChoice(filters.typeComplaints, reason.complaintsIds ?? [], isNew),
      typeCheckbox: withChoice(filters.typeCheckbox, reason.professionalTypesIds ?? [], isNew),
      reasons: withChoice(filters.reasons, [reason.id], isNew),
    });
  }

  function skip() {
    setPartialFilter({ reasons: [], typeCheckbox: [], typeComplaints: [] });
    goToNextStep(step);
  }

  return (
    <ContentStepWrapper
      step={step}
      testID={testID}
      title={question?.title || t('TITLE')}
      subtitle={question?.subTitle || t('SUBTITLE')}
      skipTitle={question?.skipTitle}
      disablePrimaryButton={[filters.reasons, filters.typeCheckbox, filters.typeComplaints].every(
        ({ length }) => !length,
      )}
      onPrimaryPress={() => goToNextStep(step)}
      onSecondaryPress={skip}
      refreshControl={<PullToRefresh refreshing={reasonsRequest.isRefreshing} onRefresh={reasonsRequest.refresh} />}
    >
      {reasons.length === 0 && <LoadingContent request={reasonsRequest} />}
      {reasons.map((reason) => (
        <LongCard
          key={reason.id}
          role="checkbox"
          item={{ text: reason.label, icon: reason.icon, isSelected: chosen.includes(reason) }}
          shouldReplaceColorSvgIcon={false}
          onPress={() => toggle(reason)}
          testID={`${testID}-long-card-${String(reason.id).toLowerCase()}`}
        />
      ))}
    </ContentStepWrapper>
  );
}
