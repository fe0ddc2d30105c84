import moon from 'app/assets/images/crescent-moon.svg';
import leaves from 'app/assets/images/leaf-fluttering-in-wind.svg';
import type { ImageSource } from 'app/platform/Image';
import books from 'app/screens/library/assets/books.svg';
import hearts from 'app/screens/library/assets/hearts.svg';
import sun from 'app/screens/library/assets/sun.svg';
import { Color } from 'mobile-ui/colors/Color';
import { ContentColors } from 'mobile-ui/colors/ContentColors';

export interface SectionTheme {
  background: string;
  image: ImageSource;
  /** "dark" takes white texts. */
  mode: 'dark' | 'light';
}

const THEMES = new Map<string | undefined, SectionTheme>([
  ['calm', { background: Color.DarkTurquoise[100], image: leaves, mode: 'light' }],
  ['morning', { background: ContentColors.Gold, image: sun, mode: 'light' }],
  ['night', { background: Color.Majorelle[900], image: moon, mode: 'dark' }],
  ['warm', { background: Color.Bittersweet[200], image: hearts, mode: 'light' }],
]);

/** The look of a section's page, by the name that the server sends. Any other name gets the brand's. */
export function SectionThemeResolve(name?: string): SectionTheme {
  return THEMES.get(name) ?? { background: Color.Primary, image: books, mode: 'dark' };
}
