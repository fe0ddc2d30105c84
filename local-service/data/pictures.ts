import { OWN_ADDRESS } from 'local-service/http/OWN_ADDRESS';

/** The files in `media`, each with the colour that it stands on. */
export const PICTURE_GROUNDS = {
  afraid: '#EFEBFD',
  anxious: '#EFEBFD',
  balloon: '#EFEBFD',
  bell: '#FFF4D9',
  book: '#E6F6F4',
  briefcase: '#FFF4D9',
  butterfly: '#FFF4D9',
  calendar: '#EFEBFD',
  calm: '#E6F6F4',
  candle: '#3B2A7A',
  chat: '#D9D0FA',
  compass: '#FFE9E4',
  confident: '#EFEBFD',
  confused: '#EFEBFD',
  excited: '#EFEBFD',
  frustrated: '#EFEBFD',
  grateful: '#EFEBFD',
  happy: '#EFEBFD',
  headphone: '#FFE9E4',
  heart: '#EFEBFD',
  indifferent: '#EFEBFD',
  irritated: '#EFEBFD',
  leaf: '#E6F6F4',
  lotus: '#E6F6F4',
  moon: '#3B2A7A',
  mountain: '#FFF4D9',
  pencil: '#FFE9E4',
  rain: '#D9D0FA',
  rainbow: '#EFEBFD',
  sad: '#EFEBFD',
  seedling: '#FFF4D9',
  sparkles: '#EFEBFD',
  stressed: '#EFEBFD',
  sun: '#E6F6F4',
  tea: '#FFE9E4',
  tired: '#EFEBFD',
  tree: '#E6F6F4',
  wave: '#EFEBFD',
  worried: '#FFE9E4',
};

export type PictureName = keyof typeof PICTURE_GROUNDS;
export type PictureShape = 'plain' | 'square' | 'portrait' | 'landscape';

export const pictures = {
  url: (name: PictureName, shape: PictureShape = 'square') => `${OWN_ADDRESS}/media/${shape}/${name}.svg`,
  avatarUrl: (name: string) => `${OWN_ADDRESS}/avatar?name=${encodeURIComponent(name)}`,
};
