/*
 * Registers the routes through which a person lists, books, moves and cancels sessions, and asks
 * for the documents about them. Most handlers are built by about, which finds the caller, then the
 * appointment among that caller's own, and passes it on with the body. The handlers check the
 * status or the time and change the record in place, leaving the calendar to the functions in
 * rules/appointments. A Refusal thrown on the way ends the request, so checks must stand before
 * changes.
 */
import type { Appointment, AppointmentNextStep, AppointmentPage } from 'app/services/appointments/Appointment';
import type { FastifyInstance, FastifyRequest } from 'fastify';
import { requireAccount } from 'local-service/credentials/requireAccount';
import type { IAppointmentRecord } from 'local-service/data/appointments';
import { PROFESSIONALS } from 'local-service/data/professionals';
import { Fields } from 'local-service/http/Fields';
import { Refusal } from 'local-service/http/Refusal';
import {
  appointmentsOf,
  cancelAppointment,
  canReschedule,
  endOf,
  freeTimes,
  holdAppointment,
  moveAppointment,
  paidAppointmentsOf,
  requireAppointment,
  requireStatus,
} from 'local-service/rules/appointments';
import { describeAppointment } from 'local-service/rules/describeAppointment';
import { describeProfessional } from 'local-service/rules/describeProfessional';
import { DAY_MS, MINUTE_MS } from 'local-service/rules/durations';
import { findProfessional } from 'local-service/rules/findProfessional';
import type { Service } from 'local-service/Service';

const BASE = '/main/appointments';
const ROOM_OPENS_MS = 15 * MINUTE_MS;
/**
 * Together with ROOM_OPENS_MS this gives the span in which validateStart succeeds: from 15 minutes
 * before the start, inclusive, to 101 minutes after it, exclusive.
 */
const ROOM_CLOSES_MS = 101 * MINUTE_MS;

