import { RescheduleInvitationStack } from './RescheduleInvitationStack';
import { RescheduleScreen } from './RescheduleScreen';

export const bookingScreens = {
  RescheduleScreen: () => RescheduleScreen,
  RescheduleInvitationStack: () => RescheduleInvitationStack,
};
