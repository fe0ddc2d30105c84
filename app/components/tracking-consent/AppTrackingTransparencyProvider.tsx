import { useActionAlert } from 'app/components/alerts/useActionAlert';
import { AppTrackingTransparencyService as service } from 'app/config/tracking/AppTrackingTransparencyService';
import { I18n } from 'app/config/translations/I18n';
import { useWelcomeIsReady } from 'app/store/welcome/useWelcomeIsReady';
import { type ReactNode, useEffect, useRef, useState } from 'react';
import { AppTrackingTransparencyContext } from './AppTrackingTransparencyContext';
import { PrivacyPolicyLink } from './PrivacyPolicyLink';

/** Explains the system's question about tracking before it is asked, at most once each time the app is started. */
export function AppTrackingTransparencyProvider({ children }: { children: ReactNode }) {
  const [consent, setConsent] = useState(() => service.getStatus());
  const { isWelcomeReady } = useWelcomeIsReady();
  const { show } = useActionAlert();
  const hasExplained = useRef(false);

  useEffect(() => {
    // The system may have answered between the first render and now.
    setConsent(service.getStatus());
    service.addStatusChangeListener(setConsent);
    return () => service.removeStatusChangeListener(setConsent);
  }, []);

  useEffect(() => {
    if (!consent?.canRequest || !isWelcomeReady || hasExplained.current) return;
    hasExplained.current = true;
    show({
      title: I18n.t('TRACKING_TRANSPARENCY_MODAL.TITLE'),
      body: I18n.t('TRACKING_TRANSPARENCY_MODAL.BODY'),
      middleComponent: <PrivacyPolicyLink />,
      primaryButtonText: I18n.t('TRACKING_TRANSPARENCY_MODAL.BUTTON'),
      onPrimaryPress: service.requestPermission,
      closeButtonEnabled: false,
      disableOverlayPress: true,
    });
  }, [consent, isWelcomeReady, show]);

  return (
    <AppTrackingTransparencyContext value={{ ...consent, requestPermission: service.requestPermission }}>
      {children}
    </AppTrackingTransparencyContext>
  );
}
