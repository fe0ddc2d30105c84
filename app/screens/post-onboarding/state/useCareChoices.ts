import { failureText } from 'app/components/requests/failureText';
import { useRequest } from 'app/components/requests/useRequest';
import { I18n } from 'app/config/translations/I18n';
import { useSingleFlight } from 'app/hooks/useSingleFlight';
import { PostOnboardingAT } from 'app/screens/post-onboarding/PostOnboardingAT';
import { builtInChoices } from 'app/screens/post-onboarding/rules/builtInChoices';
import type { PostOnboardingStep } from 'app/screens/post-onboarding/rules/stepsOf';
import {
  type PostOnboardingAnswers,
  type PostOnboardingReason,
  PostOnboardingService,
} from 'app/services/post-onboarding/PostOnboardingService';
import { useAppDispatch } from 'app/store/hooks/useAppDispatch';
import { useAppSelector } from 'app/store/hooks/useAppSelector';
import { PostOnboardingActionCreator } from 'app/store/post-onboarding/PostOnboardingActionCreator';
import { postOnboardingSelector } from 'app/store/post-onboarding/postOnboardingSelectors';
import { settleRequest } from 'app/store/settleRequest';
import { delay } from 'app/utils/delay';
import { useState } from 'react';
import { showFailure } from './showFailure';

/** Long enough to see that an answer was taken, before the page turns. */
export const PAUSE_AFTER_ANSWER_MS = 500;

interface ICareChoicesOptions {
  step?: PostOnboardingStep;
  /** What every event of the whole form carries. */
  formPayload: Record<string, string | number | undefined>;
  onGoalSaved: () => void;
  onFinish: (reason: PostOnboardingReason) => void;
}

/** A step's options, loaded each time the person reaches the step. If none come, the built-in ones stand in. */
function useOptions<Option>(load: () => Promise<Option[]>, builtIn: () => Option[], enabled: boolean) {
  const { data, error, isRefreshing, refresh } = useRequest(load, [], { scope: 'postOnboarding.options', enabled });
  const hasNone = data ? data.length === 0 : Boolean(error);
  return { options: hasNone ? builtIn() : data, isRefreshing, refresh };
}

/** The person's goal and their first step. A press on a card sends that answer at once, with the earlier one. */
export function useCareChoices({ step, formPayload, onGoalSaved, onFinish }: ICareChoicesOptions) {
  const dispatch = useAppDispatch();
  const { isGoalCompleted } = useAppSelector(postOnboardingSelector);
  const goals = useOptions(PostOnboardingService.loadGoals, builtInChoices.goals, step === 'goals');
  const reasons = useOptions(PostOnboardingService.loadReasons, builtInChoices.reasons, step === 'reasons');
  const [answers, setAnswers] = useState<PostOnboardingAnswers>({});
  const [isSaving, setIsSaving] = useState(false);

  async function save(answer: PostOnboardingAnswers, onFailure?: (error: unknown) => void) {
    const all = { ...answers, ...answer };
    setAnswers(all);
    setIsSaving(true);
    const request = PostOnboardingService.sendResponses(all);
    const outcome = await settleRequest(request, { scope: 'postOnboarding.save', onFailure });
    setIsSaving(false);
    return outcome;
  }

  const chooseGoal = useSingleFlight(async ({ key }: { key: string }) => {
    const outcome = await save({ postOnboardingGoalKey: key }, (error) =>
      showFailure(failureText(error, I18n.t('POST_ONBOARDING.FAILURE.BODY'))),
    );
    if (outcome !== 'done') return;
    if (!isGoalCompleted) {
      PostOnboardingAT.completeFlow({ ...formPayload, goal: key });
      dispatch(PostOnboardingActionCreator.setCompleteFlow(true));
    }
    await delay(PAUSE_AFTER_ANSWER_MS);
    onGoalSaved();
  });

  // The person gets to the screen that they chose, even if saving the choice fails.
  const chooseReason = useSingleFlight(async (reason: PostOnboardingReason) => {
    if ((await save({ postOnboardingReasonToStartKey: reason.key })) === 'dropped') return;
    PostOnboardingAT.finishFillingOutForm({ ...formPayload, reason: reason.key });
    await delay(PAUSE_AFTER_ANSWER_MS);
    onFinish(reason);
  });

  return { goals, reasons, answers, isSaving, chooseGoal, chooseReason };
}
