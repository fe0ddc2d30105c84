import type {
  DeletionResult,
  RecurrenceValidation,
  RecurringScheduleList,
} from 'app/services/recurrence/RecurringSchedule';
import type { FastifyInstance, FastifyRequest } from 'fastify';
import { requireAccount } from 'local-service/credentials/requireAccount';
import { FREQUENCIES } from 'local-service/data/recurringSchedules';
import { Fields } from 'local-service/http/Fields';
import { found } from 'local-service/http/found';
import { requireAppointment } from 'local-service/rules/appointments';
import { findProfessional } from 'local-service/rules/findProfessional';
import {
  cancelComingSessions,
  canStartSeries,
  describeSeries,
  moveSeries,
  seriesOf,
  sessionToRepeat,
  startSeries,
} from 'local-service/rules/recurrence';
import type { Service } from 'local-service/Service';

const V2 = '/services/customer/v2/customer';

export function recurrenceRoutes(server: FastifyInstance, service: Service) {
  /** Somebody else's series gets the same answer as one that does not exist. */
  async function requireSeries(request: FastifyRequest) {
    const { userId } = await requireAccount(service, request);
    const id = new Fields(request.params).number('id');
    return found(
      seriesOf(service, userId).find((series) => series.id === id),
      'RecurringScheduleNotFound',
    );
  }

  server.get(`${V2}/validate-recurring`, async (request): Promise<RecurrenceValidation> => {
    const { userId } = await requireAccount(service, request);
    const query = new Fields(request.query);
    const session = query.has('appointmentId')
      ? requireAppointment(service, userId, query.number('appointmentId'))
      : sessionToRepeat(service, userId);
    if (!session || !canStartSeries(service, session)) return { recurringSchedule: false };

    const { id, displayName: name, imageUrl: avatar } = findProfessional(session.professionalId);
    const appointment = { id: session.id, date: session.startsAt, professional: { id, name, avatar } };
    return { recurringSchedule: true, data: { appointment } };
  });

  server.post(`${V2}/recurring-schedule`, async (request) => {
    const { userId } = await requireAccount(service, request);
    const body = new Fields(request.body);
    const session = requireAppointment(service, userId, body.number('appointmentId'));
    const start = body.has('startDate') ? body.date('startDate') : undefined;
    return describeSeries(service, startSeries(service, session, body.oneOf('frequency', FREQUENCIES), start));
  });

  server.get(`${V2}/recurring-schedule`, async (request): Promise<RecurringScheduleList> => {
    const { userId } = await requireAccount(service, request);
    return { recurringSchedules: seriesOf(service, userId).map((series) => describeSeries(service, series)) };
  });

  server.put('/services/customer/recurring-schedule/:id', async (request) => {
    const series = await requireSeries(request);
    const body = new Fields(request.body);
    moveSeries(service, series, body.oneOf('frequency', FREQUENCIES), body.date('datetime'));
    return describeSeries(service, series);
  });

  server.delete(`${V2}/recurring-schedule/:id`, async (request): Promise<DeletionResult> => {
    const series = await requireSeries(request);
    const body = new Fields(request.body);
    body.text('cancellationReason');
    const canceledSessions = body.flag('cancelSessions') && cancelComingSessions(service, series);
    service.state.recurringSchedules = service.state.recurringSchedules.filter((other) => other !== series);
    return { canceledSessions };
  });
}
