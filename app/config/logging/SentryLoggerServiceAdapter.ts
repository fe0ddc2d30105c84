/*
 * Passes entries, user, tags, flags and extra data on to crashReporter, which the constructor
 * starts. Entries and extra data are redacted on the way, while tags and flags go as they are
 * given. Level and filters hold back entries only: the setters reach the reporter even when the
 * level accepts nothing.
 */
import { Environment } from 'app/config/environment/Environment';
import { environmentName } from 'app/config/environment/environmentName';
import { buildConfig } from 'app/platform/buildConfig';
import { crashReporter } from 'app/platform/crashReporter';
import { isRecord } from 'app/utils/isRecord';
import { AdapterNames } from './AdapterNames';
import { LoggerAdapter, type LoggerFilter, type LogKind, type LogUser } from './LoggerAdapter';
import { redact } from './redact';
import { redactError } from './redactError';
import { redactToText } from './redactToText';

export class SentryLoggerServiceAdapter extends LoggerAdapter {
  readonly adapterName = AdapterNames.Sentry;

  constructor(filters?: readonly LoggerFilter[]) {
    super(filters);
    // Release and dist go along only as a pair. Given a release without a dist, init gets neither
    // key.
    const { release, dist } = buildConfig.release();
    crashReporter.init({
      environment: environmentName(),
      dsn: Environment.SENTRY_DSN,
      tracesSampleRate: Environment.SENTRY_TRACES_SAMPLE_RATE,
      redactText: redactToText,
      ...(release && dist ? { release, dist } : undefined),
    });
  }

  static withFilters(filters?: readonly LoggerFilter[]): SentryLoggerServiceAdapter {
    return new SentryLoggerServiceAdapter(filters);
  }

  report(kind: LogKind, value: unknown, extra?: unknown): void {
    // The reporter's context is a record or undefined, so a bare text x is wrapped as { data: 'x'
    // }.
    const data = redact(extra);
    const context = data === undefined || isRecord(data) ? data : { data };
    if (kind === 'error') crashReporter.exception(redactError(value), context);
    else crashReporter.message(redactToText(value), context);
  }

  /** Takes one key and its value, or a record of several. */
  setData(keyOrRecord: unknown, value?: unknown): this {
    // A single key becomes a record before redaction, because redact also judges by field name:
    // under phone, 98765-4321 is hidden, though its form matches no pattern.
    const fields = redact(typeof keyOrRecord === 'string' ? { [keyOrRecord]: value } : keyOrRecord);
    if (isRecord(fields)) for (const [key, field] of Object.entries(fields)) crashReporter.extra(key, field);
    return this;
  }

  override setFlags(flags: Record<string, boolean>): this {
    crashReporter.context('Feature Flags', flags);
    // The base class keeps the set, into which the next setFlag merges.
    return super.setFlags(flags);
  }

  override setTags(tags: Record<string, string>): this {
    crashReporter.tags(tags);
    return this;
  }

  /**
   * Builds a new user from the id alone, as text, so further fields such as an e-mail stay behind.
   * Null is passed on as null.
   */
  override setUser(user: LogUser | null): this {
    crashReporter.user(user && { id: String(user.userId) });
    return this;
  }
}
