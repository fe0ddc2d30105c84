import type { Identifier } from 'app/services/Identifier';
import { Gender } from 'app/services/professionals/Gender';

/** "NB" gives "NonBinary"; an unknown code gives an empty text. */
export const getGenderKey = (code: Identifier) => Object.entries(Gender).find(([, known]) => known === code)?.[0] ?? '';

/** "NonBinary" gives "NB"; any other key, "All" too, gives an empty text. */
export const getGenderValue = (key: string) => Object.entries(Gender).find(([known]) => known === key)?.[1] ?? '';
