import { firstWordOf } from 'app/utils/firstWordOf';
import { sentenceCase } from 'app/utils/letterCase';

/** A first word as short as "Dra." or "Ana" takes the second along. */
export function shortProfessionalName(name?: string | null): string {
  const [first = '', second] = (name ?? '').split(' ');
  return first.length <= 4 && second ? `${first} ${second}` : first;
}

export function getFirstName(fullName: string): string {
  return sentenceCase(firstWordOf(fullName));
}
