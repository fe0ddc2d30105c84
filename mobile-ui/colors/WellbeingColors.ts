/** The colours of the questionnaires and their results. */
export const WellbeingColors = {
  Band: { healthy: '#2BB472', middle: '#FCBF0E', unhealthy: '#E8322A' },
  /** The header of a screening's result. */
  Result: { well: '#C6E792', care: '#B89FEA', urgent: '#93B7F2' },
  ResultTitle: '#5127A4',
  CheckUp: '#3A1C76',
  Online: '#15803D',
  SheetClose: '#2E2E2E',
} as const;

export const OMVI_CIRCLE_COLOR = '#222222';
export const OMVI_TEXT_COLOR = '#744CA4';

/** By display level: of the score, of the level's label, and behind that label. */
export const FACET_COLORS = {
  high: { lightColor: '#53A65F', color: '#51B960', background: '#EAF8EC' },
  medium: { lightColor: '#B68D00', color: '#936E00', background: '#FEF9CB' },
  low: { lightColor: '#DD2C00', color: '#B7303E', background: '#FFEBDF' },
} as const;
