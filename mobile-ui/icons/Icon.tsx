/*
 * Draws a named icon as a character of the font "icomoon", centred in a box. Size and colour fall
 * back to defaults before they reach the glyph.
 */
import { Color } from 'mobile-ui/colors/Color';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Glyph } from './Glyph';
import { IconName } from './IconName';
import { IconSizeType } from './IconSizeType';
import { iconCharacters } from './iconCharacters';

export interface IconProps {
  name: IconName;
  color?: string;
  size?: number;
  /** Style of the box around the glyph. */
  style?: StyleProp<ViewStyle>;
  muted?: boolean;
  /**
   * Goes to the glyph, not to the box; the icon's name if left out.
   */
  testID?: string;
}

/**
 * Replaces 18 for the filled profile icon alone; its other sizes are used as given.
 */
const PROFILE_NAV_SIZE = 20;

/**
 * A size of 0 or an empty colour also falls back to the default.
 */
export function Icon({ name, color, size, style, muted, testID = name }: IconProps) {
  const isProfileInNav = name === IconName.ProfileFilled && size === IconSizeType.Nav;
  return (
    <View style={[styles.box, style, muted && styles.muted]}>
      <Glyph
        font="icomoon"
        character={iconCharacters[name]}
        size={isProfileInNav ? PROFILE_NAV_SIZE : size || IconSizeType.TextLike}
        color={color || Color.Primary}
        testID={testID}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  box: { alignItems: 'center', justifyContent: 'center' },
  muted: { opacity: 0.1 },
});
