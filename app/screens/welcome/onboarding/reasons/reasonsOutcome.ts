import type { PostWelcomeDestination } from 'app/screens/welcome/generateRoutesPostWelcome';
import { WelcomeRoutePostNavigation } from 'app/screens/welcome/onboarding/flows/WelcomeRoutePostNavigation';
import { ANOTHER_OPTION, NOT_SURE } from './REASONS_OPTIONS';

interface IReasonsOutcome {
  /** For analytics. */
  reasons: string[];
  destination?: PostWelcomeDestination;
}

const REPORTED_TOPICS = 3;

/** Where the chosen chips lead. The search reads each of its parameters as a JSON text. */
export function reasonsOutcome(chosen: string[]): IReasonsOutcome {
  const topics = chosen.filter((id) => id !== ANOTHER_OPTION && id !== NOT_SURE);
  if (topics.length > 0) {
    const params = { typeComplaints: JSON.stringify(topics) };
    const destination = { route: WelcomeRoutePostNavigation.SearchProfessional, params: { params } };
    return { reasons: topics.slice(0, REPORTED_TOPICS), destination };
  }
  if (chosen.includes(ANOTHER_OPTION)) {
    const params = { withOpenedFilter: JSON.stringify('typeComplaints') };
    const destination = { route: WelcomeRoutePostNavigation.SearchProfessionalWithFilter, params: { params } };
    return { reasons: [ANOTHER_OPTION], destination };
  }
  return { reasons: chosen };
}
