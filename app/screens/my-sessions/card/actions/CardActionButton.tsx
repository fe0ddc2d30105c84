import { useCardSession } from 'app/screens/my-sessions/card/SessionCardContext';
import { MySessionsATs } from 'app/screens/my-sessions/MySessionsATs';
import type { CardAction } from 'app/screens/my-sessions/rules/MySessionButtonAction';
import type { ComponentType } from 'react';
import { DeclarationAction, RatingSessionAction, ReceiptAction, ScheduleSessionAction } from './afterSessionActions';
import {
  CancelSessionAction,
  ConfirmInvitationAction,
  ConfirmReschedulingAction,
  MakePaymentAction,
  RefuseInvitationAction,
  RescheduleAction,
  RescheduleInvitationAction,
} from './bookingActions';
import type { IActionProps } from './IActionProps';
import {
  ActionChatButton,
  DataSharingAccessesAction,
  InitialReceptionAction,
  OpenMapAction,
  StartSessionAction,
} from './meetingActions';

const ACTIONS: Record<CardAction, ComponentType<IActionProps>> = {
  'cancel-session': CancelSessionAction,
  'reschedule-invitation': RescheduleInvitationAction,
  'open-chat': ActionChatButton,
  'confirm-rescheduling': ConfirmReschedulingAction,
  'data-sharing-accesses': DataSharingAccessesAction,
  'open-map': OpenMapAction,
  'confirm-invitation': ConfirmInvitationAction,
  'refuse-invitation': RefuseInvitationAction,
  'make-payment': MakePaymentAction,
  'rating-session': RatingSessionAction,
  reschedule: RescheduleAction,
  'schedule-session': ScheduleSessionAction,
  'start-session': StartSessionAction,
  'generate-receipt': ReceiptAction,
  'generate-declaration': DeclarationAction,
  'initial-reception': InitialReceptionAction,
};

/** Draws one action of a card, and reports each press before the action runs. */
export function CardActionButton({ type, ...props }: IActionProps & { type: CardAction }) {
  const { defaultPayloadTracking } = useCardSession();
  const Action = ACTIONS[type];
  return (
    <Action
      {...props}
      onPressTracker={() => MySessionsATs.actionClick(defaultPayloadTracking, { interaction: type })}
    />
  );
}
