import type { FastifyInstance } from 'fastify';
import { requireProfile } from 'local-service/credentials/requireProfile';
import { MOOD_EMOTIONS, MOOD_REASONS } from 'local-service/data/moodTaxonomy';
import { Fields } from 'local-service/http/Fields';
import { found } from 'local-service/http/found';
import type { Service } from 'local-service/Service';

export function moodDiaryRoutes(server: FastifyInstance, service: Service) {
  server.post('/main/mood-tracker', async (request) => {
    const profileId = requireProfile(request);
    const body = new Fields(request.body);
    const now = service.now();
    const record = {
      id: service.state.moodRecords.length + 1,
      profileId,
      emotion: found(
        MOOD_EMOTIONS.find(({ id }) => id === body.number('emotion')),
        'EmotionNotFound',
      ),
      reasons: body.list('reasons', []).map((wanted) =>
        found(
          MOOD_REASONS.find(({ id }) => id === wanted),
          'ReasonNotFound',
        ),
      ),
      // Blanks and line breaks alone are a note too.
      note: body.has('note') ? String(body.values.note) : undefined,
      createdDate: now.toISOString(),
      targetDate: (body.has('targetDate') ? body.date('targetDate') : now).toISOString(),
    };
    service.state.moodRecords.push(record);
    return record;
  });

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
