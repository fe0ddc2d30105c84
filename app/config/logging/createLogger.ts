/*
 * Builds a logger whose Sentry and Crashlytics adapters share one filter. Remote settings are
 * applied to that filter and to the adapters' levels at once, and again after each successful
 * fetch, so the logger itself is never rebuilt.
 */
import { getRemoteConfigValue } from 'app/config/remote-config/getRemoteConfigValue';
import { RemoteConfigKeys } from 'app/config/remote-config/RemoteConfigKeys';
import { RemoteConfigSnapshot } from 'app/config/remote-config/RemoteConfigSnapshot';
import { ConsoleLoggerServiceAdapter } from './ConsoleLoggerServiceAdapter';
import { CrashlyticsLoggerServiceAdapter } from './CrashlyticsLoggerServiceAdapter';
import { HttpExceptionLoggerServiceFilter } from './HttpExceptionLoggerServiceFilter';
import { Logger } from './Logger';
import { LogLevels } from './LogLevels';
import { provideLogger } from './lateLogger';
import { SentryLoggerServiceAdapter } from './SentryLoggerServiceAdapter';

export function createLogger(): Logger {
  const logger = new Logger();
  const filter = new HttpExceptionLoggerServiceFilter();

  function applyRemoteSettings() {
    filter
      .setShouldSendErrorStatus5XX(getRemoteConfigValue(RemoteConfigKeys.ErrorReportFilterShouldLogStatus5XX))
      .setShouldSendErrorStatus4XX(getRemoteConfigValue(RemoteConfigKeys.ErrorReportFilterShouldLogStatus4XX));
    logger.setRemoteAdaptersLogLevel(getRemoteConfigValue(RemoteConfigKeys.ConfigLogLevelsLoggerAdapter));
  }

  // At None no entry passes the level check, so Sentry gets entries only after remote settings
  // raise its level. User, tags and flags reach it regardless.
  logger.addAdapter(SentryLoggerServiceAdapter.withFilters([filter]).setLogLevel(LogLevels.None));
  logger.addAdapter(
    new CrashlyticsLoggerServiceAdapter([filter]).setLogLevel(LogLevels.Error | LogLevels.Info | LogLevels.Warning),
  );
  if (process.env.NODE_ENV === 'development') logger.addAdapter(new ConsoleLoggerServiceAdapter());

  applyRemoteSettings();
  RemoteConfigSnapshot.getInstance().on('onFetchSuccess', applyRemoteSettings);
  // Comes last because it runs the waiting entries immediately, and they need the adapters and
  // settings in place.
  provideLogger(logger);
  return logger;
}
