import { MatchmakingAT } from 'app/analytics/trackers/MatchmakingAT';
import { I18n } from 'app/config/translations/I18n';
import { ContentStepWrapper } from 'app/screens/matchmaking/form/ContentStepWrapper';
import { FIXED_STEPS, typesOf } from 'app/screens/matchmaking/form/formSteps';
import { useStepsController } from 'app/screens/matchmaking/form/StepsController';
import { getStepTracking } from 'app/screens/matchmaking/form/stepTracking';
import { useMatchmaking } from 'app/screens/matchmaking/MatchmakingContext';
import { MatchmakingTestID } from 'app/screens/matchmaking/MatchmakingTestID';
import { LoadingContent } from 'app/screens/matchmaking/steps/LoadingContent';
import type { Identifier } from 'app/services/Identifier';
import { MatchmakingStepTypes } from 'app/services/matchmaking/MatchmakingDynamicStep';
import { PullToRefresh } from 'mobile-ui/list/PullToRefresh';
import { withWeight } from './importanceScale';
import { ScaleSlider } from './ScaleSlider';

const step = MatchmakingStepTypes.Importance;
const testID = MatchmakingTestID.ImportanceStep;

/** How much each kind of preference matters. The server's answer to it decides which steps follow. */
export function ImportanceStep() {
  const { isMoving, changeStepsAndGoOn } = useStepsController();
  const { filters, setPartialFilter, categoriesRequest: request, onSaveCategoriesOptions } = useMatchmaking();
  const levels = request.data?.options ?? [];
  // Without the levels nobody could answer a category, or leave the step.
  const categories = levels.length > 0 ? (request.data?.categories ?? []) : [];
  const weightOf = (categoryId: Identifier) => filters.categories.find(({ id }) => id === categoryId)?.value;

  function weigh(categoryId: Identifier, value?: Identifier) {
    if (value !== undefined)
      MatchmakingAT.setImportanceScale({ categoryId, value }, { subscope: getStepTracking(step) });
    setPartialFilter({ categories: withWeight(filters.categories, categoryId, value) });
  }

  function save() {
    changeStepsAndGoOn(step, async (_former, signal) => {
      const added = await onSaveCategoriesOptions(signal);
      return added && [...FIXED_STEPS, ...typesOf(added)];
    });
  }

  return (
    <ContentStepWrapper
      step={step}
      testID={testID}
      title={request.data?.title || I18n.t('MATCHMAKING.FORM.IMPORTANCE.TITLE')}
      disablePrimaryButton={categories.length === 0 || !categories.every(({ id }) => weightOf(id) !== undefined)}
      loading={isMoving}
      onPrimaryPress={save}
      refreshControl={<PullToRefresh refreshing={request.isRefreshing} onRefresh={request.refresh} />}
    >
      {categories.length === 0 && <LoadingContent request={request} />}
      {categories.map((category) => (
        <ScaleSlider
          key={category.id}
          category={category}
          options={levels}
          value={weightOf(category.id)}
          onChangeValue={(value) => weigh(category.id, value)}
          testID={`${testID}-scale-slider-${String(category.id).toLowerCase()}`}
        />
      ))}
    </ContentStepWrapper>
  );
}