export function appointmentRoutes(server: FastifyInstance, service: Service) {
  /** A handler about one appointment of the caller's. */
  const about =
    (answer: (appointment: IAppointmentRecord, body: Fields) => unknown) => async (request: FastifyRequest) => {
      const { userId } = await requireAccount(service, request);
      // The search is limited to the caller's userId, so an id of another person's appointment is
      // refused before a handler sees it.
      const appointment = requireAppointment(service, userId, new Fields(request.params).number('id'));
      // Handlers that return nothing still answer with an empty JSON object.
      return answer(appointment, new Fields(request.body)) ?? {};
    };

  /** Answers with the caller's appointments, the latest first. */
  async function list(request: FastifyRequest): Promise<AppointmentPage> {
    const { userId } = await requireAccount(service, request);
    const query = new Fields(request.query);
    // A filter that is absent from the query allows everything. Otherwise it is a comma-separated
    // list: "paid,invite" lets both statuses through. Values are compared as text because
    // professional ids are numbers.
    const allows = (name: string, value: string | number) =>
      query.optionalText(name)?.split(',').includes(String(value)) ?? true;
    // Latest first relies on appointmentsOf returning the earliest first. reverse works in place,
    // but on the array that filter has just made, so the source keeps its order. Both date limits
    // are inclusive.
    const matches = appointmentsOf(service, userId)
      .filter(({ status, professionalId }) => allows('status', status) && allows('doctorIds', professionalId))
      .filter(({ startsAt }) => !query.has('minStartDate') || new Date(startsAt) >= query.date('minStartDate'))
      .filter(({ startsAt }) => !query.has('maxStartDate') || new Date(startsAt) <= query.date('maxStartDate'))
      .reverse();
    // Without a limit all matches are shown. total counts the matches before the cut, so the app
    // can tell that there are more.
    const shown = matches.slice(0, query.number('limit', matches.length));
    return {
      items: shown.map((record) => toListed(describeAppointment(service, record), query)),
      total: matches.length,
    };
  }

  async function create(request: FastifyRequest) {
    const { userId } = await requireAccount(service, request);
    const body = new Fields(request.body);
    const professional = findProfessional(body.number('professionalId'));
    // With professionalOnline set, startDate is not read and holdAppointment gets no start.
    const start = body.flag('professionalOnline', false) ? undefined : body.date('startDate');
    const appointment = holdAppointment(service, userId, professional, start);
    // The value sent serves as a yes or no. The amount stored is the appointment's own price,
    // whatever number the request holds.
    if (body.values.noShowPrice) appointment.noShowPrice = appointment.price;
    return describeAppointment(service, appointment);
  }

  server.get(BASE, list);
  server.post(BASE, create);
  server.get(
    `${BASE}/:id`,
    about((appointment) => describeAppointment(service, appointment)),
  );

  // Fastify prefers a fixed path segment to a parameter, so "professionals" is not taken for an
  // :id although that route is registered earlier.
  server.get(`${BASE}/professionals`, async (request) => {
    const sessions = paidAppointmentsOf(service, (await requireAccount(service, request)).userId);
    // The Set drops repeated professionals and keeps them in the order in which they first appear.
    return [...new Set(sessions.map(({ professionalId }) => professionalId))].map((id) =>
      describeProfessional(findProfessional(id)),
    );
  });

  server.delete(`${BASE}/:id`, async (request, reply) => {
    // Runs the handler made by about directly, because the answer must be an empty 204. If the
    // appointment is refused, the error passes through and the 204 is not sent.
    await about((appointment) => cancelAppointment(appointment, service.now()))(request);
    return reply.code(204).send();
  });

  /** Proposes a time at least a week after this session, unless the person already has a session ahead. */
  server.get(
    `${BASE}/nextStep/:id`,
    about(({ userId, professionalId, startsAt }): AppointmentNextStep => {
      if (paidAppointmentsOf(service, userId).some((held) => new Date(held.startsAt) > service.now()))
        return { name: 'track-mood' };
      // A session of 3 days ago gives a start 4 days from now. For one of a month ago the week has
      // passed, so the search starts now. It covers the 14 days after that point and takes the
      // first free time.
      const from = Math.max(Date.parse(startsAt) + 7 * DAY_MS, service.now().getTime());
      const [start] = freeTimes(
        service,
        findProfessional(professionalId),
        new Date(from),
        new Date(from + 14 * DAY_MS),
      );
      return start ? { name: 'session-booking', suggestedTime: start.toISOString() } : { name: 'redirect' };
    }),
  );

  server.post(
    `${BASE}/:id/createReschedule`,
    about((appointment, body) => {
      if (!canReschedule(appointment, service.now())) {
        throw new Refusal(409, 'AppointmentCannotBeRescheduled', 'Esta sessão não pode mais ser reagendada.');
      }
      // The mark is set after the move, so a date that is refused does not use up the person's one
      // chance to reschedule.
      moveAppointment(service, appointment, body.date('startDate'));
      appointment.wasRescheduled = true;
    }),
  );

  const answerProposal = (isAccepted: boolean) =>
    about((appointment) => {
      requireStatus(appointment, 'reschedule');
      // Accepting takes the proposed time, if there is one, and declining keeps the old one. Both
      // bring the session back to paid and clear the proposal, so it cannot be answered twice.
      const startsAt = (isAccepted && appointment.proposedStart) || appointment.startsAt;
      Object.assign(appointment, { status: 'paid', startsAt, proposedStart: undefined });
    });
  server.put(`${BASE}/:id/confirmReschedule`, answerProposal(true));
  server.put(`${BASE}/:id/cancelReschedule`, answerProposal(false));

  server.put(
    `${BASE}/:id/updateSessionInvite`,
    about((appointment, body) => {
      requireStatus(appointment, 'invite');
      // Moving an invitation does not set wasRescheduled, unlike createReschedule.
      moveAppointment(service, appointment, body.date('newStartDate'));
    }),
  );

  server.put(
    `${BASE}/:id/cancelInvitation`,
    about((appointment) => {
      requireStatus(appointment, 'invite');
      cancelAppointment(appointment, service.now());
    }),
  );

  server.patch(
    `${BASE}/:id/validateStart`,
    about((appointment) => {
      requireStatus(appointment, 'paid');
      // Negative before the start: 20 minutes early is below -15 and refused, 10 minutes early is
      // let in.
      const sinceStart = service.now().getTime() - Date.parse(appointment.startsAt);
      if (sinceStart < -ROOM_OPENS_MS)
        throw new Refusal(400, 'SessionNotStarted', 'A sala abre 15 minutos antes do horário da sessão.');
      if (sinceStart >= ROOM_CLOSES_MS) throw new Refusal(400, 'SessionEnded', 'O horário desta sessão já passou.');
    }),
  );

  /** Nothing is sent: the answer only says whether the document could be issued. */
  function requireIssuable(appointment: IAppointmentRecord) {
    requireStatus(appointment, 'paid');
    if (endOf(appointment) > service.now())
      throw new Refusal(400, 'SessionNotEnded', 'Peça o documento depois da sessão.');
    const { displayName, fiscalId } = service.findAccountById(appointment.userId)?.profile ?? {};
    // The data says for each field whether it is there, as true or false, and does not repeat the
    // name or the CPF.
    if (!displayName || !fiscalId)
      refuseForLackOf({ profile: { displayName: Boolean(displayName), fiscalId: Boolean(fiscalId) } });
  }
  server.post(`${BASE}/:id/generateMedicalDeclaration`, about(requireIssuable));
  server.post(
    `${BASE}/:id/generateReceipt`,
    about((appointment) => {
      // A receipt needs all that a declaration needs, so those refusals come first, whoever the
      // professional is.
      requireIssuable(appointment);
      // Alex has not yet given an address or a signature, which a receipt needs.
      if (appointment.professionalId !== PROFESSIONALS.alex.id) return;
      // True again means present: these are the fields the professional does have.
      refuseForLackOf({ professional: { displayName: true, fiscalId: true, license: true, region: true, type: true } });
    }),
  );
}

/** A list holds these fields only when its request asks for them. */
function toListed(appointment: Appointment, query: Fields): Appointment {
  // Takes the optional fields out first, then puts back those asked for; spreading false adds
  // nothing. Inside this function canReschedule is the appointment's field and hides the imported
  // function.
  const { professional, canCancel, canReschedule, reschedule, ...listed } = appointment;
  return {
    ...listed,
    ...(query.flag('includeProfessional', false) && { professional }),
    ...(query.flag('includePermissions', false) && { canCancel, canReschedule }),
    ...(query.flag('includeReschedule', false) && { reschedule }),
  };
}

function refuseForLackOf(data: object): never {
  throw new Refusal(422, 'InsufficientData', 'Faltam dados para emitir o documento.', { data });
}
