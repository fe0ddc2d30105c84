import { DimensionsLevel, type JourneyDimension, type MyJourney } from 'app/services/journeys/MyJourney';
import { parseCountJourneySections } from './sessionStatus';

const fraction = (part: number, whole: number) => (whole > 0 ? part / whole : 0);

export function countContents(dimensions: JourneyDimension[]) {
  return {
    totalContents: dimensions.reduce((sum, { totalContents = 0 }) => sum + totalContents, 0),
    totalFinished: dimensions.reduce((sum, { totalFinished = 0 }) => sum + totalFinished, 0),
  };
}

/** Each content weighs as much as each session; sessions beyond the ideal number count nothing. */
export function progressOfJourney(journey: MyJourney | undefined, dimensions: JourneyDimension[], now: Date) {
  const { totalContents, totalFinished } = countContents(dimensions);
  const finishedSessions = parseCountJourneySections(journey?.session?.history, now).finished;
  const ideal = journey?.sessionsIdeal ?? 0;
  const countedSessions = Math.min(finishedSessions, ideal);
  return {
    finishedContents: totalFinished,
    finishedSessions,
    percentage: Math.round(fraction(totalFinished + countedSessions, totalContents + ideal) * 100),
    content: fraction(totalFinished, totalContents),
    session: fraction(countedSessions, ideal),
  };
}

export function isJourneyCompleted(journey: MyJourney | undefined, dimensions: JourneyDimension[]): boolean {
  return Boolean(journey?.session?.completed) && dimensions.every(({ completed }) => completed);
}

/** While the server waits for the app to report the end, it sends an empty `endDate`, and not none at all. */
export function awaitsEnd({ endDate }: { endDate?: string | null } = {}): boolean {
  return endDate !== undefined && !endDate;
}

/** How many of the recommended dimensions are done. `areAllDone` is also true when none is recommended. */
export function superiorMilestones(dimensions: JourneyDimension[]) {
  const superior = dimensions.filter(({ level }) => level === DimensionsLevel.Red);
  const done = superior.filter(({ completed }) => completed).length;
  return {
    areAllDone: done === superior.length,
    isHalfDone: superior.length > 1 && done >= Math.round(superior.length / 2),
  };
}
