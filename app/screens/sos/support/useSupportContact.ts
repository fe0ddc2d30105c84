import { LoggerService } from 'app/config/logging/LoggerService';
import { RemoteConfigKeys } from 'app/config/remote-config/RemoteConfigKeys';
import { useRemoteConfig } from 'app/config/remote-config/useRemoteConfig';
import { I18n } from 'app/config/translations/I18n';
import type { ParamsOf } from 'app/navigation/RouteParams';
import type { SOSRoutes } from 'app/navigation/routes/sos';
import { urlOpener } from 'app/platform/urlOpener';
import { whatsAppLink } from 'app/services/whatsAppLink';
import { sessionSelectorUserId } from 'app/store/account/accountSelectors';
import { useAppSelector } from 'app/store/hooks/useAppSelector';
import { toasts } from 'mobile-ui/corvel/toast/toasts';

/** The support team's WhatsApp: the given number and message, else those of the remote configuration. */
export function useSupportContact({ journeyId, phone, message }: ParamsOf<typeof SOSRoutes.Support>) {
  const userId = useAppSelector(sessionSelectorUserId);
  const { value, loading } = useRemoteConfig(RemoteConfigKeys.CoordinatedCareWhatsappSupport, null, false);
  const phoneNumber = phone || value.supportPhone;

  function openWhatsApp(): void {
    urlOpener.open(whatsAppLink(phoneNumber, message || value.defaultMessage)).catch((error) => {
      LoggerService.error(error, { scope: 'useSupportContact' });
      toasts.present({ status: 'danger', title: I18n.t('SOS.SUPPORT.OPEN_FAILED'), belongsTo: 'person' });
    });
  }

  return { isLoading: loading, trackerPayload: { journeyId, userId, phoneNumber }, openWhatsApp };
}
