import * as Sentry from '@sentry/react-native';
import type { ComponentType } from 'react';
import type { CrashReporter } from './crashReporter';

export const crashReporter: CrashReporter = {
  init: ({ redactText, ...options }) =>
    Sentry.init({
      ...options,
      beforeSend(event) {
        for (const exception of event.exception?.values ?? []) exception.value &&= redactText(exception.value);
        return event;
      },
      beforeBreadcrumb(breadcrumb) {
        breadcrumb.message &&= redactText(breadcrumb.message);
        if (breadcrumb.data?.url) breadcrumb.data.url = redactText(breadcrumb.data.url);
        return breadcrumb;
      },
    }),
  exception: (error, extra) => Sentry.captureException(error, { extra: { ...extra } }),
  message: (message, extra) => Sentry.captureMessage(message, { extra: { ...extra } }),
  extra: (key, value) => Sentry.setExtra(key, value),
  context: (name, value) => Sentry.setContext(name, { ...value }),
  tags: (tags) => Sentry.setTags(tags),
  user: (user) => Sentry.setUser(user),
  // Sentry passes any props on, but its type admits no interfaces.
  wrapRoot: (Root) => Sentry.wrap(Root as ComponentType) as typeof Root,
};
