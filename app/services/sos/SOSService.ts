import type { BrokerConnection } from './StompService';

export interface SOSProviderConfig {
  /** "SARVANE" has a queue and a call page, "DOVRIN" works by phone. */
  provider: string;
  /** The user has a service of the queue in progress. */
  alreadyInCall?: boolean;
}

export interface BrokerCredentials extends BrokerConnection {
  /** Carries the events of this one service. */
  topic: string;
}

export interface SOSQueueRegistration {
  /** The provider's call page. Anybody who has this address can enter the call. */
  embeddedLink: string;
  credentials: BrokerCredentials;
}

/** The injection token of the client of the urgent-care back end. */
export abstract class SOSService {
  abstract getProvider(): Promise<SOSProviderConfig>;
  abstract addToQueue(): Promise<SOSQueueRegistration>;
}
