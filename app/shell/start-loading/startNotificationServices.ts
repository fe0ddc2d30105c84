import { loadLateModule, whenLatePartArrives } from 'app/platform/latePart';

/** The first screen needs none of these services. Until they run, `notificationInbox` keeps what the phone reports. */
export async function startNotificationServices(): Promise<void> {
  await whenLatePartArrives();
  const { notificationServices } = await loadLateModule('notificationServices');
  await notificationServices.start();
}
