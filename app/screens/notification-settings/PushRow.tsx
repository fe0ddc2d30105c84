import { useTranslation } from 'app/config/translations/useTranslation';
import { useColor } from 'mobile-ui/colors/useColor';
import { unit } from 'mobile-ui/grid/unit';
import { Toggle } from 'mobile-ui/list-table/Toggle';
import { Text } from 'mobile-ui/typography/Text';
import { StyleSheet, View } from 'react-native';
import { SettingsCard } from './SettingsCard';

interface IPushRowProps {
  isOn: boolean;
  disabled: boolean;
  onChange: (isOn: boolean) => void;
}

export function PushRow({ isOn, disabled, onChange }: IPushRowProps) {
  const t = useTranslation('NOTIFICATION.CONTROL_PANEL.PERMISSIONS.PUSH');
  const quiet = useColor('Text', 'MediumGray');
  return (
    <SettingsCard style={styles.row}>
      <View style={styles.texts}>
        <Text.Subtitle3>{t('TITLE')}</Text.Subtitle3>
        <Text.Body2 color={quiet} numberOfLines={1}>
          {t('DESCRIPTION')}
        </Text.Body2>
      </View>
      <Toggle
        value={isOn}
        onValueChange={onChange}
        disabled={disabled}
        accessibilityLabel={t('TITLE')}
        testID="detox-push-toggle"
      />
    </SettingsCard>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: unit(2), padding: unit(2) },
  texts: { flex: 1 },
});
