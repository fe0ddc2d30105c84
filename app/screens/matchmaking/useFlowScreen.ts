import type { Tracker } from 'app/analytics/createActionTracker';
import type { MatchmakingRoutes } from 'app/navigation/routes/matchmaking';
import { useRouteParams } from 'app/navigation/useRouteParams';
import { useEffect, useEffectEvent } from 'react';
import { useMatchmaking } from './MatchmakingContext';

/** Reports a screen of the flow as seen, and gives its parameters, with the flow's origin, for the next screen. */
export function useFlowScreen(trackSeen: Tracker): { from?: string; clearResults?: boolean } {
  const own = useRouteParams<typeof MatchmakingRoutes.MatchResults>();
  const flow = useMatchmaking();
  const from = own.from ?? flow.from;
  const params = { ...own, ...(from && { from }) };

  const track = useEffectEvent(() => trackSeen(params));
  useEffect(() => {
    track();
  }, [from]);

  return params;
}
