import { UsersAnalytics } from 'app/analytics/user/UsersAnalytics';
import { device } from 'app/platform/device';

export async function startNotificationServices(): Promise<void> {
  await UsersAnalytics.setProperties({ version: device.packageVersion });
}
