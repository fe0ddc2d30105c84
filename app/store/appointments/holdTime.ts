import { LoggerService } from 'app/config/logging/LoggerService';
import type { Appointment } from 'app/services/appointments/Appointment';
import { AppointmentsApi, type NewAppointment } from 'app/services/appointments/AppointmentsApi';
import { parseInstant } from 'app/services/appointments/parseInstant';
import { unsettledPayments } from 'app/services/checkout/unsettledPayments';
import { isRefusal } from 'app/services/http/isRefusal';
import { serverNow } from 'app/services/http/serverClock';
import type { Identifier } from 'app/services/Identifier';
import type { AvailabilitySlot } from 'app/services/professionals/AvailabilitySlot';
import { watchSessionUser } from 'app/services/session/watchSessionUser';
import type { AppThunk } from 'app/store/AppThunk';
import { dayjs } from 'app/utils/dates';
import type { Dayjs } from 'dayjs';
import { type HeldTime, HeldTimeActionCreators } from './HeldTimeActionCreators';

/** How long the server keeps the time of an unpaid booking. */
export const HOLD_MS = 15 * 60_000;

type AskedTime = Pick<NewAppointment, 'professionalData' | 'rightNow' | 'startDate'>;

/**
 * Books the time and passes the unpaid booking to `checkOut`. If the user has such a booking already, it passes that
 * one, since the server would refuse a second. If another unpaid session of the user had to be cancelled because it
 * overlaps, `onGivenUp` gets it.
 */
export const holdTime =
  (
    booking: NewAppointment,
    checkOut: (id: Identifier) => Promise<unknown>,
    onGivenUp: (session: Appointment) => void,
  ): AppThunk<Promise<void>> =>
  async (dispatch) => {
    const isSameUser = watchSessionUser();

    const heldId = dispatch(findHeldTime(booking));
    if (heldId !== undefined) {
      try {
        await checkOut(heldId);
        return;
      } catch (error) {
        if (!isRefusal(error)) throw error;
        // The server no longer holds that time.
        dispatch(HeldTimeActionCreators.ended(heldId));
      }
    }

    if (!isSameUser()) return;
    const id = await create(booking).catch((refusal) => dispatch(takeOwnTime(booking, refusal, isSameUser, onGivenUp)));
    if (!isSameUser()) return;
    dispatch(HeldTimeActionCreators.held({ id, ...describe(booking), takenAt: serverNow() }));
    await checkOut(id);
  };

/** Returns a function that says whether the booking has been paid, cancelled or moved since this call. */
export function watchHold(id: Identifier | undefined): AppThunk<() => boolean> {
  return (_dispatch, getState) => {
    const isHeld = () => getState().appointments.heldTimes?.some((held) => held.id === id) ?? false;
    const wasHeld = isHeld();
    return () => wasHeld && !isHeld();
  };
}

/** Whether the user has booked this time already without paying, for example because the server's answer was lost. */
export const isTakenByUser = async (asked: AskedTime) => (await findUnpaid()).some(isBookingOf(asked));

const isStillHeld = ({ takenAt }: Pick<HeldTime, 'takenAt'>) => serverNow() - takenAt < HOLD_MS;

/** Finds the user's unpaid booking of the same time, on the same terms. A booking for right now is never used again. */
function findHeldTime(booking: NewAppointment): AppThunk<Identifier | undefined> {
  return (_dispatch, getState) => {
    const { professionalId, start, hasNoShowPrice } = describe(booking);
    return getState().appointments.heldTimes?.findLast(
      (held) =>
        held.start !== undefined &&
        held.professionalId === professionalId &&
        held.start === start &&
        held.hasNoShowPrice === hasNoShowPrice &&
        isStillHeld(held),
    )?.id;
  };
}

/** Adds the times of the user's own unpaid bookings to a day's free times, from which the server leaves them out. */
export function withHeldTimes(
  slots: AvailabilitySlot[],
  unpaid: Pick<HeldTime, 'professionalId' | 'start' | 'takenAt'>[],
  professionalId: Identifier,
  day: Dayjs,
): AvailabilitySlot[] {
  const own = unpaid
    .filter((held) => held.professionalId === professionalId && held.start !== undefined && isStillHeld(held))
    .map(({ start }) => ({ start: dayjs(start), end: dayjs(start) }))
    .filter(({ start }) => start.isSame(day, 'day'));
  if (own.length === 0) return slots;
  const byStart = new Map([...own, ...slots].map((slot) => [slot.start.valueOf(), slot]));
  return [...byStart.values()].sort((a, b) => a.start.diff(b.start));
}

const describe = ({ professionalData: { id, userSubscription }, rightNow, startDate }: NewAppointment) => ({
  professionalId: id,
  start: rightNow ? undefined : dayjs(startDate).toISOString(),
  hasNoShowPrice: Boolean(userSubscription?.noShowPrice),
});

async function create(booking: NewAppointment): Promise<Identifier> {
  const held = await AppointmentsApi.createAppointment(booking);
  if (!held?.id) throw new Error('The reply holds no appointment');
  return held.id;
}

/**
 * The server may refuse a time because of the user's own unpaid booking. If they have left its checkout, the app
 * cancels that booking and books again. If they may still be paying for it, or it was not made in this run of the app,
 * it is kept: the app uses it if it is for the same time and professional, and otherwise passes on the refusal.
 */
function takeOwnTime(
  booking: NewAppointment,
  refusal: unknown,
  isSameUser: () => boolean,
  onGivenUp: (session: Appointment) => void,
): AppThunk<Promise<Identifier>> {
  return async (dispatch, getState) => {
    if (!isRefusal(refusal) || !isSameUser()) throw refusal;
    try {
      const unpaid = await findUnpaid();
      const asked = unpaid.find(isBookingOf(booking));
      const own = asked ?? unpaid.find(overlaps(booking));
      if (!own || !isSameUser()) throw refusal;

      const isLeft = own.isOnlinePayment || getState().appointments.heldTimes?.some(({ id }) => id === own.id);
      if (!isLeft || (await unsettledPayments.find({ appointment: own }))) {
        if (asked) return asked.id;
        throw refusal;
      }
      await AppointmentsApi.cancelAppointment(own.id);
      dispatch(HeldTimeActionCreators.ended(own.id));
      if (!asked) onGivenUp(own);
    } catch (error) {
      if (error !== refusal) LoggerService.error(error, { scope: 'takeOwnTime' });
      throw refusal;
    }
    return create(booking);
  };
}

async function findUnpaid(): Promise<Appointment[]> {
  const { items } = await AppointmentsApi.findAppointments({ statuses: ['new'] });
  return items.filter(({ status }) => status === 'new');
}

const isBookingOf =
  ({ professionalData, rightNow, startDate }: AskedTime) =>
  ({ professionalId, isOnlinePayment, day }: Appointment) =>
    professionalId === professionalData.id && (rightNow ? isOnlinePayment : parseInstant(day).isSame(startDate));

/** All sessions last equally long, so two overlap when there is less than that length between their starts. */
const overlaps =
  ({ startDate }: AskedTime) =>
  ({ day, dayEnd }: Appointment) =>
    Math.abs(parseInstant(day).diff(startDate)) < parseInstant(dayEnd).diff(parseInstant(day));
