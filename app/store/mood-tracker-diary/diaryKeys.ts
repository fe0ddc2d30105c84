import { dayjs } from 'app/utils/dates';
import type { ConfigType } from 'dayjs';

const inZone = (date: ConfigType, timeZone?: string) => (timeZone ? dayjs(date).tz(timeZone) : dayjs(date));

/** "2030-01", in the named time zone or else in the device's. */
export const keyMonthExtractor = (date: ConfigType, timeZone?: string) => inZone(date, timeZone).format('YYYY-MM');

/** "2030-01-31", in the named time zone or else in the device's. */
export const keyDayExtractor = (date: ConfigType, timeZone?: string) => inZone(date, timeZone).format('YYYY-MM-DD');
