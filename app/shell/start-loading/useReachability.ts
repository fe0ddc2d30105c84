import type { InternetReachability } from 'app/components/connectivity/InternetReachabilityContext';
import { LoggerService } from 'app/config/logging/LoggerService';
import { type NetReport, network } from 'app/platform/network';
import { useEffect, useState } from 'react';

const GUESS_AFTER_MS = 2000;

/** Absent until the phone knows, or until we have waited long enough to guess. Changes only with `reachable`. */
export function useReachability(): InternetReachability | undefined {
  const [reachability, setReachability] = useState<InternetReachability>();

  useEffect(() => {
    let newest: NetReport = { reachable: null, type: 'unknown' };

    function apply(report: NetReport) {
      newest = report;
      const { reachable } = report;
      if (reachable === null) return;
      setReachability((held) => (held?.reachable === reachable ? held : toReachability(report, reachable)));
    }

    const guess = setTimeout(
      () => setReachability((held) => held ?? toReachability(newest, newest.type !== 'none')),
      GUESS_AFTER_MS,
    );
    // If the subscription has reported meanwhile, its report is the newer one.
    network.fetch().then(
      (report) => newest.reachable === null && apply(report),
      (error) => LoggerService.warning(error, { scope: 'useReachability' }),
    );
    const stopListening = network.subscribe(apply);

    return () => {
      clearTimeout(guess);
      stopListening();
    };
  }, []);

  return reachability;
}

function toReachability({ type, cellularGeneration, expensive }: NetReport, reachable: boolean): InternetReachability {
  return { type, reachable, cellularGeneration: cellularGeneration ?? null, isConnectionExpensive: expensive ?? false };
}
