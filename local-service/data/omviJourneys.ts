import type { DimensionsLevel } from 'app/services/journeys/MyJourney';
import { dayAt } from './dayAt';
import { BRUNOS_OMVI_RESPONSE } from './formSubmissions';

export interface IOmviJourneyRecord {
  id: string;
  userId: string;
  /** Sessions from this moment on count for the journey. */
  startedAt: string;
  endDate: string | null;
  /** Each dimension opens once the one before it is done. */
  opensInOrder: boolean;
  /** The questionnaire response on which the journey is based. */
  formToken?: string;
  dimensions: { id: number; name: string; level: DimensionsLevel; contentId: number; endDate: string | null }[];
}

export const OMVI_SESSIONS = 6;

/** The demo's journeys all have these steps. A questionnaire's result gives them their levels. */
const DIMENSIONS = [
  { name: 'burnout', level: 'superior', contentId: 33 },
  { name: 'additionToWork', level: 'superior', contentId: 20 },
  { name: 'demand', level: 'average', contentId: 21 },
  { name: 'abuse', level: 'average', contentId: 40 },
  { name: 'workEnvironment', level: 'lower', contentId: 22 },
] as const;

export function createOmviJourney(
  id: number,
  userId: string,
  startedAt: string,
  opensInOrder = true,
): IOmviJourneyRecord {
  const dimensions = DIMENSIONS.map((dimension, index) => ({ ...dimension, id: id * 10 + index, endDate: null }));
  return { id: String(id), userId, startedAt, endDate: null, opensInOrder, dimensions };
}

/** Ana has finished two steps; the others have not begun. */
export function seedOmviJourneys(now: Date): IOmviJourneyRecord[] {
  const ana = createOmviJourney(201, 'ana', dayAt(now, -30, 10));
  for (const dimension of ana.dimensions.slice(0, 2)) dimension.endDate = dayAt(now, -8, 21);
  return [
    ana,
    { ...createOmviJourney(202, 'bruno', dayAt(now, -14, 10)), formToken: BRUNOS_OMVI_RESPONSE },
    createOmviJourney(203, 'heitor', dayAt(now, -1, 10)),
  ];
}
