import type { SurveyConfig } from 'app/config/tables/SurveyConfig';
import { originOf } from 'app/services/http/originOf';

/** A link can bring any address, and the user's ids are added to it: only the form service's own sites pass. */
export function trustedFormAddress(address: unknown, surveys: Record<string, Pick<SurveyConfig, 'url'>>) {
  if (typeof address !== 'string') return undefined;
  const origin = originOf(address);
  return origin && Object.values(surveys).some(({ url }) => originOf(url ?? '') === origin) ? address : undefined;
}
