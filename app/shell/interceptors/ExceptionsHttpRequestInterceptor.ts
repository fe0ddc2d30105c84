import { HttpRequestCancelError } from 'app/config/http-errors/sdk/HttpRequestCancelError';
import { HttpRequestConnectionError } from 'app/config/http-errors/sdk/HttpRequestConnectionError';
import { LoggerService } from 'app/config/logging/LoggerService';
import type { HttpRequestInterceptor } from 'app/services/sdk/HttpRequestInterceptor';
import type { HttpService } from 'app/services/sdk/HttpService';
import { VelmoriSDK } from 'app/services/sdk/VelmoriSDK';

/** Logs failures, and passes each on as it came. */
export class ExceptionsHttpRequestInterceptor implements HttpRequestInterceptor {
  requestError(_http: HttpService, error: unknown): unknown {
    LoggerService.error(error);
    return error;
  }

  responseError(_http: HttpService, error: unknown): unknown {
    if (!this.shouldIgnoreError(error)) LoggerService.error(error);
    else if (VelmoriSDK.debugMode) LoggerService.debug(error);
    return error;
  }

  shouldIgnoreError(error: unknown): boolean {
    return error instanceof HttpRequestCancelError || error instanceof HttpRequestConnectionError;
  }
}
