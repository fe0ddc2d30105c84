import { I18n } from 'app/config/translations/I18n';
import { useTransitionTo } from 'mobile-ui/animation/useTransitionTo';
import { Color } from 'mobile-ui/colors/Color';
import { unit } from 'mobile-ui/grid/unit';
import { useOnLayout } from 'mobile-ui/hooks/useOnLayout';
import { Icon } from 'mobile-ui/icons/Icon';
import { IconName } from 'mobile-ui/icons/IconName';
import { Touchable } from 'mobile-ui/touchable/Touchable';
import { Text } from 'mobile-ui/typography/Text';
import { useState } from 'react';
import { Animated, Easing, StyleSheet, View } from 'react-native';

interface INoteProps {
  text: string;
  testID?: string;
  onOpen: () => void;
}

const COLLAPSED_LINES = 2;
const TRANSITION = { duration: 100, easing: Easing.bezier(0.75, 0.21, 0.15, 1), useNativeDriver: false };

/** A long note opens on a press. Two invisible copies measure its heights, since the browser reports no lines. */
export function Note({ text, testID = 'Note.Container', onOpen }: INoteProps) {
  const [isOpen, setIsOpen] = useState(false);
  const [{ height: fullHeight = 0 }, onFullLayout] = useOnLayout();
  const [{ height: collapsedHeight = 0 }, onCollapsedLayout] = useOnLayout();
  const openness = useTransitionTo(isOpen ? 1 : 0, TRANSITION);
  const isLong = collapsedHeight > 0 && fullHeight > collapsedHeight + 1;
  const oneParagraph = text.replace(/\s+/g, ' ');
  const height = openness.interpolate({ inputRange: [0, 1], outputRange: [collapsedHeight, fullHeight] });
  const rotate = openness.interpolate({ inputRange: [0, 1], outputRange: ['0deg', '180deg'] });

  function toggle() {
    if (!isOpen) onOpen();
    setIsOpen(!isOpen);
  }

  return (
    <Touchable
      disabled={!isLong}
      aria-expanded={isLong ? isOpen : undefined}
      behavior="opacity"
      style={styles.card}
      testID={testID}
      onPress={toggle}
    >
      <View style={styles.titleRow}>
        <Text.Subhead height={24} color={Color.Majorelle[700]}>
          {I18n.t('MOODTRACKER_DIARY.NOTE_TITLE')}
        </Text.Subhead>
        {isLong && (
          <Animated.View style={{ transform: [{ rotate }] }} testID="Note.Indicator">
            <Icon name={IconName.BottomAngle} size={unit(3)} color={Color.Majorelle[700]} />
          </Animated.View>
        )}
      </View>
      <Animated.View style={[styles.clip, isLong && { height }]}>
        <Text.Body2 numberOfLines={isOpen ? undefined : COLLAPSED_LINES} color={Color.Text.DarkGray} testID="Note.Note">
          {isOpen ? text : oneParagraph}
        </Text.Body2>
        <View aria-hidden style={styles.gauges}>
          <Text.Body2 onLayout={onFullLayout}>{text}</Text.Body2>
          <Text.Body2 numberOfLines={COLLAPSED_LINES} onLayout={onCollapsedLayout}>
            {text}
          </Text.Body2>
        </View>
      </Animated.View>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  card: {
    paddingTop: unit(1),
    paddingBottom: unit(1.5),
    paddingHorizontal: unit(1.5),
    borderRadius: unit(1),
    backgroundColor: Color.Majorelle[100],
  },
  titleRow: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  clip: { overflow: 'hidden' },
  gauges: { position: 'absolute', top: 0, right: 0, left: 0, opacity: 0, pointerEvents: 'none' },
});
