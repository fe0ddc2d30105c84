import { createActionTracker } from 'app/analytics/createActionTracker';
import { INTERACTION_TYPE } from 'app/analytics/tables/INTERACTION_TYPE';
import { ITEM_TYPE } from 'app/analytics/tables/ITEM_TYPE';
import { SCOPE_TYPE } from 'app/analytics/tables/SCOPE_TYPE';
import { SUBSCOPE_TYPE } from 'app/analytics/tables/SUBSCOPE_TYPE';

const tracker = (subscope: string, item: string, interaction: string) =>
  createActionTracker({ scope: SCOPE_TYPE.MySession, subscope, item, interaction });

export const MySessionsATs = {
  /** Each call replaces the interaction by the id of the action that was pressed. */
  actionClick: tracker(SUBSCOPE_TYPE.Card, ITEM_TYPE.Button, INTERACTION_TYPE.Click),
  professionalProfile: tracker(SUBSCOPE_TYPE.Card, ITEM_TYPE.Button, INTERACTION_TYPE.ProfessionalSchedule),
  carrouselProfessionalProfile: tracker(SUBSCOPE_TYPE.Carousel, ITEM_TYPE.Schedule, INTERACTION_TYPE.Click),
  cancelPayment: tracker(SUBSCOPE_TYPE.Alert, ITEM_TYPE.Payment, INTERACTION_TYPE.Cancel),
  cancelSession: tracker(SUBSCOPE_TYPE.Alert, ITEM_TYPE.Session, INTERACTION_TYPE.Cancel),
  cancelInvitation: tracker(SUBSCOPE_TYPE.Alert, ITEM_TYPE.Invite, INTERACTION_TYPE.Reject),
  cancelRescheduling: tracker(SUBSCOPE_TYPE.Alert, ITEM_TYPE.Reschedule, INTERACTION_TYPE.Reject),
  confirmRescheduling: tracker(SUBSCOPE_TYPE.Alert, ITEM_TYPE.Reschedule, INTERACTION_TYPE.Accept),
  copyAddress: tracker(SUBSCOPE_TYPE.Card, ITEM_TYPE.Button, INTERACTION_TYPE.CopyAddress),
  initialReceptionView: tracker(SUBSCOPE_TYPE.Reception, ITEM_TYPE.Button, INTERACTION_TYPE.View),
  initialReceptionClick: tracker(SUBSCOPE_TYPE.Reception, ITEM_TYPE.Button, INTERACTION_TYPE.Click),
  rescheduleInvitation: tracker(SUBSCOPE_TYPE.Reschedule, ITEM_TYPE.Invite, INTERACTION_TYPE.Click),
};
