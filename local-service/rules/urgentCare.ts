import type { Service } from 'local-service/Service';

/** Somebody's place in the urgent-care queue, until their call is over. */
export interface IUrgentCall {
  /** Names the call's page, and is all that it asks for. */
  id: string;
  userId: string;
  stage: 'waiting' | 'talking';
}

const ENDINGS = ['call-completed', 'call-canceled', 'patient-removed-from-queue', 'service-done'];

export const topicOf = (userId: string) => `urgent-care.${userId}`;
export const queueOf = (userId: string) => `/topic/${topicOf(userId)}`;

/** Tells the app of an event of somebody's call, and moves the call on. */
export function announce({ state }: Service, userId: string, type: string): void {
  const call = state.urgentCalls.find((candidate) => candidate.userId === userId);
  if (call && type === 'professional-entered-call') call.stage = 'talking';
  if (ENDINGS.includes(type)) state.urgentCalls = state.urgentCalls.filter((other) => other !== call);
  state.broker.publish({ destination: queueOf(userId), body: { type } });
}
