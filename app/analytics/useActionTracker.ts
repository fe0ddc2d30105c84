import { LoggerService } from 'app/config/logging/LoggerService';
import { useEffect } from 'react';
import type { ActionTrackerEvent, EventParams } from './ActionTrackerEvent';
import { buildEventName } from './buildEventName';
import { buildEventParams } from './buildEventParams';
import { isBlackListed } from './isBlackListed';
import { isWellFormedEventName } from './isWellFormedEventName';
import { useEventPublisher } from './useEventPublisher';

/** `publish` doesn't check the event's name: a caller that must respect the naming rules asks `isValid` first. */
export function useActionTracker({ scope, subscope, item, interaction }: Omit<ActionTrackerEvent, 'payload'>) {
  const { publish } = useEventPublisher();
  const name = buildEventName({ scope, subscope, item });
  const isBlocked = isBlackListed(name);

  useEffect(() => {
    if (isBlocked) LoggerService.debug(`Event ${name} blacklisted`);
  }, [isBlocked, name]);

  return {
    isValid: !isBlocked && isWellFormedEventName(name),
    publish: (payload?: EventParams) => publish(name, buildEventParams({ payload, interaction })),
  };
}
