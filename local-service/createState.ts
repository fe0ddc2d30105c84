import type { ContextFlowMessage } from 'app/services/context-flow/ContextFlowMessage';
import type { NotificationPreferences } from 'app/services/notifications/NotificationPreferences';
import type { SessionRatingInput } from 'app/services/ratings/SessionRating';
import type { ReceptionResponses } from 'app/services/reception/normalizeResponses';
import { Emitter } from 'app/utils/Emitter';
import { Broker } from './broker/Broker';
import type { IHabits, IReceivedRequest } from './control/ControlCommand';
import type { IPendingFault } from './control/watchRequests';
import { seedActivities } from './data/activities';
import { seedAppointments } from './data/appointments';
import { seedCards } from './data/cards';
import type { ICartRecord } from './data/carts';
import { seedConversations } from './data/conversations';
import { seedFeed } from './data/feed';
import { seedFormSubmissions } from './data/formSubmissions';
import { seedLibraryUse } from './data/libraryUse';
import { seedMoodRecords } from './data/moodRecords';
import { seedOmviJourneys } from './data/omviJourneys';
import { seedAccounts } from './data/people';
import type { IOwnRating } from './data/professionalRatings';
import { seedRecurringSchedules } from './data/recurringSchedules';
import { seedRelationships } from './data/relationships';
import { seedRemoteConfig } from './data/remoteConfig';
import { seedScreenings } from './data/screenings';
import { seedSubscriptions } from './data/subscriptions';
import type { IRecovery } from './rules/advanceRecovery';

/** Somebody's place in the urgent-care queue, until their call is over. */
export interface IUrgentCall {
  /** Ends the address of the call's page. Anybody who knows that address can open the page. */
  id: string;
  userId: string;
  stage: 'waiting' | 'talking';
}

/** Everything that requests can change, as it stands at the start and after a reset. */
export function createState(now: Date) {
  return {
    lastId: 10_000,
    clockOffsetMs: 0,
    faults: [] as IPendingFault[],
    requests: [] as IReceivedRequest[],
    habits: {
      chargesEndAs: 'Succeeded',
      changesChargedCarts: false,
      opensCartsAnew: false,
      opensTopicForEachService: false,
    } as IHabits,
    broker: new Broker(),
    remoteConfig: seedRemoteConfig(),

    accounts: seedAccounts(now),
    subscriptions: seedSubscriptions(now),
    appointments: seedAppointments(now),
    activities: seedActivities(),
    carts: [] as ICartRecord[],
    cards: seedCards(now),
    recurringSchedules: seedRecurringSchedules(now),
    professionalRatings: [] as IOwnRating[],
    relationships: seedRelationships(now),
    screenings: seedScreenings(now),
    omviJourneys: seedOmviJourneys(now),
    ratingBySession: new Map<number, SessionRatingInput>(),
    /** By "<user id>/<journey id>". */
    journeyRatings: new Map<string, { answers: object; isRegistered: boolean }>(),
    insightsBySession: new Map<number, { rating: number; reasons: unknown[] }>(),
    receptionBySession: new Map<number, ReceptionResponses>(),
    feed: seedFeed(now),
    moodRecords: seedMoodRecords(now),
    libraryUseByProfile: seedLibraryUse(),
    botLogByProfile: new Map<number, ContextFlowMessage[]>(),
    preferencesByUser: new Map<string, NotificationPreferences>(),
    /** By "<user id> <professional id>". */
    sharedKindsByPair: new Map<string, number[]>(),
    invitedDependents: new Set<string>(),
    recoveryByUser: new Map<string, IRecovery>(),
    lastIncidentByUser: new Map<string, Date>(),
    urgentCalls: [] as IUrgentCall[],
    queueTopicByUser: new Map<string, string>(),
    formSubmissions: seedFormSubmissions(now),
    conversations: seedConversations(now),
    /** Raised under the id of each participant of a conversation that has changed. */
    chatChanges: new Emitter<Record<string, undefined>>(),
  };
}
