import { singleFlight } from 'app/utils/singleFlight';
import { useState } from 'react';
import { useLatest } from './useLatest';

/** For a press that must not act twice: while the action runs, further calls only share its outcome. */
export function useSingleFlight<Args extends unknown[], Result>(
  action: (...args: Args) => Result | Promise<Result>,
): (...args: Args) => Promise<Result> {
  const latestAction = useLatest(action);
  const [run] = useState(() => singleFlight((...args: Args) => latestAction.current(...args)));
  return run;
}
