import type { HttpService } from './HttpService';
import { type SdkOptions, VelmoriSDK } from './VelmoriSDK';

/** Both members are looked up at each use, so a service may be made before the SDK is configured. */
export abstract class VelmoriBaseService {
  protected getOptions(): SdkOptions {
    return VelmoriSDK.options;
  }

  protected get httpService(): HttpService {
    return VelmoriSDK.getHttpService();
  }
}
