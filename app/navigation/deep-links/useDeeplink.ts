import { LoggerService } from 'app/config/logging/LoggerService';
import { EventEmitterInstance } from 'app/navigation/events/EventEmitterInstance';
import { NavigationEvents } from 'app/navigation/events/NavigationEvents';
import { incomingLinks, type LinkOpen } from 'app/platform/incomingLinks';
import { loadLateModule, loadLatePart, whenLatePartArrives } from 'app/platform/latePart';
import { useAppSelector } from 'app/store/hooks/useAppSelector';
import { welcomeReadySelector } from 'app/store/welcome/welcomeSelectors';
import { useEffect } from 'react';
import { Deeplinks } from './Deeplinks';

const URGENT_CARE = new RegExp(`(^|/)${Deeplinks.SOS}\\b`);

/** Hands the links that reach the phone to the link handler, while the welcome flow is ready. Mounted once. */
export function useDeeplink(): void {
  const isWelcomeReady = useAppSelector(welcomeReadySelector);

  useEffect(() => {
    if (!isWelcomeReady) return;
    return incomingLinks.subscribe({
      onOpenStart: (start) => awaitHandler().then((handler) => handler.onOpenStart(start)),
      onOpenComplete(open) {
        if (leadsToUrgentCare(open)) EventEmitterInstance.emit(NavigationEvents.UrgentCareLink, undefined);
        awaitHandler().then((handler) => handler.onDeepLink(open));
      },
    });
  }, [isWelcomeReady]);
}

/** The attribution service brings the path under a key of its own. */
function leadsToUrgentCare({ uri, params }: LinkOpen): boolean {
  return [uri, ...Object.values(params ?? {})].some((text) => typeof text === 'string' && URGENT_CARE.test(text));
}

/** Fetches the late part at once. When that fails, the link waits until a later try has brought it. */
async function awaitHandler() {
  loadLatePart().catch((error) => LoggerService.error(error, { scope: 'useDeeplink' }));
  await whenLatePartArrives();
  return (await loadLateModule('deeplinkHandler')).DeeplinkHandler;
}
