import { withLogger } from 'app/config/logging/lateLogger';
import { EnvironmentsNames } from './EnvironmentsNames';
import { type BuildEntries, localEnvironment } from './localEnvironment';

/**
 * The local values fill a development build, or one that has no environment file at all. Any other build never
 * gets them: what it lacks stays absent and is reported.
 */
export function resolveBuildEntries(given: Record<string, string>, serviceAddress: string): Partial<BuildEntries> {
  const local = localEnvironment(serviceAddress);
  if (Object.keys(given).length === 0 || given.ENV === EnvironmentsNames.Development) return { ...local, ...given };

  const missing = Object.entries(local).flatMap(([name, value]) => (value && !given[name] ? name : []));
  if (missing.length > 0) {
    withLogger((logger) => logger.error(new Error(`The build configuration lacks ${missing.join(', ')}`)));
  }
  return given;
}
