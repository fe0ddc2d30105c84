import { Header } from 'app/components/legacy/Header';
import { CalendarClockIcon } from 'app/components/recurrence/RecurrenceIcons';
import { useSpokenTitle } from 'app/hooks/useAnnouncement';
import { NavigationService } from 'app/navigation/NavigationService';
import { Color } from 'mobile-ui/colors/Color';
import { unit } from 'mobile-ui/grid/unit';
import { NavBar } from 'mobile-ui/nav-bar/NavBar';
import { useLabelLines } from 'mobile-ui/responsive/useLabelLines';
import { Text } from 'mobile-ui/typography/Text';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

interface IRecurrenceScreenProps {
  title: string;
  onBack?: () => void;
  backgroundColor?: string;
  children: ReactNode;
  testID: string;
}

/** A screen under the purple bar with the calendar. */
export function RecurrenceScreen({
  title,
  onBack,
  backgroundColor = Color.White,
  children,
  testID,
}: IRecurrenceScreenProps) {
  return (
    <View style={[styles.screen, { backgroundColor }]} testID={testID}>
      <Header>
        <NavBar
          showBackButton
          showShadow
          titleComponent={<NavTitle title={title} />}
          onPressGoBack={onBack ?? NavigationService.goBack}
        />
      </Header>
      {children}
    </View>
  );
}

function NavTitle({ title }: { title: string }) {
  const lines = useLabelLines();
  useSpokenTitle(title);
  return (
    <View style={styles.title}>
      <Text.Headline4 role="heading" color={Color.White} numberOfLines={lines} style={styles.text}>
        {title}
      </Text.Headline4>
      <CalendarClockIcon />
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1 },
  title: { flexGrow: 1, flexShrink: 1, flexDirection: 'row', alignItems: 'center', gap: unit(1) },
  text: { flexShrink: 1 },
});
