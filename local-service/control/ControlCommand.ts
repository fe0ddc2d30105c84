import type { IFacts } from 'local-service/data/people';

export interface IFaultTarget {
  /** From the service's root, without a query: "/main/profile". A closing "*" stands for any rest. */
  path: string;
  /** Any method when absent. */
  method?: string;
  /** How many answers are affected; one when absent. */
  times?: number | 'always';
}

export type Fault =
  | { kind: 'fail'; status: number; body?: object }
  | { kind: 'delay'; ms: number }
  | { kind: 'hang' }
  | { kind: 'garble' }
  /** Answers as ever, but with `null` where a value is absent, and in these fields at any depth. */
  | { kind: 'writeNull'; fields: string[] };

/** What real servers may do, and this one does only when a test asks for it. */
export interface IHabits {
  /** How a charge ends. Setting this back to "Succeeded" lets all pending charges succeed. */
  chargesEndAs: 'Succeeded' | 'Processing' | 'RequiresCapture';
  /** A cart can be changed after its charge. It then gets a new payment intent, and knows nothing of the old one. */
  changesChargedCarts: boolean;
  /** Each time a session or plan is to be paid it gets a new cart, which knows nothing of a charge already made. */
  opensCartsAnew: boolean;
  /** Each urgent-care service has a queue topic of its own, instead of one for each person. */
  opensTopicForEachService: boolean;
}

export interface IReceivedRequest {
  method: string;
  path: string;
  query: unknown;
  headers: Record<string, string | string[] | undefined>;
  body: unknown;
}

/** The body of `POST /_control`. */
export type ControlCommand =
  | { command: 'reset' }
  | { command: 'addFault'; target: IFaultTarget; fault: Fault }
  | { command: 'clearFaults' }
  | { command: 'setHabits'; habits: Partial<IHabits> }
  | { command: 'setRemoteConfig'; values: Record<string, unknown> }
  | { command: 'moveClock'; minutes: number }
  | { command: 'pushQueueEvent'; email: string; type: string }
  | { command: 'dropBrokerConnections' }
  | { command: 'writeAsProfessional'; email: string; professionalId: number; text: string }
  | { command: 'readRequests'; path?: string; method?: string }
  | { command: 'setFacts'; email: string; facts: Partial<IFacts> };
