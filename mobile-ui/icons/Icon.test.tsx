/*
 * Checks the icon names against the font files, and the character and size that an icon is drawn
 * with.
 */
import { render, screen } from '@testing-library/react-native';
import corvelFont from 'mobile-ui/corvel/icon/assets/selection.json';
import { iconMap } from 'mobile-ui/corvel/icon/iconMap';
import kitFont from './assets/selection.json';
import { Icon } from './Icon';
import { IconName } from './IconName';
import { iconCharacters } from './iconCharacters';

// Characters are given out by position, so one name missing or out of order would shift those
// after it. Comparing the whole map catches that.
test.each([
  ['icomoon', iconCharacters, kitFont],
  ['corvel-icon', iconMap, corvelFont],
])('the names point to where the font %s has its glyphs', (_font, characters, { icons }) => {
  const inFont = icons.map(({ properties }) => [properties.name, String.fromCharCode(properties.code)]);
  expect(characters).toEqual(Object.fromEntries(inFont));
});

// Without a size the glyph gets 12. The filled profile icon turns 18 into 20 but leaves 27 alone.
test.each([
  [IconName.LumoWaves, undefined, '\uE9B8', 12],
  [IconName.LumoAlert2, 18, '\uE954', 18],
  [IconName.ProfileFilled, 18, '\uE92D', 20],
  [IconName.ProfileFilled, 27, '\uE92D', 27],
])('%s at size %s', (name, size, character, fontSize) => {
  render(<Icon name={name} size={size} />);
  expect(screen.getByTestId(name)).toHaveTextContent(character);
  expect(screen.getByTestId(name)).toHaveStyle({ fontSize });
});
