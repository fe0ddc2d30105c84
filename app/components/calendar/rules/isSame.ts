import { dayjs } from 'app/utils/dates';

/** Whether both dates lie in the same day or month. An absent date matches nothing. */
export function isSame(span: 'day' | 'month', date: Date, other: Date | null | undefined): boolean {
  return !!other && dayjs(date).isSame(other, span);
}
