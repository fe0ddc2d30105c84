/*
 * Shows the rating sheet as a pager with one page for each step taken so far. The rating comes
 * from the store, `useRatingSheet` turns it into the state and moves of the sheet, and
 * `ControllerProvider` shares these with the pages, which get only their step as a prop. Until a
 * rating is found, a loading view stands in.
 */
import { LoadingSteps } from 'app/components/session-rating/sheetParts';
import { I18n } from 'app/config/translations/I18n';
import { type PostSessionStep, PostSessionStepTypes } from 'app/services/ratings/ratingSteps';
import { useAppSelector } from 'app/store/hooks/useAppSelector';
import type { TrackedSessionRating } from 'app/store/post-session-rating/PostSessionRatingActionCreator';
import { postSessionRatingSelector } from 'app/store/post-session-rating/postSessionRatingSelector';
import { Icon } from 'mobile-ui/corvel/Icon';
import { Pager } from 'mobile-ui/pager/Pager';
import { MIN_TOUCH_SIZE } from 'mobile-ui/touchable/MIN_TOUCH_SIZE';
import { Touchable } from 'mobile-ui/touchable/Touchable';
import { type ComponentType, useState } from 'react';
import { StyleSheet } from 'react-native';
import { ControllerProvider } from './ControllerProvider';
import { canGoBack } from './rules/sheetMoves';
import type { IStepProps } from './steps/ContainerLayout';
import { OverallRating } from './steps/OverallRating';
import { StepComment } from './steps/StepComment';
import { StepCompleted } from './steps/StepCompleted';
import { StepExperienceReasons } from './steps/StepExperienceReasons';
import { StepPublicRating } from './steps/StepPublicRating';
import { StepRecurringSchedule } from './steps/StepRecurringSchedule';
import { StepReschedule } from './steps/StepReschedule';
import { useRatingSheet } from './useRatingSheet';

/**
 * The `Record` type makes the compiler ask for a component for each step, so a new step type needs
 * an entry here before the code builds.
 */
const STEPS: Record<PostSessionStep, ComponentType<IStepProps>> = {
  [PostSessionStepTypes.Overall]: OverallRating,
  [PostSessionStepTypes.Reason]: StepExperienceReasons,
  [PostSessionStepTypes.Comment]: StepComment,
  [PostSessionStepTypes.PublicRating]: StepPublicRating,
  [PostSessionStepTypes.Reschedule]: StepReschedule,
  [PostSessionStepTypes.RecurringSchedule]: StepRecurringSchedule,
  [PostSessionStepTypes.Completed]: StepCompleted,
};

/** The content of the rating sheet. It stays with the first rating that it finds, whatever the store loads later. */
export function ControllerPostSessionRating() {
  const stored = useAppSelector((state) => postSessionRatingSelector(state).data);
  const [rating, setRating] = useState(stored);
  // This matters when the store was empty at the first render, since `useState` reads its argument
  // only then. React repeats the render at once with the rating set, and from then on the
  // condition is false, so another rating is taken up only after a new mount.
  if (stored && !rating) setRating(stored);
  return rating ? <RatingSteps rating={rating} /> : <LoadingSteps />;
}

/**
 * A component of its own, because hooks cannot be called conditionally: `useRatingSheet` needs a
 * rating, and here there is one from the first render.
 */
function RatingSteps({ rating }: { rating: TrackedSessionRating }) {
  const sheet = useRatingSheet(rating);
  const { steps, currentStep } = sheet.data;
  // The step serves as the page's key, so a step must not occur twice in the list.
  const pages = steps.map((step) => ({ key: step, content: <PostSessionRatingComponent step={step} /> }));

  // Going from `['overall']` to `['overall', 'reschedule']` keeps the pager's key, so the pager
  // moves on to the new page. A list replaced by `['completed']` changes the key and mounts a new
  // pager. The back button is disabled while the sheet is loading, so that a step back cannot
  // cross a running request.
  return (
    <ControllerProvider value={sheet}>
      {canGoBack(sheet.data) && <BackButton disabled={sheet.loading} onPress={sheet.goBack} />}
      {/* A list that was replaced gets a new pager: the old one would slide back over pages that are gone. */}
      <Pager key={steps[0]} fitsPage index={currentStep} pages={pages} />
    </ControllerProvider>
  );
}

function PostSessionRatingComponent({ step }: IStepProps) {
  // The variable needs its capital letter: JSX would take a lower-case name for a built-in
  // element.
  const Step = STEPS[step];
  return <Step step={step} />;
}

function BackButton(button: { disabled: boolean; onPress: () => void }) {
  return (
    <Touchable {...button} accessibilityLabel={I18n.t('UTILS.BACK')} behavior="opacity" style={styles.back}>
      <Icon name="chevron-left" size="lg" />
    </Touchable>
  );
}

/**
 * The touch area has the minimum size in both directions, whatever the size of the icon.
 */
const styles = StyleSheet.create({ back: { width: MIN_TOUCH_SIZE, height: MIN_TOUCH_SIZE, justifyContent: 'center' } });
