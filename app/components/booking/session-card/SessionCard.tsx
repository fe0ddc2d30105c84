import { I18n } from 'app/config/translations/I18n';
import { SessionCardColors } from 'mobile-ui/colors/BookingColors';
import { Color } from 'mobile-ui/colors/Color';
import { Icon } from 'mobile-ui/corvel/Icon';
import { unit } from 'mobile-ui/grid/unit';
import { coveredLayerProps } from 'mobile-ui/nav-bar/coveredLayerProps';
import { Touchable } from 'mobile-ui/touchable/Touchable';
import { Text } from 'mobile-ui/typography/Text';
import type { ReactNode } from 'react';
import { ActivityIndicator, Animated, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { useCollapsible } from './useCollapsible';
import { MARGIN_HORIZONTAL } from './useSessionCardLayout';

interface ISessionCardProps {
  header?: ReactNode;
  content?: ReactNode;
  /** The text of the strip above the card. */
  badgeText?: string | null;
  /** The look of a card that waits for the user. */
  inverted?: boolean;
  /** Whether it starts open. */
  expanded?: boolean;
  /** `false` keeps the card as it starts, open or closed. */
  animated?: boolean;
  showToggleIcon?: boolean;
  /** Covers the card, so that nothing on it can be pressed. */
  loading?: boolean;
  /** What a screen reader says of the header. */
  label?: string;
  headerStyle?: StyleProp<ViewStyle>;
  contentStyle?: StyleProp<ViewStyle>;
  containerStyle?: StyleProp<ViewStyle>;
  toggleStyle?: StyleProp<ViewStyle>;
  testID?: string;
}

/** A card whose header opens and closes its content. It knows nothing of appointments. */
export function SessionCard({
  expanded = true,
  animated = true,
  inverted,
  testID = 'SessionCard',
  ...props
}: ISessionCardProps) {
  const { state, animatedHeight, onLayout, onPress } = useCollapsible({ duration: 200 }, expanded);
  const isOpen = state === 'expanded';

  return (
    <View style={styles.outer}>
      {props.badgeText ? (
        <View testID={`${testID}-badge`} style={[styles.badge, inverted && styles.invertedBadge]}>
          <Text.Body3 weight="600" align="center" color={inverted ? Color.White : SessionCardColors.badgeDark}>
            {props.badgeText}
          </Text.Body3>
        </View>
      ) : null}
      <View testID={testID} style={[styles.card, props.containerStyle, inverted && styles.inverted]}>
        <View style={[isOpen && styles.openHeader, isOpen && inverted && styles.invertedLine, props.headerStyle]}>
          {/* Behind the header and not around it, since the header has a button of its own. */}
          {animated && (
            <Touchable
              testID={`${testID}-toggle`}
              accessibilityLabel={props.label ?? I18n.t('MY_SESSIONS.CARD_DETAILS')}
              aria-expanded={isOpen}
              behavior="opacity"
              activeOpacity={1}
              style={StyleSheet.absoluteFill}
              onPress={() => onPress()}
            />
          )}
          {props.showToggleIcon && (
            <View style={[styles.chevron, props.toggleStyle]}>
              <Icon name={isOpen ? 'chevron-up' : 'chevron-down'} color={SessionCardColors.primary} />
            </View>
          )}
          <View testID={`${testID}-header`} style={styles.header}>
            {props.header}
          </View>
        </View>
        <Animated.View
          testID={`${testID}-body`}
          {...(!isOpen && coveredLayerProps)}
          style={[styles.body, { height: animatedHeight, pointerEvents: isOpen ? 'auto' : 'none' }]}
        >
          <View testID={`${testID}-content`} style={[styles.content, props.contentStyle]} onLayout={onLayout}>
            {props.content}
          </View>
        </Animated.View>
        {props.loading && (
          <View testID={`${testID}-loading`} style={styles.veil}>
            <ActivityIndicator color={SessionCardColors.primary} aria-label={I18n.t('UTILS.LOADING')} />
          </View>
        )}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  outer: { alignSelf: 'stretch' },
  badge: {
    marginHorizontal: 2 * MARGIN_HORIZONTAL,
    paddingVertical: unit(0.5),
    borderTopLeftRadius: unit(1),
    borderTopRightRadius: unit(1),
    backgroundColor: SessionCardColors.badgeLight,
  },
  invertedBadge: { backgroundColor: SessionCardColors.badgeDark },
  card: {
    marginHorizontal: MARGIN_HORIZONTAL,
    marginBottom: unit(2),
    overflow: 'hidden',
    borderWidth: 1,
    borderRadius: unit(1),
    borderColor: SessionCardColors.neutralColorLight,
    backgroundColor: Color.White,
  },
  inverted: { borderColor: SessionCardColors.borderColor, backgroundColor: SessionCardColors.invertedBackground },
  openHeader: { borderBottomWidth: 1, borderColor: SessionCardColors.neutralColorLight },
  invertedLine: { borderColor: SessionCardColors.borderColor },
  chevron: { position: 'absolute', top: unit(1.25), right: unit(0.75), pointerEvents: 'none' },
  header: {
    minHeight: 72,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    marginHorizontal: unit(2),
    pointerEvents: 'box-none',
  },
  body: { overflow: 'hidden' },
  content: { position: 'absolute', top: 0, left: 0, right: 0, alignItems: 'center', marginHorizontal: unit(2) },
  veil: { position: 'absolute', inset: 0, justifyContent: 'center', backgroundColor: SessionCardColors.veil },
});
