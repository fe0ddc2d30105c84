import { createActionTracker } from 'app/analytics/createActionTracker';
import { INTERACTION_TYPE } from 'app/analytics/tables/INTERACTION_TYPE';
import { ITEM_TYPE } from 'app/analytics/tables/ITEM_TYPE';
import { SCOPE_TYPE } from 'app/analytics/tables/SCOPE_TYPE';
import { SUBSCOPE_TYPE } from 'app/analytics/tables/SUBSCOPE_TYPE';

const button = { scope: SCOPE_TYPE.PopulationMapping, subscope: SUBSCOPE_TYPE.CheckUp, item: ITEM_TYPE.Button };

export const PopulationMappingAT = {
  checkup: {
    answerClick: createActionTracker({ ...button, interaction: INTERACTION_TYPE.Answer }),
    skipClick: createActionTracker({ ...button, interaction: INTERACTION_TYPE.Skip }),
  },
};
