import { FROM_TYPE } from 'app/analytics/tables/FROM_TYPE';
import { useAuthRequired } from 'app/components/auth/useAuthRequired';
import { useCreateCartWithAppointment } from 'app/components/checkout/useCreateCart';
import { LoggerService } from 'app/config/logging/LoggerService';
import { I18n } from 'app/config/translations/I18n';
import { useSystemAlert } from 'app/navigation/useSystemAlert';
import type { Appointment } from 'app/services/appointments/Appointment';
import type { NewAppointment } from 'app/services/appointments/AppointmentsApi';
import { parseInstant } from 'app/services/appointments/parseInstant';
import type { Identifier } from 'app/services/Identifier';
import type { Professional } from 'app/services/professionals/Professional';
import { rescheduleAppointment } from 'app/store/appointments/appointmentThunks';
import { holdTime } from 'app/store/appointments/holdTime';
import { useAppDispatch } from 'app/store/hooks/useAppDispatch';
import { dayjs, inZone } from 'app/utils/dates';
import type { Dayjs } from 'dayjs';
import { toasts } from 'mobile-ui/corvel/toast/toasts';
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { type BookingFailure, describeBookingFailure } from './describeBookingFailure';

interface BookingOptions {
  professional: Professional;
  /** One of `FROM_TYPE`, sent with the appointment and to the checkout. */
  from?: string;
  /** The checkout opens for this appointment, and none is created. */
  invitationAppointment?: Appointment;
  genericErrorMessage?: string;
}

type Booking = NewAppointment & { professionalData: Professional };

/** One booking at a time in the whole app, whichever buttons were pressed. */
const lock = { isHeld: false };

/**
 * Books a time and opens the checkout for it. A visitor must sign in first: when they leave the gate instead, the
 * booking rejects with an `AuthenticationError`. Any other failure is reported through `error`.
 */
export function useCreateAppointment({
  professional,
  from,
  invitationAppointment,
  genericErrorMessage,
}: BookingOptions) {
  const dispatch = useAppDispatch();
  const createCart = useCreateCartWithAppointment();
  const showAlert = useSystemAlert();
  const [isBooking, setIsBooking] = useState(false);
  const [failure, setFailure] = useState<BookingFailure>();
  const genericText = genericErrorMessage ?? I18n.t('ERRORS.APPOINTMENT.GENERIC');

  const isMounted = useRef(false);
  useEffect(() => {
    isMounted.current = true;
    return () => {
      isMounted.current = false;
    };
  }, []);

  async function holdAndCheckOut(booking: Booking, navigate: boolean) {
    const invite = invitationAppointment && FROM_TYPE.MySessionsInvite;
    const checkOut = (id: Identifier) => createCart(id, booking.professionalData, navigate, from, invite);
    if (invitationAppointment) await checkOut(invitationAppointment.id);
    else await dispatch(holdTime({ ...booking, from }, checkOut, tellGivenUp));
  }

  function report(error: unknown) {
    LoggerService.error(error, { scope: 'useCreateAppointment', professionalId: professional.id });
    const described = describeBookingFailure(error, genericText);
    // The times are drawn anew after a sign-in, so the button that was pressed is often gone by now.
    if (isMounted.current) setFailure(described);
    else showAlert(I18n.t('SLOTS.ERROR_TITLE'), described.text);
  }

  const book = useAuthRequired(
    async (booking: Booking, navigate: boolean) => {
      if (!takeLock()) return;
      setIsBooking(true);
      await holdAndCheckOut(booking, navigate).catch(report).finally(releaseLock);
      setIsBooking(false);
    },
    { shouldGoBack: true },
  );

  function reschedule(newStart: Dayjs | string, appointmentId: Identifier, timeZone: string) {
    const start = dayjs(newStart);
    const date = inZone(start, timeZone).format('dddd, D [de] MMMM [às] HH[:]mm');
    showAlert(I18n.t('RESCHEDULE.RESCHEDULE'), I18n.t('RESCHEDULE.RESCHEDULE_TO', { date }), [
      { text: I18n.t('UTILS.CANCEL'), style: 'cancel' },
      { text: I18n.t('UTILS.CONFIRM'), onPress: () => dispatch(rescheduleAppointment(start, appointmentId)) },
    ]);
  }

  return {
    bookAppointment: (startDate: Dayjs | string, navigate = true) =>
      book({ startDate, professionalData: professional }, navigate),
    bookRightNow: (navigate = true) => book({ rightNow: true, professionalData: professional }, navigate),
    reschedule,
    isBooking,
    error: failure?.text,
    errorCode: failure?.code,
    markErrorAsConsumed: () => setFailure(undefined),
  };
}

const TIME_TAKEN = 409;

/** Shows each failure of a booking once. `onTimeTaken` should load the times again, as somebody else has taken one. */
export function useBookingErrorAlert(
  { error, errorCode, markErrorAsConsumed }: ReturnType<typeof useCreateAppointment>,
  onTimeTaken?: () => void,
): void {
  const showAlert = useSystemAlert();
  const show = useEffectEvent((text: string) => {
    showAlert(I18n.t('SLOTS.ERROR_TITLE'), text);
    if (errorCode === TIME_TAKEN) onTimeTaken?.();
    markErrorAsConsumed();
  });
  useEffect(() => {
    if (error) show(error);
  }, [error]);
}

/** Tells that the earlier, unpaid session was cancelled. This also shows when the new booking then fails. */
function tellGivenUp({ professionalName: name = '', day }: Appointment): void {
  const body = I18n.t('SLOTS.GIVEN_UP.BODY', { name, time: parseInstant(day).format('HH:mm') });
  toasts.present({ status: 'info', title: I18n.t('SLOTS.GIVEN_UP.TITLE'), body, dismissible: true });
}

function takeLock(): boolean {
  if (lock.isHeld) return false;
  lock.isHeld = true;
  return true;
}

function releaseLock(): void {
  lock.isHeld = false;
}
