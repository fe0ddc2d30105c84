import { comingSoonScreen } from 'app/components/coming-soon/comingSoonScreen';

export const bookingScreens = {
  RescheduleScreen: () => comingSoonScreen('RESCHEDULE'),
  RescheduleInvitationStack: () => comingSoonScreen('RESCHEDULE'),
};
