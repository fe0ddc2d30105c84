import { createActionTracker, eventsOf } from 'app/analytics/createActionTracker';
import { INTERACTION_TYPE } from 'app/analytics/tables/INTERACTION_TYPE';
import { ITEM_TYPE } from 'app/analytics/tables/ITEM_TYPE';
import { SCOPE_TYPE } from 'app/analytics/tables/SCOPE_TYPE';
import { SUBSCOPE_TYPE } from 'app/analytics/tables/SUBSCOPE_TYPE';

const { Accept, Reject, Success, Later } = INTERACTION_TYPE;

const ofCard = (interaction: string) =>
  createActionTracker({
    scope: SCOPE_TYPE.Profile,
    subscope: SUBSCOPE_TYPE.Session,
    item: ITEM_TYPE.DataSharing,
    interaction,
  });

const ofSettings = eventsOf(SCOPE_TYPE.DataSharing, SUBSCOPE_TYPE.Professional);

export const DataSharingAT = {
  profile: {
    successAcceptedDataSharing: ofCard(Success),
    errorAcceptedDataSharing: ofCard(INTERACTION_TYPE.Error),
    rememberLater: ofCard(Later),
  },
  settings: {
    success: ofSettings(ITEM_TYPE.Save, Success),
    failure: ofSettings(ITEM_TYPE.Save, INTERACTION_TYPE.Error),
  },
};

export const ScreenDataSharingAT = {
  ScreenCheckboxEnableDataSharing: ofSettings(ITEM_TYPE.Checkbox, Accept),
  ScreenCheckboxDisableDataSharing: ofSettings(ITEM_TYPE.Checkbox, Reject),
  ScreenToggleEnableDataSharing: ofSettings(ITEM_TYPE.Toggle, Accept),
  ScreenToggleDisableDataSharing: ofSettings(ITEM_TYPE.Toggle, Reject),
};
