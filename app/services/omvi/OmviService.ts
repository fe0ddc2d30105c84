import { Environment } from 'app/config/environment/Environment';
import { userHeaders } from 'app/services/session/userHeaders';
import { VelmoriApiAdapter } from 'app/services/session/VelmoriApiAdapter';
import type { OmviResult } from './OmviResult';

/** An empty reply gives nothing. */
async function getEvent(id: string) {
  const path = `${Environment.SERVICES_API}/surveys/omvi/calcIndexes/events/${encodeURIComponent(id)}`;
  return VelmoriApiAdapter.get<OmviResult | undefined>({ path, headers: await userHeaders() });
}

export const OmviService = {
  getLastOmviResult: () => getEvent(''),

  /** `id` is the form service's response id. Fails until the index has been computed. */
  getOmviResultByEventId: (id: string) => getEvent(id),
};
