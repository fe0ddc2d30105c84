import { EventEmitterInstance } from 'app/navigation/events/EventEmitterInstance';
import { NavigationEvents } from 'app/navigation/events/NavigationEvents';
import { lateOverlay } from 'app/navigation/lateOverlay';
import { useEffect, useState } from 'react';

const PublicHelpLines = lateOverlay((modules) => modules.publicHelpLines().PublicHelpLines);

/** A link to urgent care waits until the person has signed in. Meanwhile this shows the help lines. */
export function HelpWhileWaiting() {
  const [hasLink, setHasLink] = useState(false);
  useEffect(() => EventEmitterInstance.on(NavigationEvents.UrgentCareLink, () => setHasLink(true)), []);
  return hasLink && <PublicHelpLines />;
}
