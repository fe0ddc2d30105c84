import { useTranslation } from 'app/config/translations/useTranslation';
import { unit } from 'mobile-ui/grid/unit';
import { Text } from 'mobile-ui/typography/Text';
import { StyleSheet } from 'react-native';
import { SettingsCard } from './SettingsCard';
import { SmallButton } from './SmallButton';

export function LoadFailedCard({ onRetry }: { onRetry: () => unknown }) {
  const t = useTranslation('NOTIFICATION.CONTROL_PANEL.CATEGORIES');
  return (
    <SettingsCard style={styles.card}>
      <Text.Body2 role="alert" height={20}>
        {t('LOAD_FAILED')}
      </Text.Body2>
      <SmallButton text={t('RETRY')} onPress={onRetry} />
    </SettingsCard>
  );
}

const styles = StyleSheet.create({ card: { gap: unit(1), padding: unit(2) } });
