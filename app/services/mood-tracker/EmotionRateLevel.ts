import type { Identifier } from 'app/services/Identifier';

/** By an emotion's `taxonomyId`: above 0 it is positive, below 0 negative. One that is absent here has no level. */
export const EmotionRateLevel: Partial<Record<Identifier, number>> = {
  'emotion:happy': 2,
  'emotion:excited': 2,
  'emotion:grateful': 2,
  'emotion:calm': 1,
  'emotion:confident': 1,
  'emotion:indifferent': 0,
  'emotion:confused': 0,
  'emotion:tired': 0,
  'emotion:worried': -1,
  'emotion:frustrated': -1,
  'emotion:irritated': -1,
  'emotion:stressed': -2,
  'emotion:anxious': -2,
  'emotion:afraid': -2,
  'emotion:sad': -2,
};
