import { LoggerService } from 'app/config/logging/LoggerService';
import { AppointmentsApi, type NewAppointment } from 'app/services/appointments/AppointmentsApi';
import { parseInstant } from 'app/services/appointments/parseInstant';
import { isCartRefusal } from 'app/services/checkout/isCartRefusal';
import type { Identifier } from 'app/services/Identifier';
import { watchSessionUser } from 'app/services/session/watchSessionUser';
import type { AppThunk } from 'app/store/AppThunk';
import { dayjs } from 'app/utils/dates';
import { HeldTimeActionCreators } from './HeldTimeActionCreators';

/** For so long the server keeps the time of an unpaid booking. */
export const HOLD_MS = 15 * 60_000;

type AskedTime = Pick<NewAppointment, 'professionalData' | 'rightNow' | 'startDate'>;

/** The unpaid booking that keeps this time for the user. One that was to start at once is of no use later. */
export const findHeldTime =
  ({ professionalData, rightNow, startDate }: AskedTime): AppThunk<Identifier | undefined> =>
  (_dispatch, getState) =>
    rightNow
      ? undefined
      : getState().appointments.heldTimes?.findLast(
          ({ professionalId, start, takenAt }) =>
            professionalId === professionalData.id && dayjs(start).isSame(startDate) && Date.now() - takenAt < HOLD_MS,
        )?.id;

/**
 * Hands `checkOut` an unpaid booking of the time: the one that keeps it for the user already, which would make a new
 * one fail, else a new one.
 */
export const holdTime =
  (booking: NewAppointment, checkOut: (id: Identifier) => Promise<unknown>): AppThunk<Promise<void>> =>
  async (dispatch) => {
    const isSameUser = watchSessionUser();

    async function goOnWith(id: Identifier) {
      try {
        await checkOut(id);
      } catch (error) {
        if (isCartRefusal(error)) dispatch(HeldTimeActionCreators.ended(id));
        throw error;
      }
    }

    const heldId = dispatch(findHeldTime(booking));
    try {
      if (heldId !== undefined) return await goOnWith(heldId);
    } catch (error) {
      // The server has let go of it meanwhile.
      if (!isCartRefusal(error)) throw error;
    }

    if (!isSameUser()) return;
    const id = await create(booking).catch((refusal) => findOwnBooking(booking, refusal, isSameUser));
    if (!isSameUser()) return;
    if (!booking.rightNow) {
      const start = dayjs(booking.startDate).toISOString();
      const professionalId = booking.professionalData.id;
      dispatch(HeldTimeActionCreators.held({ id, professionalId, start, takenAt: Date.now() }));
    }
    await goOnWith(id);
  };

async function create(booking: NewAppointment): Promise<Identifier> {
  const held = await AppointmentsApi.createAppointment(booking);
  if (!held?.id) throw new Error('The reply holds no appointment');
  return held.id;
}

/** The time may be taken by this very person: by a booking whose answer was lost, or by one from before a restart. */
async function findOwnBooking(booking: NewAppointment, refusal: unknown, isSameUser: () => boolean) {
  const { rightNow, startDate, professionalData } = booking;
  if (!isCartRefusal(refusal)) throw refusal;
  const { items } = await AppointmentsApi.findAppointments({ statuses: ['new'] }).catch((error) => {
    LoggerService.error(error, { scope: 'findOwnBooking', professionalId: professionalData.id });
    throw refusal;
  });
  const own = items
    .filter(({ status, professionalId }) => status === 'new' && professionalId === professionalData.id)
    .find(({ isOnlinePayment, day }) => (rightNow ? isOnlinePayment : parseInstant(day).isSame(startDate)));
  if (!own || !isSameUser()) throw refusal;
  if (!rightNow) return own.id;

  // The minutes of a session that was to start at once are running already.
  await AppointmentsApi.cancelAppointment(own.id);
  return create(booking);
}
