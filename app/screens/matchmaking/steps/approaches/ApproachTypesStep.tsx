import { useTranslation } from 'app/config/translations/useTranslation';
import { ContentStepWrapper } from 'app/screens/matchmaking/form/ContentStepWrapper';
import { findStep } from 'app/screens/matchmaking/form/formSteps';
import { useStepsController } from 'app/screens/matchmaking/form/StepsController';
import { trackOptionToggle } from 'app/screens/matchmaking/form/stepTracking';
import { useMatchmaking } from 'app/screens/matchmaking/MatchmakingContext';
import { MatchmakingTestID } from 'app/screens/matchmaking/MatchmakingTestID';
import { ContainerBox } from 'app/screens/matchmaking/steps/ContainerBox';
import { withChoice } from 'app/screens/matchmaking/steps/withChoice';
import type { MatchmakingChoice } from 'app/services/matchmaking/MatchmakingCategoriesData';
import { MatchmakingStepTypes } from 'app/services/matchmaking/MatchmakingDynamicStep';
import { useAppSelector } from 'app/store/hooks/useAppSelector';
import { matchmakingSelector } from 'app/store/matchmaking/matchmakingSelectors';

const APPROACH_TYPES_MIN_SELECTION = 1;
const APPROACH_TYPES_MAX_SELECTION = 2;
const step = MatchmakingStepTypes.ApproachTypes;
const testID = MatchmakingTestID.ApproachTypesStep;

export function ApproachTypesStep() {
  const t = useTranslation('MATCHMAKING.FORM.APPROACH_TYPES');
  const { goToNextStep } = useStepsController();
  const { filters, setPartialFilter } = useMatchmaking();
  const innerSteps = useAppSelector(matchmakingSelector).dynamicSteps?.flatMap((outer) => outer.innerSteps ?? []);
  const question = findStep(innerSteps, step);
  const least = question?.minSelected ?? APPROACH_TYPES_MIN_SELECTION;
  const most = question?.maxSelected ?? APPROACH_TYPES_MAX_SELECTION;
  const ticked = filters.typeSpecialties;

  function toggle(option: MatchmakingChoice, checked: boolean) {
    if (checked && ticked.length >= most) return;
    setPartialFilter({ typeSpecialties: withChoice(ticked, [option.id], checked) });
    trackOptionToggle(step, { category: question?.id ?? '', option }, checked);
  }

  function skip() {
    setPartialFilter({ typeSpecialties: [] });
    goToNextStep(step);
  }

  return (
    <ContentStepWrapper
      step={step}
      testID={testID}
      title={question?.title || t('TITLE')}
      subtitle={question?.subTitle || t('SUBTITLE')}
      skipTitle={question?.skipTitle}
      disablePrimaryButton={ticked.length < least || ticked.length > most}
      onPrimaryPress={() => goToNextStep(step)}
      onSecondaryPress={skip}
    >
      {question?.options?.map((option) => (
        <ContainerBox
          key={option.id}
          option={option}
          checked={ticked.includes(option.id)}
          onChange={(checked) => toggle(option, checked)}
          testID={`${testID}-container-box-${String(option.id).toLowerCase()}`}
        />
      ))}
    </ContentStepWrapper>
  );
}
