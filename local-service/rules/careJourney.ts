/*
 * Works out how far a person is in the coordinated care journey. Nothing is stored here: progress
 * is computed on each call from the screening, the sessions, the contents and the forms sent.
 * `buildingProgressOf` covers the steps before the start and `careJourneyOf` the journey once it
 * has started. `overviewOf` turns the latter into boards and percentages, and `careJourneyCard`
 * picks the card that fits the stage.
 */
import type { JourneyOverview, JourneyUserProgress } from 'app/services/journeys/CareJourney';
import type { JourneysListCard } from 'app/services/journeys/JourneyCard';
import { CARE_PLAN } from 'local-service/data/carePlan';
import type { IAccount } from 'local-service/data/people';
import type { Service } from 'local-service/Service';
import { DAY_MS } from './durations';
import { contentFor, isFinished, percentageOf } from './journeyContents';
import { carePlanOf } from './screenings';
import { sessionsOf } from './sessionsOf';

const screeningOf = (service: Service, userId: string) =>
  service.state.screenings.find((held) => held.userId === userId);

/** `undefined` without a plan for coordinated care. The person's first session counts as the screening session. */
export function buildingProgressOf(service: Service, userId: string): JourneyUserProgress | undefined {
  const subscription = carePlanOf(service, userId);
  if (!subscription) return undefined;
  const screening = screeningOf(service, userId);
  // Takes the first of the list, so `sessionsOf` must return the sessions in the order of time.
  const [session] = sessionsOf(service, userId);
  // The journey appears only once the screening is answered and the first session is over. Its
  // `startDate` stays undefined until the person starts it.
  return {
    screening: { answered: Boolean(screening), subscriptionId: subscription.id },
    screeningSession: session && {
      id: session.id,
      day: session.startsAt,
      status: session.isOver ? 'COMPLETED' : 'BOOKED',
    },
    journey:
      screening && session?.isOver
        ? { id: screening.journeyId, title: CARE_PLAN.title, startDate: screening.startedAt }
        : undefined,
  };
}

/** A journey that has started, read from the appointments, the library and the forms. */
export function careJourneyOf(service: Service, account: IAccount) {
  const screening = screeningOf(service, account.userId);
  // An answered screening is not enough: all the dates below are counted from `startedAt`.
  if (!screening?.startedAt) return undefined;
  const { journeyId: id, startedAt } = screening;
  // Day 0 is the start itself, and later days begin at the same time of day.
  const dateOfDay = (day: number) => new Date(Date.parse(startedAt) + day * DAY_MS);
  const hasCome = (day: number) => dateOfDay(day) <= service.now();
  // The forms carry the item as text, hence `String`. The item is a content id for a rating and a
  // number from 1 for an evaluation, so the form's name has to match as well.
  const submission = (form: string, itemId: number) =>
    service.state.formSubmissions.find(
      (sent) => sent.form === form && sent.hidden.journeyId === id && sent.hidden.itemId === String(itemId),
    );

  return {
    id,
    dateOfDay,
    sessions: sessionsOf(service, account.userId),
    weeks: CARE_PLAN.weeks.map((contentIds, week) =>
      contentIds.map((contentId) => {
        const content = contentFor(service, account, contentId);
        const survey = {
          itemId: contentId,
          journeyId: id,
          answered: Boolean(submission('journey-care-rate-dimension', contentId)),
        };
        // Weeks count from 0: the first is open at once, the second from day 7, the third from day
        // 14.
        return { ...content, isBlocked: !hasCome(week * 7), finished: isFinished(content), survey };
      }),
    ),
    evaluations: CARE_PLAN.evaluationDays.map((day, index) => ({
      number: index + 1,
      isOpen: hasCome(day),
      answeredAt: submission('journey-evaluation', index + 1)?.submittedAt,
    })),
    hasPrescription: hasCome(CARE_PLAN.prescription.day),
  };
}

/**
 * Derived from the function, so the type follows when its result changes.
 */
export type CareJourney = NonNullable<ReturnType<typeof careJourneyOf>>;

type Cell = { status: 'completed' | 'scheduled' | 'suggested' };

/**
 * Done wins over planned, and what is neither is a suggestion.
 */
const cell = (isDone: boolean, isPlanned: boolean): Cell => ({
  status: (isDone && 'completed') || (isPlanned ? 'scheduled' : 'suggested'),
});
/**
 * Only completed cells count; scheduled ones weigh the same as suggestions.
 */
const percentageDone = (cells: Cell[]) =>
  percentageOf(cells.filter(({ status }) => status === 'completed').length, cells.length);
const summaryOf = (cells: Cell[]) => ({ total: cells.length, percentage: percentageDone(cells) });

export function overviewOf(journey: CareJourney): JourneyOverview {
  function sessionCells(length: number, isPsychiatry: boolean) {
    // Everybody whose main type is not `psychiatrist` counts as therapy.
    const held = journey.sessions.filter(
      ({ professional }) => (professional.mainType === 'psychiatrist') === isPsychiatry,
    );
    // The board keeps the planned length. With 8 places and 3 sessions, of which 1 is over, it has
    // 1 completed, 2 scheduled and 5 suggested cells. Sessions beyond the length are left out.
    return Array.from({ length }, (_, index) => cell(Boolean(held[index]?.isOver), index < held.length));
  }
  const therapy = sessionCells(CARE_PLAN.therapySessions, false);
  const psychiatry = sessionCells(CARE_PLAN.psychiatrySessions, true);
  // Contents have no date of their own, so they are either completed or suggested.
  const contents = journey.weeks.flat().map(({ finished }) => cell(finished, false));
  // An evaluation that is open but not answered shows as scheduled; before its day it is a
  // suggestion.
  const evaluations = journey.evaluations.map(({ answeredAt, isOpen }) => cell(Boolean(answeredAt), isOpen));
  // The total counts cells and does not average the three percentages. With 2 of 8 sessions, 6 of
  // 12 contents and no evaluations it is 8 of 20.
  return {
    total: percentageDone([...therapy, ...psychiatry, ...contents, ...evaluations]),
    sessions: { board: { therapy, psychiatry }, ...summaryOf([...therapy, ...psychiatry]) },
    contents: { board: contents, ...summaryOf(contents) },
    evaluations: { board: evaluations, ...summaryOf(evaluations) },
  };
}

export function careJourneyCard(service: Service, account: IAccount): JourneysListCard | undefined {
  const progress = buildingProgressOf(service, account.userId);
  // No plan for coordinated care means no card at all, even if a screening exists.
  if (!progress) return undefined;
  const card = { topic: 'coordinated_care', title: CARE_PLAN.title, journeyId: progress.journey?.id };
  const journey = careJourneyOf(service, account);
  // A started journey shows its progress, and returns here before the invitation is considered.
  if (journey) {
    const body = { type: 'text', text: 'Sessões, práticas e avaliações, com uma equipe de cuidado por perto.' };
    return {
      ...card,
      journeyId: journey.id,
      startDate: journey.dateOfDay(0).toISOString(),
      progress: overviewOf(journey).total,
      body,
    };
  }
  const invitation = {
    text: 'Sua jornada está pronta.',
    buttonText: 'Conhecer a jornada',
    redirectData: { action: 'start_journey' },
  };
  // The invitation appears once the journey is ready to start. Before that the card has only its
  // topic and title, with `journeyId` undefined.
  return progress.journey ? { ...card, tag: { text: 'Nova' }, body: { type: 'text', ...invitation } } : card;
}
