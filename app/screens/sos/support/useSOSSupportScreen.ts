import type { SOSRoutes } from 'app/navigation/routes/sos';
import { useRouteParams } from 'app/navigation/useRouteParams';
import { useEffect, useEffectEvent } from 'react';
import { SOSSupportATs } from './SOSSupportATs';
import { useSupportContact } from './useSupportContact';

/** Only support within a journey is tracked. */
export function useSOSSupportScreen() {
  const params = useRouteParams<typeof SOSRoutes.Support>();
  const { isLoading, trackerPayload, openWhatsApp } = useSupportContact(params);

  const trackSeen = useEffectEvent(() => params.journeyId && SOSSupportATs.seen(trackerPayload));
  useEffect(() => {
    trackSeen();
  }, []);

  function handlePressWhatsAppButton() {
    if (params.journeyId) SOSSupportATs.clicked(trackerPayload);
    openWhatsApp();
  }

  return { isLoading, handlePressWhatsAppButton };
}
