import { OWN_ADDRESS } from 'local-service/http/OWN_ADDRESS';
import type { Face } from 'local-service/pages/drawPortrait';

/** The portraits of seeded people. The others have signed up too recently to have added one. */
export const FACES = new Map<string, Face>([
  ['ana', { id: 1, ethnicity: 'brown', age: 34, hair: 'long' }],
  ['bruno', { id: 2, ethnicity: 'white', age: 39, hair: 'beard' }],
  ['elisa', { id: 5, ethnicity: 'black', age: 42, hair: 'curls' }],
  ['gabriela', { id: 7, ethnicity: 'white', age: 28, hair: 'bob' }],
  ['joana', { id: 13, ethnicity: 'asian', age: 37, hair: 'bun' }],
  ['marcos', { id: 39, ethnicity: 'black', age: 35, hair: 'short' }],
]);

export const faceUrlOf = (userId: string) =>
  FACES.has(userId) ? `${OWN_ADDRESS}/portraits/people/${userId}.svg` : undefined;
