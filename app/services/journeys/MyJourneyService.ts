import { Environment } from 'app/config/environment/Environment';
import { getRemoteConfigValueAsync } from 'app/config/remote-config/getRemoteConfigValueAsync';
import { RemoteConfigKeys } from 'app/config/remote-config/RemoteConfigKeys';
import { ApiService } from 'app/services/ApiService';
import type { Identifier } from 'app/services/Identifier';
import { LocaleService } from 'app/services/locale/LocaleService';
import { userHeaders } from 'app/services/session/userHeaders';
import { VelmoriApiAdapter } from 'app/services/session/VelmoriApiAdapter';
import { withZones } from 'app/services/withZone';
import type { JourneyDashboardTabs, JourneyOverview, JourneyUserProgress } from './CareJourney';
import type { JourneysListCard } from './JourneyCard';
import type { MyJourney } from './MyJourney';
import { readCards, readOmviJourney, readTabs } from './readJourneyReplies';

/** A part that is missing is dropped from the path. */
type Path = (Identifier | undefined)[];

/** The user has no journey when it is not `found` and there is no `data`. */
export interface OmviJourneyReply {
  found?: boolean;
  data?: MyJourney;
}

const api = new ApiService(Environment.SERVICES_API, 'journeys');

async function request(path: Path, data?: object) {
  return { path: api.getPath(path), data, headers: await userHeaders() };
}

/** The server words the dates of these replies, so it is told the time zone. An empty reply gives nothing. */
async function getInZone<Reply>(...path: Path) {
  const headers = { ...(await userHeaders()), timezone: LocaleService.getTimezone() };
  return VelmoriApiAdapter.get<Reply | undefined>({ path: api.getPath(path), headers });
}

export const MyJourneyService = {
  async getMyJourneyOmvi(): Promise<OmviJourneyReply> {
    const reply = await VelmoriApiAdapter.get<OmviJourneyReply | undefined>(await request(['journey', 'omvi']));
    if (!reply?.data && typeof reply?.found !== 'boolean') throw new Error('The reply tells nothing of a journey');
    return { found: reply.found, data: reply.data ? readOmviJourney(reply.data) : undefined };
  },

  /** `formToken` is the id of the questionnaire's response. */
  async startOmviJourney(formToken: string, template?: string, unlockType?: string) {
    const [remoteTemplate, remoteUnlockType] = await Promise.all([
      getRemoteConfigValueAsync(RemoteConfigKeys.JourneyOmviStartTemplate),
      getRemoteConfigValueAsync(RemoteConfigKeys.JourneyDimensionsUnlockType),
    ]);
    const data = {
      formToken,
      template: template ?? remoteTemplate,
      experiment: { dimensionUnlockType: unlockType ?? remoteUnlockType },
    };
    return VelmoriApiAdapter.post<{ journeyId?: Identifier } | undefined>(await request(['journey', 'omvi'], data));
  },

  async continueWithoutRecalculateOmviJourney(testId: string): Promise<void> {
    await VelmoriApiAdapter.post(await request(['journey', 'omvi', 'no-recalculate'], { testId }));
  },

  async setJourneyAsFinished(journeyId: Identifier): Promise<void> {
    await VelmoriApiAdapter.patchWithNoResponseContent(await request(['journey', journeyId, 'finish'], {}));
  },

  /** The reply may name a dimension that the server has just opened. */
  async setDimensionAsFinished(dimensionId: number) {
    const finish = await request(['dimension', dimensionId, 'finish'], {});
    return VelmoriApiAdapter.patch<{ dimensionUnlocked?: Identifier | null } | undefined>(finish);
  },

  async getJourneysList(): Promise<{ cards: JourneysListCard[] }> {
    const reply = await getInZone<{ cards?: JourneysListCard[] }>('v1', 'journey');
    if (!reply) throw new Error('The list of journeys came without a body');
    return { cards: readCards(reply.cards) };
  },

  /** Fails with a 404 when no journey is being built. */
  async getJourneyProgress(): Promise<JourneyUserProgress> {
    const progress = await getInZone<JourneyUserProgress>('screenings', 'journey', 'user', 'progress');
    if (!progress) throw new Error('The reply tells nothing of a journey');
    const { screeningSession } = progress;
    return screeningSession ? { ...progress, screeningSession: withZones(screeningSession, 'day') } : progress;
  },

  getJourneyTabs: (journeyId?: Identifier) =>
    getInZone<JourneyDashboardTabs>('screenings', journeyId, 'dashboard', 'tabs').then(readTabs),

  /** The tab is the first of the reply's `tabs`. */
  getJourneyTabContent: (journeyId?: Identifier, tabKey?: string) =>
    getInZone<JourneyDashboardTabs>('screenings', journeyId, 'dashboard', 'tabs', tabKey).then(readTabs),

  getJourneyDashboard: (journeyId?: Identifier) => getInZone<unknown>('screenings', journeyId, 'dashboard'),

  getJourneyOverview: (journeyId?: Identifier) => getInZone<JourneyOverview>('screenings', journeyId, 'overview'),
};
