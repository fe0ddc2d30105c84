import { HttpRequestCancelError } from 'app/config/http-errors/sdk/HttpRequestCancelError';
import { HttpRequestConnectionError } from 'app/config/http-errors/sdk/HttpRequestConnectionError';
import { HttpRequestError } from 'app/config/http-errors/sdk/HttpRequestError';
import type { LoggerFilter } from './LoggerAdapter';

/** Decides which failures of the service SDK are worth a report. Those of the legacy client always are. */
export class HttpExceptionLoggerServiceFilter implements LoggerFilter {
  shouldSendErrorStatus4XX = true;
  shouldSendErrorStatus5XX = true;

  setShouldSendErrorStatus4XX(value: boolean): this {
    this.shouldSendErrorStatus4XX = value;
    return this;
  }

  setShouldSendErrorStatus5XX(value: boolean): this {
    this.shouldSendErrorStatus5XX = value;
    return this;
  }

  shouldSendError(error: unknown): boolean {
    if (error instanceof HttpRequestCancelError || error instanceof HttpRequestConnectionError) return false;
    if (!(error instanceof HttpRequestError) || error.status === undefined) return true;
    if (error.status < 400) return false;
    if (error.status < 500) return this.shouldSendErrorStatus4XX;
    if (error.status < 600) return this.shouldSendErrorStatus5XX;
    return true;
  }

  shouldSendWarning(): boolean {
    return true;
  }

  shouldSendInfo(): boolean {
    return true;
  }
}
