/** Grounds and veils that lie outside the palette's ramps. */
export const SurfaceColors = {
  Sage: '#BCC7C4',
  Lilac: '#EBE3F0',
  Indigo: '#3F288F',
  Aubergine: '#291454',
  Lavender: '#DDD4F9',
  Night: '#101820',
};
