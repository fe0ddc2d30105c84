import { Environment } from 'app/config/environment/Environment';
import { I18n } from 'app/config/translations/I18n';
import { os } from 'app/platform/os';
import type { AccountProfile } from 'app/services/account/AccountProfile';

/** The invitation for the phone's share sheet. Nothing without a referral code, since the link would credit nobody. */
export function generateInviteFriends(profile?: AccountProfile): { title: string; message: string } | undefined {
  if (!profile?.referrals?.referralCode) return undefined;

  const { displayName } = profile;
  const code = encodeURIComponent(profile.referrals.referralCode);
  const query = `utm_source=user&utm_medium=${os.name}&utm_campaign=invite&utm_content=${encodeURIComponent(profile.id)}`;
  const url = `${Environment.APP_URL_WEB}/auth/signup/user/${code}?${query}`;
  return {
    title: I18n.t('INVITE_FRIENDS.TITLE', { displayName }),
    message: I18n.t('INVITE_FRIENDS.MESSAGE', { displayName, url }),
  };
}
