import { LightThemeColors } from 'mobile-ui/colors/Color';
import { Icon } from 'mobile-ui/icons/Icon';
import type { IconName } from 'mobile-ui/icons/IconName';
import { mobileUITranslation } from 'mobile-ui/mobileUITranslation';
import { Touchable, type TouchableProps } from 'mobile-ui/touchable/Touchable';
import { Text } from 'mobile-ui/typography/Text';
import type { ReactNode } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { NavButtonsIcons } from './NavButtonsIcons';
import { navButtonStyle } from './navButtonStyle';
import { navIcons } from './navIcons';
import { SvgIcon } from './SvgIcon';

export interface INavButtonProps
  extends Pick<
    TouchableProps,
    'onPress' | 'hitSlop' | 'disabled' | 'typeNativeFeedback' | 'testID' | 'accessibilityLabel'
  > {
  icon?: NavButtonsIcons;
  /** A glyph of the icon font; it wins over `icon`. */
  iconName?: IconName;
  tintColor?: string;
  /** The size of a glyph. Drawings have their own. */
  size?: number;
  /** Styles a glyph. */
  style?: StyleProp<ViewStyle>;
  /** Styles a drawing. */
  iconStyle?: StyleProp<ViewStyle>;
  label?: string;
  /** In place of the link colour. */
  labelColor?: string;
  /** Shown when there is no icon. */
  children?: ReactNode;
  disableIcon?: boolean;
  containerStyle?: StyleProp<ViewStyle>;
}

const SPOKEN_NAMES = {
  [NavButtonsIcons.Back]: 'BACK',
  [NavButtonsIcons.Close]: 'CLOSE',
  [NavButtonsIcons.Share]: 'NAV_BAR.SHARE',
  [NavButtonsIcons.Heart]: 'NAV_BAR.SAVE',
  [NavButtonsIcons.HeartFill]: 'NAV_BAR.UNSAVE',
  [NavButtonsIcons.Settings]: 'NAV_BAR.SETTINGS',
  [NavButtonsIcons.Tooltip]: 'NAV_BAR.HELP',
} as const;

export function NavButtonBase({
  icon,
  iconName,
  tintColor = LightThemeColors.White,
  size = navIcons.iconSize,
  style,
  iconStyle,
  label,
  labelColor,
  children,
  disableIcon,
  containerStyle,
  accessibilityLabel,
  ...touchableProps
}: INavButtonProps) {
  const Drawing = icon && SvgIcon[icon];
  const glyph = iconName && <Icon name={iconName} size={size} color={tintColor} style={style} />;
  const drawing = Drawing && <Drawing color={tintColor} style={[navButtonStyle.drawing, iconStyle]} />;
  const shownIcon = disableIcon ? undefined : glyph || drawing;
  const lead = shownIcon ?? children;
  const ownName = label || (icon && shownIcon === drawing ? mobileUITranslation(SPOKEN_NAMES[icon]) : undefined);

  return (
    <View style={[navButtonStyle.container, containerStyle]}>
      <Touchable
        {...touchableProps}
        borderless
        accessibilityLabel={accessibilityLabel || ownName}
        style={navButtonStyle.touchable}
      >
        <View style={shownIcon && !label ? navButtonStyle.iconOnly : navButtonStyle.row}>
          {lead}
          {label ? (
            <Text.Body1 variation="link" color={labelColor} style={lead ? navButtonStyle.gapBefore : undefined}>
              {label}
            </Text.Body1>
          ) : null}
        </View>
      </Touchable>
    </View>
  );
}
