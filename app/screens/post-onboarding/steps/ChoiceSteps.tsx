/*
 * Draws the pages on which a person picks a goal and a reason. Each step takes its list, the
 * chosen key and the function that stores a choice from `usePostOnboarding`, and passes them to
 * `ChoicePage`, which holds the shared layout. The reasons page also looks up the chosen goal, to
 * name it in the header.
 */
import { CardListLoading } from 'app/components/placeholder/CardListLoading';
import { HeaderSection } from 'app/components/step-layout/HeaderSection';
import { useTranslation } from 'app/config/translations/useTranslation';
import { CardGrid } from 'app/screens/post-onboarding/components/CardGrid';
import { PostOnboardingTestID } from 'app/screens/post-onboarding/PostOnboardingTestID';
import { usePostOnboarding } from 'app/screens/post-onboarding/state/usePostOnboarding';
import type { PostOnboardingGoal } from 'app/services/post-onboarding/PostOnboardingService';
import { Color } from 'mobile-ui/colors/Color';
import { unit } from 'mobile-ui/grid/unit';
import { PullToRefresh } from 'mobile-ui/list/PullToRefresh';
import type { ComponentProps } from 'react';
import { ScrollView } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

export function GoalsStep() {
  const t = useTranslation('POST_ONBOARDING.STEPS.GOALS');
  const { goals, answers, chooseGoal } = usePostOnboarding();
  return (
    <ChoicePage
      {...goals}
      name="goals"
      header={{ title: t('TITLE'), subtitle: t('SUBTITLE') }}
      selectedKey={answers.postOnboardingGoalKey}
      onChoose={chooseGoal}
      testID={PostOnboardingTestID.GoalsStep}
    />
  );
}

export function ReasonsStep() {
  const t = useTranslation('POST_ONBOARDING.STEPS.REASONS');
  const { goals, reasons, answers, chooseReason } = usePostOnboarding();
  // The answers hold just the key, so the title is searched for in the list of goals. It is
  // undefined while that list is absent or has no such key, and the header then gets no goal.
  const selectedGoal = goals.options?.find(({ key }) => key === answers.postOnboardingGoalKey)?.title;
  return (
    <ChoicePage
      {...reasons}
      name="reasons"
      header={{ title: t('TITLE'), subtitle: t('SUBTITLE'), selectedGoal }}
      selectedKey={answers.postOnboardingReasonToStartKey}
      onChoose={chooseReason}
      testID={PostOnboardingTestID.ReasonsStep}
    />
  );
}

interface IChoicePageProps<Option> {
  name: 'goals' | 'reasons';
  header: ComponentProps<typeof HeaderSection>;
  /**
   * Absent means that there is nothing to show yet, and loading cards appear. An empty list counts
   * as loaded and goes to the grid.
   */
  options?: Option[];
  /**
   * This and `refresh` reach the page through the spread of `goals` or `reasons`, so both of those
   * objects must carry them.
   */
  isRefreshing: boolean;
  refresh: () => unknown;
  selectedKey?: string;
  onChoose: (option: Option) => unknown;
  testID: string;
}

/**
 * The type parameter ties the list to the callback: `onChoose` receives the same type of option
 * that `options` holds, so each step can pass its own choose function without a cast.
 */
function ChoicePage<Option extends PostOnboardingGoal>(props: IChoicePageProps<Option>) {
  const { name, header, options, isRefreshing, refresh, selectedKey, onChoose, testID } = props;
  // The inset is added as padding below the content, so the last cards can be scrolled clear of
  // the system's bottom area.
  const { bottom } = useSafeAreaInsets();
  return (
    <ScrollView
      contentContainerStyle={{ paddingHorizontal: unit(3), paddingBottom: bottom }}
      showsVerticalScrollIndicator={false}
      refreshControl={<PullToRefresh refreshing={isRefreshing} onRefresh={refresh} tintColor={Color.White} />}
      testID={testID}
    >
      <HeaderSection {...header} testID={`${testID}-header`} />
      {options ? (
        <CardGrid name={name} options={options} selectedKey={selectedKey} onPress={onChoose} testID={testID} />
      ) : (
        <CardListLoading />
      )}
    </ScrollView>
  );
}
