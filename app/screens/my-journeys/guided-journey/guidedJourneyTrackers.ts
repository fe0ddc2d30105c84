import { createActionTracker, eventsOf } from 'app/analytics/createActionTracker';
import { INTERACTION_TYPE } from 'app/analytics/tables/INTERACTION_TYPE';
import { ITEM_TYPE } from 'app/analytics/tables/ITEM_TYPE';
import { SCOPE_TYPE } from 'app/analytics/tables/SCOPE_TYPE';
import { SUBSCOPE_TYPE } from 'app/analytics/tables/SUBSCOPE_TYPE';

const onboarding = eventsOf(SCOPE_TYPE.Care, SUBSCOPE_TYPE.Onboarding);

export const GuidedJourneyStartATs = {
  GuidedJourneyStartScreenSeen: onboarding(ITEM_TYPE.Screen, INTERACTION_TYPE.Seen),
  GuidedJourneyStartAction: onboarding(ITEM_TYPE.Button, INTERACTION_TYPE.Start),
};

export const GuidedJourneyPreparingATs = {
  GuidedJourneyPreparingJourney: createActionTracker({
    scope: SCOPE_TYPE.MyJourney,
    subscope: SUBSCOPE_TYPE.Care,
    item: ITEM_TYPE.Screen,
    interaction: INTERACTION_TYPE.TriedToShow,
  }),
};
