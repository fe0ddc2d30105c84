import type { EventParams } from './ActionTrackerEvent';

/** Who somebody is, and what they typed. What proves a benefit (`validationCode`) may be an e-mail or a CPF too. */
const PERSONAL = /(email|fiscalId|validationCode|keyword|searchTerm)$/i;

export function withoutPersonalParams(params: EventParams = {}): EventParams {
  return Object.fromEntries(Object.entries(params).filter(([name]) => !PERSONAL.test(name)));
}
