import { withLogger } from 'app/config/logging/lateLogger';
import { EnvironmentsNames } from './EnvironmentsNames';
import { type BuildEntries, localEnvironment } from './localEnvironment';

/**
 * The local values fill a development build, and one that is no release and has no environment file. Any other
 * build never gets them: what it lacks stays absent and is reported.
 */
export function resolveBuildEntries(
  given: Record<string, string>,
  serviceAddress: string,
  isRelease: boolean,
): Partial<BuildEntries> {
  const local = localEnvironment(serviceAddress);
  const isLocalBuild = !isRelease && Object.keys(given).length === 0;
  if (isLocalBuild || given.ENV === EnvironmentsNames.Development) return { ...local, ...given };

  const missing = Object.entries(local).flatMap(([name, value]) => (value && !given[name] ? name : []));
  if (missing.length > 0) {
    withLogger((logger) => logger.error(new Error(`The build configuration lacks ${missing.join(', ')}`)));
  }
  return given;
}
