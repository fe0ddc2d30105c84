import { RecurrenceStack, RecurringCustomScheduleStack, RecurringSessionsStack } from './stacks';

export const recurringSessionsScreens = {
  RecurrenceStack: () => RecurrenceStack,
  RecurringCustomScheduleStack: () => RecurringCustomScheduleStack,
  RecurringSessionsStack: () => RecurringSessionsStack,
};
