import { getCalendars, getLocales } from 'expo-localization';
import type { DeviceLocale } from './locale';

export const locale: DeviceLocale = {
  timeZone: () => getCalendars()[0]?.timeZone ?? Intl.DateTimeFormat().resolvedOptions().timeZone,
  country: () => getLocales()[0]?.regionCode ?? undefined,
};
