import type { ImageSource } from 'app/platform/Image';
import type { PlayerItem } from 'app/store/player/PlayerState';
import defaultCover from './assets/default-cover.svg';

export const coverOf = ({ portraitCover }: PlayerItem): ImageSource =>
  portraitCover ? { uri: portraitCover } : defaultCover;
