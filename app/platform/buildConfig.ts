export interface ReleaseInfo {
  release?: string;
  dist?: string;
  deploymentKey?: string;
}

export interface BuildConfig {
  entries(): Record<string, string>;
  release(): ReleaseInfo;
}

/** A local build is given no settings and is no release: the checked-in local environment holds. */
export const buildConfig: BuildConfig = {
  entries: () => ({}),
  release: () => ({}),
};
