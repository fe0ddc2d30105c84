import type { HttpService } from './HttpService';
import type { HttpServiceAdapter } from './HttpServiceAdapter';
import { ResponseCache } from './ResponseCache';
import type { CacheAdapter, ConnectivityAdapter, LoggerAdapter } from './sdkAdapters';

/** Addresses have no "/" at their end. */
export interface SdkOptions {
  clientName: string;
  apiUrl: string;
  serviceUrl: string;
  microserviceUrl: string;
}

interface Settings {
  options: SdkOptions;
  debugMode: boolean;
  http: HttpServiceAdapter;
  cache: CacheAdapter;
  logger: LoggerAdapter;
  connectivity: ConnectivityAdapter;
}

/** The client of the newer services. `configureVelmoriSdk` sets it up once, before the first request. */
export class VelmoriSDK {
  private static readonly instance = new VelmoriSDK();
  private readonly settings: Partial<Settings> = {};

  private constructor() {}

  static getInstance(): VelmoriSDK {
    return VelmoriSDK.instance;
  }

  static get options(): SdkOptions {
    return VelmoriSDK.instance.required('options');
  }

  static get debugMode(): boolean {
    return VelmoriSDK.instance.settings.debugMode ?? false;
  }

  static getHttpService(): HttpService {
    return VelmoriSDK.instance.required('http').createService(VelmoriSDK.instance.responseCache());
  }

  /** A storage that fails is logged and no more, so that it cannot stop a sign-out. */
  static clearCache(): Promise<void> {
    return VelmoriSDK.instance.responseCache().clear();
  }

  setOptions(options: SdkOptions): this {
    return this.set({ options });
  }

  setDebugMode(debugMode: boolean): this {
    return this.set({ debugMode });
  }

  setHttpAdapter(http: HttpServiceAdapter): this {
    return this.set({ http });
  }

  setCacheAdapter(cache: CacheAdapter): this {
    return this.set({ cache });
  }

  setLoggerAdapter(logger: LoggerAdapter): this {
    return this.set({ logger });
  }

  setInternetConnectivityAdapter(connectivity: ConnectivityAdapter): this {
    return this.set({ connectivity });
  }

  private set(settings: Partial<Settings>): this {
    Object.assign(this.settings, settings);
    return this;
  }

  private required<Name extends keyof Settings>(name: Name): Settings[Name] {
    const setting: Settings[Name] | undefined = this.settings[name];
    if (setting === undefined) throw new Error(`VelmoriSDK is used before it was given its ${name}`);
    return setting;
  }

  private responseCache(): ResponseCache {
    return new ResponseCache(this.required('cache'), this.required('connectivity'), this.required('logger'));
  }
}
