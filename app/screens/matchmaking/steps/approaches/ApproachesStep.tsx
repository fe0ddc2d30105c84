import { I18n } from 'app/config/translations/I18n';
import { ContentStepWrapper } from 'app/screens/matchmaking/form/ContentStepWrapper';
import { findStep, typesOf } from 'app/screens/matchmaking/form/formSteps';
import { useStepsController } from 'app/screens/matchmaking/form/StepsController';
import { trackCardClick } from 'app/screens/matchmaking/form/stepTracking';
import { useMatchmaking } from 'app/screens/matchmaking/MatchmakingContext';
import { MatchmakingTestID } from 'app/screens/matchmaking/MatchmakingTestID';
import { LongCard } from 'app/screens/matchmaking/steps/LongCard';
import { withChoice } from 'app/screens/matchmaking/steps/withChoice';
import type { Identifier } from 'app/services/Identifier';
import { MatchmakingStepTypes } from 'app/services/matchmaking/MatchmakingDynamicStep';
import { useAppSelector } from 'app/store/hooks/useAppSelector';
import { matchmakingSelector } from 'app/store/matchmaking/matchmakingSelectors';
import { unit } from 'mobile-ui/grid/unit';
import { StyleSheet, View } from 'react-native';

const step = MatchmakingStepTypes.Approaches;
const testID = MatchmakingTestID.ApproachesStep;

/** Asks for one therapeutic approach. Some approaches add an inner step to the form. */
export function ApproachesStep() {
  const { goToNextStep, changeStepsAndGoOn } = useStepsController();
  const { filters, setPartialFilter } = useMatchmaking();
  const question = findStep(useAppSelector(matchmakingSelector).dynamicSteps, step);
  const options = question?.options ?? [];
  const innerSteps = question?.innerSteps ?? [];

  function choose(approach: Identifier) {
    trackCardClick(step, approach);
    setPartialFilter({ approach });
  }

  function goOnWithoutInnerSteps() {
    if (innerSteps.length === 0) return goToNextStep(step);
    // The answers of the removed step would narrow the search without being seen.
    setPartialFilter({ typeSpecialties: [] });
    changeStepsAndGoOn(step, (steps) => withChoice(steps, typesOf(innerSteps), false));
  }

  function next() {
    const wanted = options.find(({ id }) => id === filters.approach)?.nextStep;
    if (!wanted || innerSteps.length === 0) return goOnWithoutInnerSteps();
    const inner = findStep(innerSteps, wanted);
    if (inner) changeStepsAndGoOn(step, (steps) => withChoice(steps, typesOf([inner]), true));
  }

  function skip() {
    setPartialFilter({ approach: undefined });
    goOnWithoutInnerSteps();
  }

  return (
    <ContentStepWrapper
      step={step}
      testID={testID}
      title={question?.title || I18n.t('MATCHMAKING.FORM.PREFERENCES.TITLE')}
      subtitle={question?.subTitle}
      skipTitle={question?.skipTitle}
      disablePrimaryButton={filters.approach === undefined}
      onPrimaryPress={next}
      onSecondaryPress={skip}
    >
      <View role="radiogroup" style={styles.options}>
        {options.map(({ id, label, icon }) => (
          <LongCard
            key={id}
            role="radio"
            item={{ text: label, icon, isSelected: filters.approach === id }}
            onPress={() => choose(id)}
            style={styles.card}
            testID={`${testID}-long-card-${String(id).toLowerCase()}`}
          />
        ))}
      </View>
    </ContentStepWrapper>
  );
}

const styles = StyleSheet.create({ options: { marginTop: unit(2) }, card: { minHeight: unit(6) } });
