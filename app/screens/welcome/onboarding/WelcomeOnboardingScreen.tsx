import { LoadingWelcome } from 'app/screens/welcome/loading/LoadingWelcome';
import type { FlowContextFilter } from './flows/WelcomeConfig';
import type { WelcomeStep } from './flows/WelcomeSteps';
import { useBackGuard } from './machine/useBackGuard';
import { useRunEnd } from './machine/useRunEnd';
import { useRunStart } from './machine/useRunStart';
import { useWelcomeFlow } from './machine/useWelcomeFlow';
import type { FlowContext, WelcomeFlowState } from './machine/WelcomeFlowState';
import { useSeenPresentationSlide } from './useSeenPresentationSlide';
import { WelcomeFlowContext } from './WelcomeFlowContext';
import { WelcomeOnboardingProvider } from './WelcomeOnboardingProvider';

interface IWelcomeOnboardingScreenProps {
  flowContext?: FlowContext;
  /** Narrows the run to some of its steps. A new function starts the run anew. */
  flowContextFilter?: FlowContextFilter;
  onComplete?: (state: WelcomeFlowState) => void;
  /** Called when the person closes the profile completion on its first page. */
  onClose?: (step: WelcomeStep) => void;
  testID?: string;
}

export function WelcomeOnboardingScreen({
  flowContext = 'welcome',
  flowContextFilter,
  onComplete,
  onClose,
  testID = 'WelcomeOnboardingScreen',
}: IWelcomeOnboardingScreenProps) {
  const { state, flow } = useWelcomeFlow(flowContext);
  useRunStart(flow, flowContextFilter);
  useRunEnd(state, flow, onComplete);
  useBackGuard(flow);
  useSeenPresentationSlide();

  if (!state.isReady) return <LoadingWelcome flowContext={flowContext} testID={`${testID}-loading`} />;
  return (
    <WelcomeFlowContext value={flow}>
      <WelcomeOnboardingProvider onClose={onClose} testID={`${testID}-welcome-provider`} />
    </WelcomeFlowContext>
  );
}
