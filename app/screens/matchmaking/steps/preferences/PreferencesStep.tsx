import { I18n } from 'app/config/translations/I18n';
import { ContentStepWrapper } from 'app/screens/matchmaking/form/ContentStepWrapper';
import { findStep } from 'app/screens/matchmaking/form/formSteps';
import { useStepsController } from 'app/screens/matchmaking/form/StepsController';
import { trackOptionToggle } from 'app/screens/matchmaking/form/stepTracking';
import { useMatchmaking } from 'app/screens/matchmaking/MatchmakingContext';
import { MatchmakingTestID } from 'app/screens/matchmaking/MatchmakingTestID';
import { ContainerBox } from 'app/screens/matchmaking/steps/ContainerBox';
import type { Identifier } from 'app/services/Identifier';
import type { MatchmakingChoice } from 'app/services/matchmaking/MatchmakingCategoriesData';
import { MatchmakingStepTypes } from 'app/services/matchmaking/MatchmakingDynamicStep';
import { useAppSelector } from 'app/store/hooks/useAppSelector';
import { matchmakingSelector } from 'app/store/matchmaking/matchmakingSelectors';
import { ExpandableFilter } from './ExpandableFilter';
import { changeByTick, isCompleted, knownCategories, ticksOf } from './preferenceChoices';

const step = MatchmakingStepTypes.Preferences;
const testID = MatchmakingTestID.PreferencesStep;

/** One section for each kind of preference that the server asks about. */
export function PreferencesStep() {
  const { goToNextStep } = useStepsController();
  const { filters, setPartialFilter } = useMatchmaking();
  const question = findStep(useAppSelector(matchmakingSelector).dynamicSteps, step);
  const categories = knownCategories(question?.options);

  function toggle(category: Identifier, option: MatchmakingChoice, checked: boolean) {
    const change = changeByTick(filters, category, option.id, checked);
    if (!change) return;
    setPartialFilter(change);
    trackOptionToggle(step, { category, option }, checked);
  }

  return (
    <ContentStepWrapper
      step={step}
      testID={testID}
      title={question?.title || I18n.t('MATCHMAKING.FORM.PREFERENCES.TITLE')}
      subtitle={question?.subTitle}
      disablePrimaryButton={!categories.every((category) => isCompleted(filters, category))}
      onPrimaryPress={() => goToNextStep(step)}
    >
      {categories.map((category) => (
        <ExpandableFilter
          key={category.id}
          label={category.label}
          isCompleted={isCompleted(filters, category)}
          testID={`${testID}-expandable-filter-${category.id}`}
        >
          {category.options?.map((option) => (
            <ContainerBox
              key={option.id}
              option={option}
              checked={ticksOf(filters, category.id).includes(option.id)}
              onChange={(checked) => toggle(category.id, option, checked)}
              testID={`${testID}-container-box-${String(category.id).toLowerCase()}-${option.id}`}
            />
          ))}
        </ExpandableFilter>
      ))}
    </ContentStepWrapper>
  );
}
