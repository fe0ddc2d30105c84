import type { ComponentType } from 'react';
import { record } from './recorder';

export interface CrashReporterOptions {
  environment?: string;
  dsn?: string;
  tracesSampleRate?: number;
  release?: string;
  dist?: string;
  /** For what the client collects by itself: the messages of uncaught errors and the addresses of requests. */
  redactText(text: string): string;
}

export interface CrashReporter {
  init(options: CrashReporterOptions): void;
  exception(error: Error, extra?: object): void;
  message(message: string, extra?: object): void;
  extra(key: string, value: unknown): void;
  context(name: string, value: object): void;
  tags(tags: Record<string, string>): void;
  user(user: { id: string } | null): void;
  wrapRoot<Props extends object>(Root: ComponentType<Props>): ComponentType<Props>;
}

/** The local version sends nothing: it records. */
export const crashReporter: CrashReporter = {
  init: ({ redactText: _unused, ...options }) => record('crashReporter', 'init', options),
  exception: (error, extra) => record('crashReporter', 'exception', error, extra),
  message: (message, extra) => record('crashReporter', 'message', message, extra),
  extra: (key, value) => record('crashReporter', 'extra', { [key]: value }),
  context: (name, value) => record('crashReporter', 'context', name, value),
  tags: (tags) => record('crashReporter', 'tags', tags),
  user: (user) => record('crashReporter', 'user', user),
  wrapRoot: (Root) => Root,
};
