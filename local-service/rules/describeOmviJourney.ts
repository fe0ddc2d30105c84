import type { JourneysListCard } from 'app/services/journeys/JourneyCard';
import type { MyJourney } from 'app/services/journeys/MyJourney';
import { type IOmviJourneyRecord, OMVI_SESSIONS } from 'local-service/data/omviJourneys';
import type { IAccount } from 'local-service/data/people';
import type { Service } from 'local-service/Service';
import { contentFor, isFinished, partsOf, percentageOf } from './journeyContents';
import { sessionsOf } from './sessionsOf';

/** A newer journey takes the place of the one before. */
export const omviJourneyOf = (service: Service, userId: string) =>
  service.state.omviJourneys.findLast((journey) => journey.userId === userId);

function progressOf(service: Service, account: IAccount, record: IOmviJourneyRecord) {
  const sessions = sessionsOf(service, record.userId).filter(({ startsAt }) => startsAt >= record.startedAt);
  return {
    steps: record.dimensions.map(({ contentId, ...dimension }) => ({
      dimension,
      content: contentFor(service, account, contentId),
    })),
    sessions,
    sessionsDone: Math.min(sessions.filter(({ isOver }) => isOver).length, OMVI_SESSIONS),
  };
}

export function describeOmviJourney(service: Service, account: IAccount, record: IOmviJourneyRecord): MyJourney {
  const { steps, sessions, sessionsDone } = progressOf(service, account, record);
  const ratingOf = (dimensionId: number) =>
    service.state.formSubmissions.find(
      ({ form, hidden }) => form === 'journey-rate-dimension' && hidden.dimension_id === String(dimensionId),
    );

  const dimensions = steps.map(({ dimension, content }, index) => {
    const before = steps[index - 1];
    const rating = ratingOf(dimension.id);
    return {
      ...dimension,
      completed: isFinished(content),
      isBlocked:
        record.opensInOrder && before !== undefined && !before.dimension.endDate && !isFinished(before.content),
      contents: [content],
      survey: rating && { id: rating.responseId, formToken: rating.responseId },
    };
  });
  const history = sessions.map(({ id, startsAt, professional }) => ({
    id,
    startsAt,
    status: 'paid',
    professionId: professional.id,
  }));

  return {
    id: record.id,
    topic: 'omvi',
    endDate: record.endDate,
    sessionsIdeal: OMVI_SESSIONS,
    session: { completed: sessionsDone === OMVI_SESSIONS, total: OMVI_SESSIONS, history },
    dimensions,
  };
}

export function omviJourneyCard(service: Service, account: IAccount, record: IOmviJourneyRecord): JourneysListCard {
  const { steps, sessionsDone } = progressOf(service, account, record);
  const parts = steps.flatMap(({ content }) => partsOf(content));
  return {
    journeyId: record.id,
    topic: 'omvi',
    title: 'Bem-estar no trabalho',
    startDate: record.startedAt,
    progress: percentageOf(parts.filter(isFinished).length + sessionsDone, parts.length + OMVI_SESSIONS),
    tag: record.endDate ? { text: 'Concluída' } : undefined,
    body: { type: 'text', text: 'Práticas curtas e sessões, escolhidas a partir do seu resultado no Omvi.' },
  };
}
