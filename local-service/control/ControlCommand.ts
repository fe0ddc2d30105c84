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
  | { kind: 'garble' };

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
  | { command: 'setRemoteConfig'; values: Record<string, unknown> }
  | { command: 'moveClock'; minutes: number }
  | { command: 'pushQueueEvent'; email: string; type: string }
  | { command: 'dropBrokerConnections' }
  | { command: 'writeAsProfessional'; email: string; professionalId: number; text: string }
  | { command: 'readRequests'; path?: string; method?: string }
  | { command: 'setFacts'; email: string; facts: Partial<IFacts> };
