import { firstWordOf } from 'app/utils/firstWordOf';
import { sentenceCase } from 'app/utils/letterCase';

/** The name's first word. If that is as short as "Dra." or "Ana", the second one comes with it. */
export function shortProfessionalName(name?: string | null): string {
  const [first = '', second] = (name ?? '').split(' ');
  return first.length <= 4 && second ? `${first} ${second}` : first;
}

export function getFirstName(fullName: string): string {
  return sentenceCase(firstWordOf(fullName));
}
