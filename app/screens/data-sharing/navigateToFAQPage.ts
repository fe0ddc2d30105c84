import { getRemoteConfigValue } from 'app/config/remote-config/getRemoteConfigValue';
import { RemoteConfigKeys } from 'app/config/remote-config/RemoteConfigKeys';
import { I18n } from 'app/config/translations/I18n';
import { NavigationService } from 'app/navigation/NavigationService';
import { EMBEDDED_PAGE } from 'app/navigation/routes/embedded-page';

export function navigateToFAQPage(): void {
  NavigationService.navigate(EMBEDDED_PAGE, {
    url: getRemoteConfigValue(RemoteConfigKeys.DataSharingFAQUrl),
    title: I18n.t('DATA_SHARING.FAQ.WEBVIEW_NAV_BAR'),
  });
}
