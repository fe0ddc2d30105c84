import type { ReactElement } from 'react';

/** All times are seconds. */
export interface PlaybackState {
  /** Until the first report of progress. */
  isLoading: boolean;
  isPaused: boolean;
  /** The content stands paused at its end. */
  isCompleted: boolean;
  /** 0 until the file has loaded. */
  duration: number;
  /** Where the file is. */
  position: number;
  /** Where the user holds the slider, while dragging it. */
  draggedTo?: number;
  /** Whole, from 0 to 100. Absent until the first report, so that nothing overwrites the place where the user was. */
  percentage?: number;
  /** Whether the controls over a video are shown. */
  hasControls: boolean;
  alert?: 'offline' | 'failed';
  picture?: ReactElement;
}

export const LOADING: PlaybackState = {
  isLoading: true,
  isPaused: true,
  isCompleted: false,
  duration: 0,
  position: 0,
  hasControls: true,
};
