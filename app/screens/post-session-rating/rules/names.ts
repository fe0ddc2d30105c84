import { firstWordOf } from 'app/utils/firstWordOf';

/** A first word as short as "Dra." or "Ana" takes the second along. */
export function shortProfessionalName(name?: string | null): string {
  const [first = '', second] = (name ?? '').split(' ');
  return first.length <= 4 && second ? `${first} ${second}` : first;
}

export function getFirstName(fullName: string): string {
  const first = firstWordOf(fullName);
  return first.charAt(0).toUpperCase() + first.slice(1).toLowerCase();
}
