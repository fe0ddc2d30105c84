import type { EventParams } from 'app/analytics/ActionTrackerEvent';
import { createActionTracker } from 'app/analytics/createActionTracker';
import { INTERACTION_TYPE } from 'app/analytics/tables/INTERACTION_TYPE';
import { ITEM_TYPE } from 'app/analytics/tables/ITEM_TYPE';
import { SCOPE_TYPE } from 'app/analytics/tables/SCOPE_TYPE';
import { SUBSCOPE_TYPE } from 'app/analytics/tables/SUBSCOPE_TYPE';

const call = { scope: SCOPE_TYPE.Session, subscope: SUBSCOPE_TYPE.VC, item: ITEM_TYPE.Client };

function trackerOf(interaction: string) {
  const track = createActionTracker({ ...call, interaction });
  return (sessionId: string, extra?: EventParams) => track({ sessionId, vcProvider: 'jitsi', ...extra });
}

const keepAlive = trackerOf(INTERACTION_TYPE.KeepAlive);

export const VideoConferenceAT = {
  start: trackerOf(INTERACTION_TYPE.Start),
  joined: trackerOf(INTERACTION_TYPE.Joined),
  stopped: trackerOf(INTERACTION_TYPE.Hangup),
  keepAlive: (sessionId: string, timeSinceStart: number) => keepAlive(sessionId, { timeSinceStart }),
};
