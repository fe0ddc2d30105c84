import { ContentWrapper } from 'app/components/content-wrapper/ContentWrapper';
import { useTranslation } from 'app/config/translations/useTranslation';
import { useColor } from 'mobile-ui/colors/useColor';
import { unit } from 'mobile-ui/grid/unit';
import { NavBar } from 'mobile-ui/nav-bar/NavBar';
import { Text } from 'mobile-ui/typography/Text';
import { ScrollView, StyleSheet } from 'react-native';
import { LoadFailedCard } from './LoadFailedCard';
import { PushRow } from './PushRow';
import { SettingsCard } from './SettingsCard';
import { SettingsCategoryCell } from './SettingsCategoryCell';
import { SettingsSkeleton } from './SettingsSkeleton';
import { StatusCard } from './StatusCard';
import { useNotificationSettingsViewModel } from './useNotificationSettingsViewModel';

export function NotificationSettingsScreen() {
  const t = useTranslation('NOTIFICATION.CONTROL_PANEL');
  const ground = useColor('Background', 100);
  const settings = useNotificationSettingsViewModel();
  const { displayState, general, categories, canSwitchPush } = settings;

  return (
    <ContentWrapper
      renderTopComponent={<NavBar title={t('SCREEN_TITLE')} showShadow />}
      isLoading={settings.isLoading}
      loadingComponent={<SettingsSkeleton />}
      backgroundColor={ground}
      edges={['bottom', 'left', 'right']}
    >
      <ScrollView contentContainerStyle={styles.content}>
        {displayState && <StatusCard state={displayState} onOpenSettings={settings.openSetting} />}
        <PushRow isOn={general.push} disabled={!canSwitchPush} onChange={settings.switchPush} />
        {settings.hasFailed && <LoadFailedCard onRetry={settings.reload} />}
        {categories.length > 0 && (
          <Text.Headline4 role="heading" style={styles.heading}>
            {t('CATEGORIES.TITLE')}
          </Text.Headline4>
        )}
        {categories.map((category) => (
          <SettingsCard key={category.id}>
            <SettingsCategoryCell
              {...category}
              general={general}
              pushEnabled={canSwitchPush}
              update={settings.updateCategory}
            />
          </SettingsCard>
        ))}
      </ScrollView>
    </ContentWrapper>
  );
}

const styles = StyleSheet.create({
  content: { padding: unit(2), gap: unit(2) },
  heading: { marginTop: unit(2) },
});
