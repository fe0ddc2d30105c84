import type { AppointmentStatus } from 'app/config/tables/AppointmentStatuses';
import type { Appointment } from 'app/services/appointments/Appointment';
import { SessionCardColors } from 'mobile-ui/colors/BookingColors';
import type { ViewStyle } from 'react-native';
import { MySessionButtonAction as Action, type CardAction } from './MySessionButtonAction';
import { type SessionCardVariant, SessionCardVariants } from './SessionCardVariants';

interface Footer {
  footerActions: { type: CardAction; textColor?: string }[];
  /** Overrides the style of the row, which by itself spreads the actions apart. */
  footerStyle?: ViewStyle;
}

const FIRST_ACTIONS: Partial<Record<AppointmentStatus, CardAction>> = {
  new: Action.MakePayment,
  reserved: Action.MakePayment,
  paid: Action.StartSession,
  reschedule: Action.ConfirmRescheduling,
  invite: Action.ConfirmInvitation,
};

/** The action beside the chat button. */
export function ruleMainLineFirstAction(
  { status, professionalAddress }: Appointment,
  variant: SessionCardVariant,
): CardAction | undefined {
  if (variant === SessionCardVariants.History) return status === 'paid' ? Action.RatingSession : undefined;
  return professionalAddress && status === 'paid' ? Action.RatingSession : FIRST_ACTIONS[status];
}

export function ruleFooterMainLine(appointment: Appointment, variant: SessionCardVariant): Footer {
  return variant === SessionCardVariants.History ? historyFooter(appointment) : nextSessionFooter(appointment);
}

const footerOf = (...types: CardAction[]): Footer => ({ footerActions: types.map((type) => ({ type })) });

function nextSessionFooter({ status, canCancel, professionalAddress }: Appointment): Footer {
  if (professionalAddress?.street) return { ...footerOf(Action.OpenMap), footerStyle: { justifyContent: 'center' } };
  if (status === 'paid' && canCancel) {
    return {
      footerActions: [
        { type: Action.Reschedule },
        { type: Action.CancelSession, textColor: SessionCardColors.destructive },
      ],
    };
  }
  if (status === 'paid') return footerOf(Action.Reschedule, Action.DataSharingAccesses);
  if (status === 'new') return { ...footerOf(Action.CancelSession), footerStyle: { alignItems: 'flex-start' } };
  return status === 'invite' ? footerOf(Action.RefuseInvitation, Action.RescheduleInvitation) : footerOf();
}

function historyFooter(appointment: Appointment): Footer {
  if (appointment.status !== 'paid') return footerOf();
  const hasOnlyDeclaration = appointment.cantEmitReceipt && appointment.cantEmitMedicalDeclarationB2B === false;
  return footerOf(
    hasOnlyDeclaration ? Action.Declaration : Action.Receipt,
    appointment.professionalAddress?.street ? Action.OpenMap : Action.DataSharingAccesses,
  );
}
