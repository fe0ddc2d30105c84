import type { FastifyInstance } from 'fastify';
import { requireProfile } from 'local-service/credentials/requireProfile';
import { Fields } from 'local-service/http/Fields';
import type { Service } from 'local-service/Service';

export function moodDiaryRoutes(server: FastifyInstance, service: Service) {
  server.get('/main/mood-tracker', async (request) => {
    const profileId = requireProfile(request);
    const query = new Fields(request.query);
    const [start, end] = [query.date('startDate'), query.date('endDate')];
    const dayFormat = new Intl.DateTimeFormat('pt-BR', { timeZone: query.text('timezone') });
    const dayOf = (record: { targetDate: string }) => dayFormat.format(new Date(record.targetDate));
    const records = service.state.moodRecords.filter(
      (record) =>
        record.profileId === profileId && new Date(record.targetDate) >= start && new Date(record.targetDate) <= end,
    );
    const entriesByDay = [...new Set(records.map(dayOf))].map((day) => {
      const entries = records.filter((record) => dayOf(record) === day);
      // An instant within the day: midnight in UTC would fall on the day before in Brazil.
      return { date: entries[0]?.targetDate, entries };
    });
    return { entriesByDay };
  });
}
