export const CarouselColors = {
  Dot: '#666666',
  InactiveDot: '#C4C4C4',
  /** Behind a slide's picture. */
  PictureGround: '#F7F5FD',
};
