import { ClockIcon } from 'app/components/booking/ClockIcon';
import { PlaceholderContainer } from 'app/components/placeholder/PlaceholderContainer';
import { PlaceholderSquare } from 'app/components/placeholder/PlaceholderSquare';
import { useTranslation } from 'app/config/translations/useTranslation';
import { useAnnouncement } from 'app/hooks/useAnnouncement';
import { formatTimerToMMSS } from 'app/utils/formatTimerToMMSS';
import { Color } from 'mobile-ui/colors/Color';
import { TimerColors } from 'mobile-ui/colors/TimerColors';
import { unit } from 'mobile-ui/grid/unit';
import { CTA_COLOR } from 'mobile-ui/legacy/legacyPalette';
import { Link } from 'mobile-ui/link/Link';
import { hitSlopFor } from 'mobile-ui/touchable/hitSlopFor';
import { Touchable } from 'mobile-ui/touchable/Touchable';
import { Text } from 'mobile-ui/typography/Text';
import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { checkoutTranslation } from '../../checkoutTranslation';
import { type SlotHold, useSlotHold } from './useSlotHold';

const PILL_HEIGHT = unit(4);

export function TimerCard(hold: SlotHold) {
  const t = useTranslation('CHECKOUT.PAYMENT_SUMMARY.TIMER_CARD');
  const { timeLeft, state, tryAgain, findNewTime } = useSlotHold(hold);
  const prefix = state !== 'LOADING' && t(`${state}.PREFIX`);
  const text = t(`${state}.TEXT`);
  const isCounting = timeLeft !== undefined;
  useAnnouncement(isCounting && prefix, isCounting && text);
  if (!isCounting) return <PlaceholderTimerCard />;

  return (
    <View style={[styles.card, { backgroundColor: TimerColors.Background[state] }]} testID={`TimerCard-${state}`}>
      <Text.Body2 aria-live="polite" style={styles.text}>
        {prefix && <Text.Body2 strong>{prefix} </Text.Body2>}
        {state === 'NEGATIVE' ? (
          <Link underline color={Color.Text.DarkGray} onPress={tryAgain}>
            {text}
          </Link>
        ) : (
          text
        )}
      </Text.Body2>
      {state === 'LOADING' && <ActivityIndicator size="large" color={CTA_COLOR} />}
      {state === 'NO_DATA' && <FindNewTime onPressHandler={findNewTime} />}
      {state !== 'LOADING' && state !== 'NO_DATA' && (
        <Clock timeLeft={timeLeft} color={state === 'POSITIVE' ? TimerColors.CalmClock : TimerColors.UrgentClock} />
      )}
    </View>
  );
}

function Clock({ timeLeft, color }: { timeLeft: number; color: string }) {
  const time = formatTimerToMMSS(timeLeft);
  const label = checkoutTranslation('PAYMENT_SUMMARY.TIMER_CARD.TIME_LEFT', { time });
  return (
    <View accessible role="timer" aria-label={label} style={styles.clock}>
      <ClockIcon color={color} />
      <Text.Headline2 color={color} numberOfLines={1} adjustsFontSizeToFit style={styles.digits}>
        {time}
      </Text.Headline2>
    </View>
  );
}

function FindNewTime({ onPressHandler }: { onPressHandler: () => void }) {
  const label = checkoutTranslation('PAYMENT_SUMMARY.TIMER_CARD.FIND');
  return (
    <Touchable
      accessibilityLabel={label}
      hitSlop={hitSlopFor(PILL_HEIGHT)}
      style={styles.pill}
      onPress={onPressHandler}
    >
      <Text.Body2 weight="600" color={Color.White}>
        {label}
      </Text.Body2>
    </Touchable>
  );
}

function PlaceholderTimerCard() {
  return (
    <PlaceholderContainer style={styles.card}>
      <PlaceholderSquare width="45%" height={30} style={styles.block} />
      <PlaceholderSquare width={80} height={30} style={styles.block} />
    </PlaceholderContainer>
  );
}

const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: unit(1.5),
    minHeight: 60,
    paddingVertical: unit(1),
    paddingHorizontal: unit(2.8),
    borderRadius: unit(1),
    backgroundColor: Color.White,
  },
  text: { flex: 1 },
  clock: { flexDirection: 'row', alignItems: 'center', gap: unit(0.5) },
  // Fixed, so that the row keeps still as the digits change.
  digits: { width: 70 },
  pill: {
    minHeight: PILL_HEIGHT,
    justifyContent: 'center',
    paddingHorizontal: unit(2),
    borderRadius: unit(2),
    backgroundColor: CTA_COLOR,
  },
  block: { borderRadius: unit(1) },
});
