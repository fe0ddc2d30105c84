import { buildConfig } from 'app/platform/buildConfig';
import { device } from 'app/platform/device';
import { os } from 'app/platform/os';
import { serviceAddress } from 'app/platform/serviceAddress';
import { createEnvironment } from './createEnvironment';
import { getConfig } from './getConfig';
import { resolveBuildEntries } from './resolveBuildEntries';

const { release, deploymentKey } = buildConfig.release();

/** The configuration of this build. `localEnvironment` lists its entries. */
export const Environment = createEnvironment({
  build: resolveBuildEntries(buildConfig.entries(), serviceAddress, Boolean(release)),
  bridge: getConfig(),
  isIos: os.name === 'ios',
  appVersion: device.packageVersion,
  deploymentKey,
});
