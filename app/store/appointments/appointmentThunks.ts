import type { AppointmentPage } from 'app/services/appointments/Appointment';
import { AppointmentsApi, type CancellationBody } from 'app/services/appointments/AppointmentsApi';
import { parseInstant } from 'app/services/appointments/parseInstant';
import { proposedStartOf } from 'app/services/appointments/proposedStartOf';
import { catchError } from 'app/services/catchError';
import type { Identifier } from 'app/services/Identifier';
import { forSameUser } from 'app/services/session/forSameUser';
import type { AppThunk } from 'app/store/AppThunk';
import { currentUserSelector } from 'app/store/account/accountSelectors';
import { refreshPlans, reloadAfterSessionChange } from 'app/store/account/thunks/reloadPlans';
import { DashboardThunks } from 'app/store/dashboard/DashboardThunks';
import { latestWins } from 'app/utils/latestWins';
import type { Dayjs } from 'dayjs';
import { AppointmentsActionCreators as Actions } from './AppointmentsActionCreators';
import { mySessionItems } from './appointmentSelectors';
import { HeldTimeActionCreators } from './HeldTimeActionCreators';

type Thunk = AppThunk<Promise<void>>;
type OnSuccess = () => void;
type OnFailure = (error: unknown) => void;
type ListActions = (typeof Actions)['find' | 'refresh' | 'findByProfessional'];
type ChangeActions = (typeof Actions)[Exclude<
  keyof typeof Actions,
  'find' | 'refresh' | 'findByProfessional' | 'moved' | 'rescheduleClear'
>];

const LISTED_STATUSES = ['new', 'paid', 'invite', 'reschedule', 'reserved'] as const;
const fetchListed = () => AppointmentsApi.findAppointments({ statuses: LISTED_STATUSES });
const listLoads = latestWins();

/** Empties the list while it loads. */
export const findAppointments = (onSuccess?: OnSuccess, onFailure?: OnFailure) =>
  loadList(Actions.find, fetchListed, onSuccess, onFailure);

/** Keeps the list while it loads. */
export const refreshAppointments = (onSuccess?: OnSuccess, onFailure?: OnFailure) =>
  loadList(Actions.refresh, fetchListed, onSuccess, onFailure);

export const getByProfessional = (professionalId: Identifier) =>
  loadList(Actions.findByProfessional, () => AppointmentsApi.getByProfessional(professionalId));

export const cancelAppointment = (
  id: Identifier,
  onSuccess?: OnSuccess,
  onFailure?: OnFailure,
  body?: CancellationBody,
) =>
  change(Actions.cancel, () => AppointmentsApi.cancelAppointment(id, body), {
    endsHold: id,
    onSuccess,
    onFailure,
  });

export const invitationAppointmentCancel = (id: Identifier, onSuccess?: OnSuccess, onFailure?: OnFailure) =>
  change(Actions.cancelInvite, () => AppointmentsApi.cancelInvitation(id), { onSuccess, onFailure });

export const rescheduleAppointmentCancel = (id: Identifier, onSuccess?: OnSuccess, onFailure?: OnFailure) =>
  change(Actions.rescheduleCancel, () => AppointmentsApi.cancelReschedule(id), { onSuccess, onFailure });

export const rescheduleAppointmentConfirm = (id: Identifier, onSuccess?: OnSuccess, onFailure?: OnFailure) =>
  change(Actions.rescheduleConfirm, () => AppointmentsApi.confirmReschedule(id), {
    moves: { id },
    onSuccess,
    onFailure,
  });

export const rescheduleInvitationConfirm = (
  id: Identifier,
  newStartDate: Dayjs,
  onSuccess?: OnSuccess,
  onFailure?: (text: string) => void,
) =>
  change(Actions.rescheduleInvitationConfirm, () => AppointmentsApi.confirmRescheduleInvitation(id, newStartDate), {
    moves: { id, start: newStartDate },
    onSuccess,
    tellFailure: (error) => onFailure?.(catchError(error, '')),
  });

export const rescheduleAppointment = (newStart: Dayjs, id: Identifier) =>
  change(Actions.reschedule, () => AppointmentsApi.rescheduleAppointment(newStart, id), {
    endsHold: id,
    moves: { id, start: newStart },
  });

export const rescheduleClear = (): AppThunk => (dispatch) => {
  dispatch(Actions.rescheduleClear());
};

/**
 * For a refused press: the professional, the clock or another phone may have changed the session meanwhile. A cancelled
 * session has given its credit back to the plan.
 */
export const reloadSessions = (): AppThunk => (dispatch) => {
  void dispatch(refreshAppointments());
  void dispatch(DashboardThunks.refresh());
  void dispatch(refreshPlans());
};

function loadList(
  actions: ListActions,
  fetch: () => Promise<AppointmentPage>,
  onSuccess?: OnSuccess,
  onFailure?: OnFailure,
): Thunk {
  return async (dispatch, getState) => {
    if (!currentUserSelector(getState())) return;
    const signal = listLoads.next();
    dispatch(actions.request());
    // An overtaken load still tells its caller how it ended, but leaves the list to the newer one.
    await forSameUser(fetch(), {
      onAnswer(page) {
        if (!signal.aborted) dispatch(actions.success(page));
        onSuccess?.();
      },
      onFailure(error) {
        if (!signal.aborted) dispatch(actions.failure(error));
        onFailure?.(error);
      },
    });
  };
}

interface Move {
  id: Identifier;
  /** Left out when the person accepts the time that the professional has proposed. */
  start?: Dayjs;
}

interface ChangeOptions {
  /** The id of a booking that no longer reserves its time once the change has succeeded. */
  endsHold?: Identifier;
  moves?: Move;
  onSuccess?: OnSuccess;
  onFailure?: OnFailure;
  /** Tells the user of a failure in place of the error banner. */
  tellFailure?: OnFailure;
}

function change(actions: ChangeActions, send: () => Promise<void>, options: ChangeOptions): Thunk {
  return async (dispatch, getState) => {
    if (!currentUserSelector(getState())) return;
    dispatch(actions.request());
    await forSameUser(send(), {
      onAnswer() {
        if (options.moves) dispatch(showNewTime(options.moves));
        dispatch(actions.success());
        if (options.endsHold !== undefined) dispatch(HeldTimeActionCreators.ended(options.endsHold));
        dispatch(reloadAfterSessionChange());
        options.onSuccess?.();
      },
      onFailure(error) {
        dispatch(actions.failure(options.tellFailure ? undefined : error));
        options.tellFailure?.(error);
        options.onFailure?.(error);
        dispatch(reloadSessions());
      },
    });
  };
}

/** If the list then fails to load anew, the person would go on reading the old time, and miss the session. */
function showNewTime({ id, start }: Move): AppThunk {
  return (dispatch, getState) => {
    const session = mySessionItems(getState())?.find((listed) => listed.id === id);
    const day = start?.toISOString() ?? (session && proposedStartOf(session));
    if (!session || !day) return;
    const movedBy = parseInstant(day).diff(parseInstant(session.day));
    const dayEnd = parseInstant(session.dayEnd).add(movedBy).toISOString();
    const status = session.status === 'reschedule' ? 'paid' : session.status;
    dispatch(Actions.moved({ ...session, day, dayEnd, status }));
  };
}
