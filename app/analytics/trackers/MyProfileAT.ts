import { createActionTracker } from 'app/analytics/createActionTracker';
import { INTERACTION_TYPE } from 'app/analytics/tables/INTERACTION_TYPE';
import { ITEM_TYPE } from 'app/analytics/tables/ITEM_TYPE';
import { SCOPE_TYPE } from 'app/analytics/tables/SCOPE_TYPE';
import { SUBSCOPE_TYPE } from 'app/analytics/tables/SUBSCOPE_TYPE';

const { Accept, Click, Close, Display, Open, Start, Success } = INTERACTION_TYPE;

const inProfile = (subscope: string, item: string, interaction: string) =>
  createActionTracker({ scope: SCOPE_TYPE.Profile, subscope, item, interaction });

/** The profile menu, the account screens and the support chat. */
export const MyProfileAT = {
  menuItemClick: createActionTracker({
    scope: SCOPE_TYPE.App,
    subscope: SUBSCOPE_TYPE.Profile,
    item: ITEM_TYPE.Menu,
    interaction: Click,
  }),
  deleteOpenScreenAT: inProfile(SUBSCOPE_TYPE.Delete, ITEM_TYPE.Screen, Open),
  deleteOnOpenModalAT: inProfile(SUBSCOPE_TYPE.Delete, ITEM_TYPE.Modal, Open),
  deleteOnCloseModalAT: inProfile(SUBSCOPE_TYPE.Delete, ITEM_TYPE.Modal, Close),
  deleteOnConfirmAT: inProfile(SUBSCOPE_TYPE.Delete, ITEM_TYPE.User, Accept),
  deleteOnSuccessAT: inProfile(SUBSCOPE_TYPE.Delete, ITEM_TYPE.User, Success),
  deleteOnErrorAT: inProfile(SUBSCOPE_TYPE.Delete, ITEM_TYPE.User, INTERACTION_TYPE.Error),
  supportChatDisplay: inProfile(SUBSCOPE_TYPE.Help, ITEM_TYPE.Chat, Display),
  supportChatConversationStarted: inProfile(SUBSCOPE_TYPE.Help, ITEM_TYPE.Chat, Start),
  supportChatConversationClosed: inProfile(SUBSCOPE_TYPE.Help, ITEM_TYPE.Chat, Close),
  recoveryEmailMenuClick: inProfile(SUBSCOPE_TYPE.Recovery, ITEM_TYPE.Email, Click),
  resetPasswordMenuClick: inProfile(SUBSCOPE_TYPE.Reset, ITEM_TYPE.Password, Click),
  bookmarksOpen: inProfile(SUBSCOPE_TYPE.Menu, ITEM_TYPE.Bookmark, Open),
  orlinOpen: inProfile(SUBSCOPE_TYPE.Menu, ITEM_TYPE.Orlin, Open),
};
