import { requestDeviceInfo } from 'app/config/device/deviceInfo';
import { Environment } from 'app/config/environment/Environment';
import { LoggerService } from 'app/config/logging/LoggerService';
import { HttpServiceAdapter } from 'app/services/sdk/HttpServiceAdapter';
import { InternetConnectionDetectorAdapter } from 'app/services/sdk/InternetConnectionDetectorAdapter';
import { FirebaseAuthorizationHttpRequestInterceptor } from 'app/services/sdk/interceptors/FirebaseAuthorizationHttpRequestInterceptor';
import { MetricsHttpRequestInterceptor } from 'app/services/sdk/interceptors/MetricsHttpRequestInterceptor';
import { ProfileTokenHttpRequestInterceptor } from 'app/services/sdk/interceptors/ProfileTokenHttpRequestInterceptor';
import { StorageCacheAdapter } from 'app/services/sdk/StorageCacheAdapter';
import { VelmoriSDK } from 'app/services/sdk/VelmoriSDK';
import { AnalyticsHttpRequestInterceptor } from './interceptors/AnalyticsHttpRequestInterceptor';
import { ExceptionsHttpRequestInterceptor } from './interceptors/ExceptionsHttpRequestInterceptor';
import { HeadersHttpRequestInterceptor } from './interceptors/HeadersHttpRequestInterceptor';

/** Runs once at start-up, before anything calls a server. */
export function configureVelmoriSdk(): void {
  // The headers of both clients carry the app's version.
  requestDeviceInfo();

  const httpAdapter = new HttpServiceAdapter();
  httpAdapter.setInterceptors(
    new ExceptionsHttpRequestInterceptor(),
    new ProfileTokenHttpRequestInterceptor(),
    new FirebaseAuthorizationHttpRequestInterceptor(),
    new MetricsHttpRequestInterceptor(),
    new AnalyticsHttpRequestInterceptor(),
    new HeadersHttpRequestInterceptor(),
  );

  VelmoriSDK.getInstance()
    .setOptions({
      clientName: Environment.CLIENT_NAME,
      apiUrl: Environment.APP_URL_API,
      serviceUrl: Environment.SERVICES_API,
      microserviceUrl: Environment.MICRO_SERVICE_API,
    })
    .setDebugMode(Environment.isDev())
    .setHttpAdapter(httpAdapter)
    .setCacheAdapter(new StorageCacheAdapter())
    .setLoggerAdapter(LoggerService)
    .setInternetConnectivityAdapter(new InternetConnectionDetectorAdapter());
}
