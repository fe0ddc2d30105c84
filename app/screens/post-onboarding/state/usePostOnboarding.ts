import { createContext, useContext } from 'react';
import type { PostOnboardingFlow } from './usePostOnboardingFlow';

export const PostOnboardingContext = createContext<PostOnboardingFlow | undefined>(undefined);

export function usePostOnboarding(): PostOnboardingFlow {
  const flow = useContext(PostOnboardingContext);
  if (!flow) throw new Error('usePostOnboarding should be used inside a PostOnboardingContextProvider');
  return flow;
}
