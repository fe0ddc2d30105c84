/*
 * Draws one arrow of the header, or the caller's component in its place. The type picks icon and
 * label; being off disables the built-in button and changes its arrow's colour.
 */
import { useTranslation } from 'app/config/translations/useTranslation';
import { unit } from 'mobile-ui/grid/unit';
import { Icon } from 'mobile-ui/icons/Icon';
import { IconName } from 'mobile-ui/icons/IconName';
import { Touchable } from 'mobile-ui/touchable/Touchable';
import type { HeaderButtonProps } from './calendarTypes';
import { colors } from './colors';

const BUTTONS = {
  prev: { icon: IconName.LeftAngle, label: 'PREVIOUS_MONTH' },
  next: { icon: IconName.RightAngle, label: 'NEXT_MONTH' },
} as const;

function doNothing() {}

export function HeaderButton({ type, isOff, onPress, style, HeaderButtonComponent }: HeaderButtonProps) {
  const t = useTranslation('CALENDAR');
  // The replacement is not told that the button is off, so it gets a handler that does nothing
  // instead.
  if (HeaderButtonComponent) return <HeaderButtonComponent type={type} onPress={isOff ? doNothing : onPress} />;

  const { icon, label } = BUTTONS[type];
  // `hitSlop` extends the press area by 20 past the button, into the title beside it.
  return (
    <Touchable
      testID={`${type}-month-calendar`}
      accessibilityLabel={t(label)}
      disabled={isOff}
      behavior="opacity"
      activeOpacity={0.4}
      hitSlop={20}
      style={style}
      onPress={onPress}
    >
      <Icon name={icon} size={unit(2.3)} color={isOff ? colors.header.disabledArrow : colors.header.arrow} />
    </Touchable>
  );
}
