import type { ActionAlertInfo } from './ActionAlertInfo';

export type AlertCondition = { type: 'screens'; screens: readonly string[] } | { type: 'onOpen'; onlyOnce: boolean };

/** A prompt that appears by itself when its turn comes, at most once until the app is restarted. */
export interface ScheduledAlert {
  scheduleId: string;
  active: boolean;
  /** Higher comes first. */
  priority?: number;
  config: ActionAlertInfo;
  /** What this prompt does when another one wins its turn: rest for a while, or take the next free turn. */
  conflict: { behavior: 'delay'; seconds: number } | { behavior: 'next-open' };
  conditions?: readonly AlertCondition[];
}

export interface ScheduledAlertRecord extends ScheduledAlert {
  state: 'waiting' | 'displaying' | 'displayed' | 'postponed';
  /** While postponed: the Unix second from which it competes again. */
  until?: number;
  /** Ends the prompt. For features that draw it themselves, with the mode "custom". */
  close?: () => void;
}

/** By `scheduleId`, in the order in which they were first scheduled. */
export type ScheduledAlerts = ReadonlyMap<string, ScheduledAlertRecord>;
