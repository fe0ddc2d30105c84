export type VersionState = 'supported' | 'deprecated' | 'discontinued';

export interface VersionRequirementResult {
  state: VersionState;
  currentVersion: string;
  /** As it is written in the requirement. */
  minimalOsSupportedVersion: string | number;
  /** Whether the phone can install a version that is still allowed. */
  osSupportUpdate: boolean;
}
