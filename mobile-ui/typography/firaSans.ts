import LightItalic from './assets/fira-sans-latin-300-italic.woff2';
import Light from './assets/fira-sans-latin-300-normal.woff2';
import Italic from './assets/fira-sans-latin-400-italic.woff2';
import Regular from './assets/fira-sans-latin-400-normal.woff2';
import MediumItalic from './assets/fira-sans-latin-500-italic.woff2';
import Medium from './assets/fira-sans-latin-500-normal.woff2';
import SemiBoldItalic from './assets/fira-sans-latin-600-italic.woff2';
import SemiBold from './assets/fira-sans-latin-600-normal.woff2';
import BoldItalic from './assets/fira-sans-latin-700-italic.woff2';
import Bold from './assets/fira-sans-latin-700-normal.woff2';

/** The Latin letters alone, from @fontsource/fira-sans 5.3.0: 24 KB a face to fetch in place of 440. */
export const firaSans = {
  Light,
  LightItalic,
  Regular,
  Italic,
  Medium,
  MediumItalic,
  SemiBold,
  SemiBoldItalic,
  Bold,
  BoldItalic,
};
