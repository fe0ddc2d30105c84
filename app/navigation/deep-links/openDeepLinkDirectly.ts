import { DeepLinkService } from './DeepLinkService';
import { offerToPhone } from './offerToPhone';

/** Like `DeepLinkService.openDeepLink`, but a failure of the phone's check reaches the caller. */
export async function openDeepLinkDirectly(url: string): Promise<boolean> {
  return (await DeepLinkService.handleAppDeepLink(url)) || offerToPhone(url);
}
