import type { MediaEvents } from './Media';

interface Reading {
  /** 0 while it is not known. */
  duration: number;
  currentTime: number;
  /** Absent while the player waits for data, and cannot tell. */
  isPlaying?: boolean;
  hasEnded?: boolean;
}

// A player that reaches the end first says that it has stopped, and only then why.
const END_MARGIN = 0.5;

/** Turns a player's readings, which repeat themselves and differ from system to system, into events. */
export function createReporter(events: MediaEvents): (reading: Reading) => void {
  let isLoaded = false;
  let wasPlaying = false;
  let isAtEnd = false;
  let lastTime = 0;

  return ({ duration, currentTime, isPlaying, hasEnded }) => {
    if (!isLoaded) {
      isLoaded = duration > 0;
      if (isLoaded) events.onLoad(duration);
      return;
    }
    if (hasEnded) {
      if (isAtEnd) return;
      isAtEnd = true;
      wasPlaying = false;
      events.onProgress(duration, duration);
      events.onEnd();
      return;
    }
    if (duration > 0 && duration - currentTime < END_MARGIN && !isPlaying) return;

    isAtEnd = false;
    if (currentTime !== lastTime) events.onProgress(currentTime, duration);
    lastTime = currentTime;
    if (isPlaying === undefined || isPlaying === wasPlaying) return;
    wasPlaying = isPlaying;
    events.onPlayingChange(isPlaying);
  };
}
