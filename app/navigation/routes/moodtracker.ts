import type { MoodEmotion } from 'app/services/mood-tracker/MoodEmotion';
import { DashboardRoutes } from './dashboard';
import { MAIN_SCREEN } from './main';

export const MOODTRACKER_STACK = 'MOODTRACKER_STACK';
export const EMOTIONS_SCREEN = 'EMOTIONS_SCREEN';
export const REASONS_SCREEN = 'REASONS_SCREEN';
export const MOODTRACKER_TOOLTIP = 'MOODTRACKER_TOOLTIP';
export const MOODTRACKER_DIARY_SCREEN = 'MOODTRACKER_DIARY_SCREEN';
export const MOODTRACKER_DIARY_RECORDS = 'MOODTRACKER_DIARY_RECORDS';
export const MOODTRACKER_DIARY_ANALYSIS = 'MOODTRACKER_DIARY_ANALYSIS';
export const MOODTRACKER_DIARY_SETTINGS = 'MOODTRACKER_DIARY_SETTINGS';

/** The flow leads to one of these after a record. The tips and recommendations that follow from it show only here. */
export const SCREENS_AFTER_RECORD: readonly string[] = [
  MAIN_SCREEN,
  DashboardRoutes.Home,
  MOODTRACKER_DIARY_SCREEN,
  MOODTRACKER_DIARY_RECORDS,
  MOODTRACKER_DIARY_ANALYSIS,
];

export interface MoodFlowParams {
  /** The day that the record is about. Now when absent. */
  targetDate?: Date | string;
  /** "diary" leads back there after the save. */
  source?: string;
  /** The app links to open after the save, and when the flow is left without one. */
  postRedirect?: string;
  cancelRedirect?: string;
  /** The bot has opened the flow, and is told of the record. */
  contextFlow?: boolean;
  from?: string;
  widget?: string;
}

declare module 'app/navigation/RouteParams' {
  interface RouteParams {
    [EMOTIONS_SCREEN]: MoodFlowParams;
    [REASONS_SCREEN]: MoodFlowParams & { emotion: MoodEmotion };
    [MOODTRACKER_TOOLTIP]: { from?: string; widget?: string };
    [MOODTRACKER_DIARY_RECORDS]: { targetDate?: Date | string | null };
  }
}
