import { PlaceholderContainer } from 'app/components/placeholder/PlaceholderContainer';
import { PlaceholderShape } from 'app/components/placeholder/PlaceholderShape';
import { I18n } from 'app/config/translations/I18n';
import { useWhileFocused } from 'app/hooks/useWhileFocused';
import { formatDate } from 'app/utils/dates';
import { Color } from 'mobile-ui/colors/Color';
import { unit } from 'mobile-ui/grid/unit';
import { NavBar } from 'mobile-ui/nav-bar/NavBar';
import { MIN_TOUCH_SIZE } from 'mobile-ui/touchable/MIN_TOUCH_SIZE';
import { Touchable } from 'mobile-ui/touchable/Touchable';
import { Text } from 'mobile-ui/typography/Text';
import { StyleSheet, View } from 'react-native';
import { DataSessionInsightsTestIDs } from './DataSessionInsightsTestIDs';
import { useDataSessionInsights } from './SessionInsightsProvider';

/** Names the session, and offers to skip once its load has ended. */
export function InsightsNavBar({ showBackButton }: { showBackButton: boolean }) {
  const { appointment, error, skipSessionInsights } = useDataSessionInsights();
  const whileFocused = useWhileFocused();
  return (
    <NavBar
      background={Color.Primary}
      showShadow={false}
      showBackButton={showBackButton}
      titleComponent={
        <View style={styles.title}>{appointment ? <NavSessionHeader /> : !error && <HeaderSkeleton />}</View>
      }
      rightButtons={[
        (appointment || error) && <SkipButton key="NavButton.SkipButton" onPress={whileFocused(skipSessionInsights)} />,
      ]}
    />
  );
}

function NavSessionHeader() {
  const { day, dayEnd, professionalName } = useDataSessionInsights().appointment ?? {};
  return (
    <>
      <Text.Body2 size={14} height={24} color={Color.White}>
        {formatSessionDate(day, dayEnd)}
      </Text.Body2>
      <Text.Body2 size={14} height={24} weight="600" color={Color.White} numberOfLines={1}>
        {professionalName}
      </Text.Body2>
    </>
  );
}

function formatSessionDate(day?: string, dayEnd?: string): string {
  return I18n.t('DATA_SESSION_INSIGHTS.REASONS.SESSION_DATE', {
    day: formatDate(day, I18n.t('DATA_SESSION_INSIGHTS.REASONS.DATE_DAY_FORMAT')),
    dayEnd: formatDate(dayEnd, I18n.t('DATA_SESSION_INSIGHTS.REASONS.DATE_DAY_END_FORMAT')),
  });
}

function HeaderSkeleton() {
  return (
    <PlaceholderContainer opacityOn={0.4} opacityOff={0.2}>
      <PlaceholderShape style={[styles.line, { width: '60%' }]} />
      <PlaceholderShape style={[styles.line, { width: '45%' }]} />
    </PlaceholderContainer>
  );
}

function SkipButton({ onPress }: { onPress: () => void }) {
  const text = I18n.t('UTILS.SKIP');
  return (
    <Touchable
      behavior="opacity"
      accessibilityLabel={text}
      hitSlop={30}
      style={styles.skip}
      testID={DataSessionInsightsTestIDs.SkipButton}
      onPress={onPress}
    >
      <Text.Body1 color={Color.White}>{text}</Text.Body1>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  title: { flex: 1, paddingLeft: unit(2) },
  line: { height: 14, marginTop: 2, borderRadius: unit(0.5) },
  skip: { minHeight: MIN_TOUCH_SIZE, justifyContent: 'center', paddingHorizontal: unit(1) },
});
