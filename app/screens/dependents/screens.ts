import { DependentInvitationStack } from './DependentInvitationStack';

export const dependentsScreens = {
  DependentInvitationStack: () => DependentInvitationStack,
};
