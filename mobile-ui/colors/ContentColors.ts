/** The colours that only the library and its player use. */
export const ContentColors = {
  /** The empty part of a progress ring. */
  Track: '#D5D7D9',
  /** A trophy's tag, a link on a cover, the band of the bookmarks. */
  Gold: '#FFD688',
  /** Laid half over a cover, so that white text can be read on it. */
  CoverVeil: '#0F0925',
};
