import { createActionTracker } from 'app/analytics/createActionTracker';
import { INTERACTION_TYPE } from 'app/analytics/tables/INTERACTION_TYPE';
import { ITEM_TYPE } from 'app/analytics/tables/ITEM_TYPE';
import { SCOPE_TYPE } from 'app/analytics/tables/SCOPE_TYPE';
import { SUBSCOPE_TYPE } from 'app/analytics/tables/SUBSCOPE_TYPE';

const { Content, Triage } = SUBSCOPE_TYPE;

const tracker = (subscope: string, item: string | undefined, interaction: string) =>
  createActionTracker({ scope: SCOPE_TYPE.Pellix, subscope, item, interaction });
const onMessage = (interaction: string) => tracker(Content, ITEM_TYPE.Message, interaction);

export const PellixAT = {
  message: {
    clickedLink: onMessage(INTERACTION_TYPE.ClickedLink),
    close: onMessage(INTERACTION_TYPE.Close),
    replied: onMessage(INTERACTION_TYPE.Replied),
    option: onMessage(INTERACTION_TYPE.Option),
    requestedMore: onMessage('requestedMore'),
    shareOpen: onMessage(INTERACTION_TYPE.ShareOpen),
    shareClose: onMessage(INTERACTION_TYPE.ShareClose),
    share: onMessage(INTERACTION_TYPE.Share),
  },
  /** Callers pass the content's type as the `item` of these events. */
  card: {
    seen: tracker(Content, undefined, INTERACTION_TYPE.Seen),
    click: tracker(Content, undefined, INTERACTION_TYPE.Click),
  },
  triage: {
    seen: tracker(Triage, ITEM_TYPE.Screen, INTERACTION_TYPE.Seen),
    close: tracker(Triage, ITEM_TYPE.Screen, INTERACTION_TYPE.Close),
    dismiss: tracker(Triage, ITEM_TYPE.Message, INTERACTION_TYPE.Close),
  },
};
