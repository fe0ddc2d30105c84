import md5 from 'blueimp-md5';
import type { AnalyticsUser } from './AnalyticsUser';

export function withDerivedProperties(user: AnalyticsUser): AnalyticsUser {
  // An empty list counts too: marketing treats somebody whose plans were all cancelled as a member.
  const isMember = Boolean(user.periodicallySubscription);
  return {
    ...user,
    isMember,
    isCustomer: user.isCustomer || Number(user.numberSessions) > 0 || isMember,
    isLoggedIn: Boolean(user.id_user),
    user_hash: typeof user.id_user === 'string' ? md5(user.id_user) : null,
  };
}
