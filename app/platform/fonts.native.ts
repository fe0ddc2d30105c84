import { loadAsync } from 'expo-font';
import type { IFonts } from './fonts';

export const fonts: IFonts = {
  load: ({ text, icons }) => loadAsync({ ...text, ...icons }),
};
