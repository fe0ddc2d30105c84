import type { JourneyDimension } from 'app/services/journeys/MyJourney';
import { progressOfJourney, superiorMilestones } from './journeyStatus';
import {
  convertHistoryStatus,
  firstSlotInSight,
  formatJourneySections,
  formatSessionStatus,
  toShownSessions,
} from './sessionStatus';

const at = (dayAndTime: string) => `2030-03-${dayAndTime}-03:00`;
const NOW = new Date(at('10T10:00:00'));
const onDay = (day: number, status = 'paid') => ({
  id: day,
  startsAt: at(`${String(day).padStart(2, '0')}T18:00:00`),
  status,
});

test.each([
  ['later today', '10T18:00:00', '10T10:00:00', 'today'],
  ['59 minutes in', '10T09:01:00', '10T10:00:00', 'today'],
  ['exactly an hour in', '10T09:00:00', '10T10:00:00', 'scheduled'],
  ['an hour and a second in', '10T09:00:00', '10T10:00:01', 'finished'],
  ['running since before midnight', '09T23:30:00', '10T00:10:00', 'scheduled'],
])('a session %s', (_case, start, now, status) => {
  expect(convertHistoryStatus({ startsAt: at(start), status: 'paid' }, new Date(at(now)))).toBe(status);
});

test('a cancelled session is history, and takes no slot; one without a start is left out', () => {
  const history = [onDay(12), onDay(1), onDay(11, 'cancelled'), onDay(10), { id: 0, startsAt: '', status: 'paid' }];
  const sessions = toShownSessions(history, NOW);

  expect(formatJourneySections(sessions)).toMatchObject({
    scheduled: [{ id: 10 }, { id: 12 }],
    history: [{ id: 11 }, { id: 1 }],
  });
  expect(formatSessionStatus(sessions, 4)).toEqual({
    sessionStatus: ['finished', 'today', 'scheduled', undefined],
    nextSession: 4,
    hasHistory: true,
  });
});

test.each([
  [6, 0],
  [10, 6],
  [12, 0],
])('with %i of 12 slots filled, the row opens at %i', (filled, index) => {
  expect(firstSlotInSight(Array.from({ length: 12 }, (_, slot) => (slot < filled ? 'finished' : undefined)))).toBe(
    index,
  );
});

test.each([
  ['contents and sessions weigh alike', 10, 4, 6, 1, { percentage: 31, content: 0.4 }],
  ['sessions beyond the ideal', 2, 0, 2, 3, { percentage: 50, session: 1, finishedSessions: 3 }],
  ['nothing to do', 0, 0, undefined, 0, { percentage: 0, content: 0, session: 0 }],
])('progress: %s', (_case, totalContents, totalFinished, sessionsIdeal, held, expected) => {
  const history = Array.from({ length: held }, (_, index) => onDay(index + 1));
  const journey = { id: 1, sessionsIdeal, session: { completed: false, total: 6, history } };
  expect(progressOfJourney(journey, [{ id: 1, name: 'role', totalContents, totalFinished }], NOW)).toMatchObject(
    expected,
  );
});

test.each([
  [0, 0, true, false],
  [1, 1, true, false],
  [1, 2, false, true],
  [1, 3, false, false],
])('%i of %i recommended dimensions done', (done, total, areAllDone, isHalfDone) => {
  const dimensions = Array.from(
    { length: total },
    (_, id): JourneyDimension => ({ id, name: 'role', level: 'superior', completed: id < done }),
  );
  expect(superiorMilestones([...dimensions, { id: 9, name: 'chief', level: 'lower' }])).toEqual({
    areAllDone,
    isHalfDone,
  });
});
