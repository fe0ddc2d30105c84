import { LoggerService } from 'app/config/logging/LoggerService';
import { loadLateModule } from 'app/platform/latePart';
import { urlOpener } from 'app/platform/urlOpener';
import { DEEPLINK_PROTOCOL } from './protocols';

function isAppDeepLink(url: string): boolean {
  return url.startsWith(DEEPLINK_PROTOCOL);
}

async function handleAppDeepLink(url: string): Promise<boolean> {
  const { DeeplinkHandler } = await loadLateModule('deeplinkHandler');
  return DeeplinkHandler.onDirectOpenDeepLink(url);
}

async function canOpenURL(url: string): Promise<boolean> {
  return isAppDeepLink(url) || urlOpener.canOpen(url);
}

async function openURL(url: string) {
  return isAppDeepLink(url) ? handleAppDeepLink(url) : urlOpener.open(url);
}

/** Never fails: answers whether the link was taken. */
async function openDeepLink(url: string): Promise<boolean> {
  try {
    if (!(await canOpenURL(url))) return false;
    await openURL(url);
    return true;
  } catch (error) {
    LoggerService.error(error, { scope: 'DeepLinkService.openDeepLink' });
    return false;
  }
}

/** Opens a link of any kind: app links go straight to the link handler, every other address to the phone. */
export const DeepLinkService = {
  APP_PROTOCOL: DEEPLINK_PROTOCOL,
  isAppDeepLink,
  handleAppDeepLink,
  canOpenURL,
  openURL,
  openDeepLink,
};
