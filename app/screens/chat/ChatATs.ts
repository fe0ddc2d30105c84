import { createActionTracker } from 'app/analytics/createActionTracker';
import { INTERACTION_TYPE } from 'app/analytics/tables/INTERACTION_TYPE';
import { ITEM_TYPE } from 'app/analytics/tables/ITEM_TYPE';
import { SCOPE_TYPE } from 'app/analytics/tables/SCOPE_TYPE';
import { SUBSCOPE_TYPE } from 'app/analytics/tables/SUBSCOPE_TYPE';

const talk = { scope: SCOPE_TYPE.Chat, subscope: SUBSCOPE_TYPE.Talk };
const professional = { ...talk, item: ITEM_TYPE.Professional };
const list = { ...talk, item: ITEM_TYPE.List };

export const ChatATs = {
  talkWithProfessional: createActionTracker({ ...professional, interaction: INTERACTION_TYPE.Click }),
  openChatWithProfessional: createActionTracker({ ...professional, interaction: INTERACTION_TYPE.Open }),
  seenChatWithProfessional: createActionTracker({ ...professional, interaction: INTERACTION_TYPE.Seen }),
  seenConversations: createActionTracker({ ...list, interaction: INTERACTION_TYPE.Seen }),
  errorSeenConversations: createActionTracker({ ...list, interaction: INTERACTION_TYPE.Error }),
};
