import { network } from 'app/platform/network';
import type { ConnectivityAdapter } from './sdkAdapters';

export class InternetConnectionDetectorAdapter implements ConnectivityAdapter {
  /** While it is not known whether the internet can be reached, any network counts. */
  async isConnected(): Promise<boolean> {
    const { reachable, type } = await network.fetch();
    return reachable ?? type !== 'none';
  }
}
