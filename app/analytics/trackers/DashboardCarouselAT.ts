import { createActionTracker } from 'app/analytics/createActionTracker';
import { INTERACTION_TYPE } from 'app/analytics/tables/INTERACTION_TYPE';
import { ITEM_TYPE } from 'app/analytics/tables/ITEM_TYPE';
import { SCOPE_TYPE } from 'app/analytics/tables/SCOPE_TYPE';
import { SUBSCOPE_TYPE } from 'app/analytics/tables/SUBSCOPE_TYPE';

const click = { scope: SCOPE_TYPE.Home, interaction: INTERACTION_TYPE.Click };

export const DashboardCarouselAT = {
  view: createActionTracker({
    scope: SCOPE_TYPE.Home,
    subscope: SUBSCOPE_TYPE.Carousel,
    item: ITEM_TYPE.Card,
    interaction: INTERACTION_TYPE.View,
  }),
  benefitActivationClick: createActionTracker({
    ...click,
    subscope: SUBSCOPE_TYPE.Benefit,
    item: ITEM_TYPE.Activation,
  }),
  continuityPlanClick: createActionTracker({ ...click, subscope: SUBSCOPE_TYPE.Continuity, item: ITEM_TYPE.Card }),
};
