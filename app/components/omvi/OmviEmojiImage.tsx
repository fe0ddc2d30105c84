import emojiHigh from 'app/assets/images/smiling-face-with-smiling-eyes.svg';
import { type IImageProps, Image, type ImageSource } from 'app/platform/Image';
import { DimensionsLevel } from 'app/services/journeys/MyJourney';
import { FacetLevels } from 'app/services/omvi/OmviResult';
import emojiLow from './assets/emoji_low.svg';
import emojiMedium from './assets/emoji_medium.svg';
import highLevel from './assets/high_level.svg';
import lowLevel from './assets/low_level.svg';
import mediumLevel from './assets/medium_level.svg';

const GENERAL_IMAGES = new Map<unknown, ImageSource>([
  [FacetLevels.Low, lowLevel],
  [FacetLevels.Medium, mediumLevel],
  [FacetLevels.High, highLevel],
]);

const FACET_IMAGES = new Map<unknown, ImageSource>([
  [FacetLevels.Low, emojiLow],
  [FacetLevels.Medium, emojiMedium],
  [FacetLevels.High, emojiHigh],
  [DimensionsLevel.Red, emojiLow],
  [DimensionsLevel.Yellow, emojiMedium],
  [DimensionsLevel.Green, emojiHigh],
]);

interface IOmviEmojiImageProps extends Omit<IImageProps, 'source'> {
  /** For a facet its display level, or the level of a journey's dimension. */
  level?: string;
  isFacet?: boolean;
  size?: number;
}

/** The picture of a level: weather for the general index, a face for a facet. */
export function OmviEmojiImage({ level, isFacet, size, style, ...imageProps }: IOmviEmojiImageProps) {
  const source = (isFacet ? FACET_IMAGES : GENERAL_IMAGES).get(level);
  if (!source) return null;
  return <Image resizeMode="contain" {...imageProps} source={source} style={[{ width: size, height: size }, style]} />;
}
