const MAX_WARNING_TIME = 885_000;
const MIN_WARNING_TIME = 1000;

type HoldState = 'POSITIVE' | 'WARNING' | 'NEGATIVE';

export function holdState(timeLeft: number): HoldState {
  if (timeLeft < MIN_WARNING_TIME) return 'NEGATIVE';
  return timeLeft <= MAX_WARNING_TIME ? 'WARNING' : 'POSITIVE';
}
