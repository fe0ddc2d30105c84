import { SPACERS } from './measures';

function getVariant(weight: number): string {
  if (weight < 400) return 'FiraSans-Light';
  if (weight < 500) return 'FiraSans-Regular';
  if (weight < 600) return 'FiraSans-Medium';
  return weight < 700 ? 'FiraSans-SemiBold' : 'FiraSans-Bold';
}

export const FONT_FAMILIES = {
  FiraSans: {
    getVariant,
    sizes: {
      pt12: { fontSize: 12, lineHeight: 16 },
      pt14: { fontSize: 14, lineHeight: 18 },
      pt16: { fontSize: 16, lineHeight: 20, marginBottom: SPACERS.pt8 },
      pt18: { fontSize: 18, lineHeight: 22 },
      pt20: { fontSize: 20, lineHeight: 24 },
      pt24: { fontSize: 24, lineHeight: 28 },
      pt30: { fontSize: 30, lineHeight: 34, marginBottom: SPACERS.pt14 },
    },
  },
};
