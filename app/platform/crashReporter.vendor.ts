import * as Sentry from '@sentry/react-native';
import type { ComponentType } from 'react';
import type { CrashReporter } from './crashReporter';

/**
 * On iPhones the SDK's native part notes each request a second time, with its whole address, and asks nobody before it
 * sends that. The SDK's types lack this option.
 */
const withoutNativeRequests = { enableNetworkBreadcrumbs: false };

export const crashReporter: CrashReporter = {
  init({ redactText, ...options }) {
    function redactData(data: Record<string, unknown> = {}) {
      // What was written to the console, piece by piece. The message has it too.
      delete data.arguments;
      for (const [name, value] of Object.entries(data)) if (typeof value === 'string') data[name] = redactText(value);
    }

    Sentry.init({
      ...options,
      ...withoutNativeRequests,
      beforeSend(event) {
        for (const exception of event.exception?.values ?? []) exception.value &&= redactText(exception.value);
        // All fields of a thrown value that is no error, such as a server's reply.
        delete event.extra?.__serialized__;
        return event;
      },
      beforeSendTransaction(event) {
        for (const span of event.spans ?? []) redactData(span.data);
        return event;
      },
      beforeBreadcrumb(breadcrumb) {
        breadcrumb.message &&= redactText(breadcrumb.message);
        redactData(breadcrumb.data);
        return breadcrumb;
      },
    });
  },
  exception: (error, extra) => Sentry.captureException(error, { extra: { ...extra } }),
  message: (message, extra) => Sentry.captureMessage(message, { extra: { ...extra } }),
  extra: (key, value) => Sentry.setExtra(key, value),
  context: (name, value) => Sentry.setContext(name, { ...value }),
  tags: (tags) => Sentry.setTags(tags),
  user: (user) => Sentry.setUser(user),
  // Sentry passes any props on, but its type admits no interfaces.
  wrapRoot: (Root) => Sentry.wrap(Root as ComponentType) as typeof Root,
};
