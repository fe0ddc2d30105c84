import { Environment } from './Environment';

/** "development", "staging" or "production"; empty for a build that names no environment. */
export function environmentName(): string {
  return (Environment.ENV ?? '').toLowerCase();
}
