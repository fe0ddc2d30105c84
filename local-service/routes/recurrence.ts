import type { RecurringScheduleList } from 'app/services/recurrence/RecurringSchedule';
import type { FastifyInstance } from 'fastify';
import { requireAccount } from 'local-service/credentials/requireAccount';
import type { Service } from 'local-service/Service';

export function recurrenceRoutes(server: FastifyInstance, service: Service) {
  server.get('/services/customer/v2/customer/recurring-schedule', async (request): Promise<RecurringScheduleList> => {
    const { userId } = await requireAccount(service, request);
    return { recurringSchedules: service.state.recurringSchedules.filter((schedule) => schedule.userId === userId) };
  });
}
