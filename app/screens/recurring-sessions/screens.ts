import { comingSoonScreen } from 'app/components/coming-soon/comingSoonScreen';

export const recurringSessionsScreens = {
  RecurrenceStack: () => comingSoonScreen('RECURRING_SESSIONS'),
  RecurringCustomScheduleStack: () => comingSoonScreen('RECURRING_SESSIONS'),
  RecurringSessionsStack: () => comingSoonScreen('RECURRING_SESSIONS'),
};
