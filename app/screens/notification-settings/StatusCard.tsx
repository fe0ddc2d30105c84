import partial from 'app/assets/images/crescent-moon.svg';
import { useTranslation } from 'app/config/translations/useTranslation';
import { Image } from 'app/platform/Image';
import { StatusColors } from 'mobile-ui/colors/StatusColors';
import { useColor } from 'mobile-ui/colors/useColor';
import { unit } from 'mobile-ui/grid/unit';
import { VelmoriTag } from 'mobile-ui/tag/VelmoriTag';
import { Text } from 'mobile-ui/typography/Text';
import { StyleSheet, View } from 'react-native';
import disabled from './assets/disabled.svg';
import enabled from './assets/enabled.svg';
import type { DisplayState } from './displayStateOf';
import { SettingsCard } from './SettingsCard';
import { SmallButton } from './SmallButton';

interface IStatusCardProps {
  state: DisplayState;
  onOpenSettings: () => void;
}

const looks = {
  ENABLED: { picture: enabled, tag: StatusColors.Green },
  PARTIAL: { picture: partial, tag: StatusColors.Amber },
  DISABLED: { picture: disabled, tag: StatusColors.Red },
};

export function StatusCard({ state, onOpenSettings }: IStatusCardProps) {
  const t = useTranslation('NOTIFICATION.CONTROL_PANEL.PERMISSIONS.FEEDBACK');
  const quiet = useColor('Text', 'MediumGray');
  const { picture, tag } = looks[state];

  return (
    <SettingsCard style={styles.card}>
      <Image source={picture} style={styles.picture} />
      <View style={styles.column}>
        <View style={styles.titleRow}>
          <Text.Subtitle3 role="heading">{t('TITLE')}</Text.Subtitle3>
          <VelmoriTag {...tag} text={t(`${state}.TAG`)} weight="600" containerStyle={styles.tag} />
        </View>
        <Text.Body2 color={quiet} height={20}>
          {t(`${state}.TEXT`)}
        </Text.Body2>
        {state !== 'ENABLED' && <SmallButton text={t('BUTTON')} onPress={onOpenSettings} />}
      </View>
    </SettingsCard>
  );
}

const styles = StyleSheet.create({
  card: { flexDirection: 'row', gap: unit(1.5), padding: unit(2) },
  picture: { width: unit(4), height: unit(4) },
  column: { flex: 1, gap: unit(1) },
  titleRow: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: unit(1),
  },
  tag: { height: 'auto', paddingHorizontal: unit(1.5) },
});
