import { comingSoonScreen } from 'app/components/coming-soon/comingSoonScreen';

export const dependentsScreens = {
  DependentInvitationStack: () => comingSoonScreen('DEPENDENTS'),
};
