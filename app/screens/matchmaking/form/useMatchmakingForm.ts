import { useNavigation } from '@react-navigation/native';
import { MatchmakingAT } from 'app/analytics/trackers/MatchmakingAT';
import { useStepFlow } from 'app/components/step-layout/useStepFlow';
import { useBackKey } from 'app/hooks/useBackKey';
import { leaveToHome } from 'app/navigation/leaveToHome';
import { NavigationService } from 'app/navigation/NavigationService';
import { MatchmakingRoutes } from 'app/navigation/routes/matchmaking';
import { useWhenInFront } from 'app/navigation/whenInFront';
import { useMatchmaking } from 'app/screens/matchmaking/MatchmakingContext';
import { useFlowScreen } from 'app/screens/matchmaking/useFlowScreen';
import type { MatchmakingStepType } from 'app/services/matchmaking/MatchmakingDynamicStep';
import { useAppDispatch } from 'app/store/hooks/useAppDispatch';
import { MatchmakingActionCreator } from 'app/store/matchmaking/MatchmakingActionCreator';
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { FIXED_STEPS } from './formSteps';
import type { StepsChange } from './StepsController';
import { getStepTracking } from './stepTracking';

/** Lets the progress bar show the new number of steps before the page turns. */
const MOVE_DELAY_MS = 500;

export function useMatchmakingForm() {
  const dispatch = useAppDispatch();
  const navigation = useNavigation();
  const whenInFront = useWhenInFront();
  const params = useFlowScreen(MatchmakingAT.formScreen);
  const { profileId, clearForm } = useMatchmaking();
  const flow = useStepFlow(FIXED_STEPS, { onFinish: finish, onLeave: NavigationService.goBack });
  const { steps, index, step } = flow;

  const pendingMove = useRef<AbortController>(undefined);
  const [isMoving, setIsMoving] = useState(false);
  useEffect(() => () => pendingMove.current?.abort(), []);

  const trackStart = useEffectEvent(() => MatchmakingAT.startFillingOutForm({ ...params, profileId }));
  useEffect(() => {
    trackStart();
  }, [params.from, profileId]);

  useEffect(() => {
    if (step) MatchmakingAT.stepView(undefined, { subscope: getStepTracking(step) });
  }, [step]);

  useBackKey(() => {
    if (index > 0) goToPreviousStep();
    return index > 0;
  });

  function finish() {
    MatchmakingAT.finishFillingOutForm({ ...params, profileId });
    dispatch(MatchmakingActionCreator.setFormComplete(true));
    dispatch(MatchmakingActionCreator.setFormEdit(false));
    NavigationService.navigate(MatchmakingRoutes.LoadingRecommendations, { ...params, clearResults: true });
  }

  function endMove() {
    pendingMove.current?.abort();
    pendingMove.current = undefined;
    setIsMoving(false);
  }

  function goToNextStep(from: MatchmakingStepType) {
    if (navigation.isFocused() && !pendingMove.current) flow.next(from);
  }

  async function changeStepsAndGoOn(from: MatchmakingStepType, change: StepsChange) {
    if (pendingMove.current) return;
    const move = new AbortController();
    pendingMove.current = move;
    setIsMoving(true);

    const changed = await change(steps, move.signal);
    if (move.signal.aborted) return;
    if (!changed) return endMove();

    flow.setSteps(() => changed);
    const goOn = () => {
      if (move.signal.aborted) return;
      endMove();
      goToNextStep(from);
    };
    const timer = setTimeout(() => whenInFront(goOn), MOVE_DELAY_MS);
    move.signal.addEventListener('abort', () => clearTimeout(timer));
  }

  function goToPreviousStep() {
    endMove();
    if (navigation.isFocused()) flow.back();
  }

  function dropOut() {
    if (!navigation.isFocused()) return;
    endMove();
    MatchmakingAT.dropOutFlow({ step, from: params.from, profileId });
    clearForm();
    leaveToHome();
  }

  return { steps, index, goToPreviousStep, dropOut, controller: { isMoving, goToNextStep, changeStepsAndGoOn } };
}
