import { Header } from 'app/components/legacy/Header';
import { TopTabs } from 'app/components/top-tabs/TopTabs';
import { useTranslation } from 'app/config/translations/useTranslation';
import { useToday } from 'app/hooks/useToday';
import { NavigationService } from 'app/navigation/NavigationService';
import {
  MOODTRACKER_DIARY_ANALYSIS,
  MOODTRACKER_DIARY_RECORDS,
  MOODTRACKER_DIARY_SETTINGS,
} from 'app/navigation/routes/moodtracker';
import { Analysis } from 'app/screens/moodtracker/analysis/Analysis';
import { useDiaryMonths } from 'app/screens/moodtracker/useDiaryMonths';
import { Color } from 'mobile-ui/colors/Color';
import { NavBar } from 'mobile-ui/nav-bar/NavBar';
import { NavButton } from 'mobile-ui/nav-bar/NavButton';
import { useEffect, useEffectEvent } from 'react';
import { StyleSheet, View } from 'react-native';
import { RecordsScreen } from './RecordsScreen';

export function MoodTrackerDiaryStack() {
  const t = useTranslation('MOODTRACKER_DIARY.TAB_BAR');
  const openSettings = () => NavigationService.navigate(MOODTRACKER_DIARY_SETTINGS, {});

  // Loads here and not in a tab, since a link may open either tab.
  const { loadMonthAndPrevious } = useDiaryMonths();
  const today = useToday().valueOf();
  const loadRecent = useEffectEvent(() => loadMonthAndPrevious(new Date()));
  useEffect(() => loadRecent(), [today]);

  return (
    <View style={styles.screen}>
      <Header>
        <NavBar
          title={t('HOME')}
          themeColor="light"
          showBorderBottom
          showShadow
          rightButtons={[
            <NavButton.Settings key="settings" tintColor={Color.Text.MediumGray} onPress={openSettings} />,
          ]}
          onPressGoBack={NavigationService.popToTop}
        />
      </Header>
      <TopTabs
        tabs={[
          { name: MOODTRACKER_DIARY_RECORDS, title: t('RECORDS'), component: RecordsScreen },
          { name: MOODTRACKER_DIARY_ANALYSIS, title: t('ANALYSIS'), component: Analysis },
        ]}
      />
    </View>
  );
}

const styles = StyleSheet.create({ screen: { flex: 1, backgroundColor: Color.White } });
