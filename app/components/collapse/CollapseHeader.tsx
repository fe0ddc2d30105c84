import { Color } from 'mobile-ui/colors/Color';
import { defaultTheme } from 'mobile-ui/colors/defaultTheme';
import { unit } from 'mobile-ui/grid/unit';
import { Icon } from 'mobile-ui/icons/Icon';
import { IconName } from 'mobile-ui/icons/IconName';
import { mobileUITranslation } from 'mobile-ui/mobileUITranslation';
import { Touchable } from 'mobile-ui/touchable/Touchable';
import { Text } from 'mobile-ui/typography/Text';
import { useId } from 'react';
import { StyleSheet, View } from 'react-native';
import type { ICollapseProps } from './ICollapseProps';

interface ICollapseHeaderProps
  extends Pick<ICollapseProps, 'title' | 'renderTitleComponent' | 'hideIcon' | 'disabled'> {
  isOpen: boolean;
  background: string;
  onPress: () => void;
}

export function CollapseHeader({
  title,
  renderTitleComponent,
  hideIcon,
  disabled,
  isOpen,
  background,
  onPress,
}: ICollapseHeaderProps) {
  const titleId = useId();
  const action = mobileUITranslation(isOpen ? 'COLLAPSE.CLOSE' : 'COLLAPSE.OPEN');
  // The label only says what a press does. The title is read after it: as a value on phones, a description in browsers.
  // `renderTitleComponent` gives no text to pass on, so the button has no label and its content is read.
  const spoken = title
    ? { accessibilityLabel: action, accessibilityValue: { text: title }, 'aria-describedby': titleId }
    : { accessibilityHint: action };

  return (
    <Touchable
      {...spoken}
      aria-expanded={isOpen}
      behavior="opacity"
      activeOpacity={0.7}
      disabled={disabled}
      backgroundColor={background}
      style={[styles.header, isOpen && styles.open]}
      onPress={onPress}
    >
      <View accessibilityLabel={title && mobileUITranslation('COLLAPSE.TITLE')} style={styles.title}>
        <View id={titleId}>
          {renderTitleComponent ?? <Text.Body1 color={defaultTheme().text.dark}>{title}</Text.Body1>}
        </View>
      </View>
      {!hideIcon && (
        <Icon
          name={isOpen ? IconName.TopAngle : IconName.BottomAngle}
          size={unit(2.5)}
          color={Color.Text.MediumGray}
          style={styles.chevron}
        />
      )}
    </Touchable>
  );
}

const styles = StyleSheet.create({
  header: {
    flexDirection: 'row',
    alignItems: 'flex-start',
    justifyContent: 'space-between',
    paddingHorizontal: unit(2),
    paddingVertical: unit(1.5),
    borderRadius: unit(1),
    outlineOffset: -2,
  },
  open: { borderBottomLeftRadius: 0, borderBottomRightRadius: 0 },
  title: { width: '90%' },
  chevron: { height: unit(3) },
});
