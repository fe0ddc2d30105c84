import { useTranslation } from 'app/config/translations/useTranslation';
import type { NotificationCategory, NotificationChannels } from 'app/services/notifications/NotificationPreferences';
import { useColor } from 'mobile-ui/colors/useColor';
import { unit } from 'mobile-ui/grid/unit';
import { Toggle } from 'mobile-ui/list-table/Toggle';
import { MIN_TOUCH_SIZE } from 'mobile-ui/touchable/MIN_TOUCH_SIZE';
import { Text } from 'mobile-ui/typography/Text';
import { StyleSheet, View } from 'react-native';
import { InterestFilterButton } from './InterestFilterButton';

interface ISettingsCategoryCellProps extends NotificationCategory {
  /** The switches above this category: a channel that is off there has no line here. */
  general?: NotificationChannels;
  pushEnabled: boolean;
  update: (id: NotificationCategory['id'], channels: NotificationChannels) => void;
}

const LABEL_KEYS = { push: 'CHANNELS_TYPES.PUSH', email: 'CHANNELS_TYPES.EMAIL' } as const;

export function SettingsCategoryCell(props: ISettingsCategoryCellProps) {
  const { id, name, subTitle, channels, subCategories, general, pushEnabled, update } = props;
  const t = useTranslation('NOTIFICATION.CONTROL_PANEL');
  const quiet = useColor('Text', 'MediumGray');
  const shown = shownChannels(channels, general);
  const hasChoices = Boolean(subCategories?.length) && shown.some((channel) => channels[channel]);

  return (
    <View style={styles.cell}>
      <View style={styles.texts}>
        <Text.Subtitle3 role="heading">{name}</Text.Subtitle3>
        {subTitle ? <Text.Body2 color={quiet}>{subTitle}</Text.Body2> : null}
      </View>
      {shown.map((channel) => (
        <View key={channel} style={styles.line}>
          <Text.Body1>{t(LABEL_KEYS[channel])}</Text.Body1>
          <Toggle
            value={channels[channel]}
            onValueChange={(isOn) => update(id, { ...channels, [channel]: isOn })}
            disabled={channel === 'push' && !pushEnabled}
            accessibilityLabel={t('CHANNEL_SWITCH', { name, channel: t(LABEL_KEYS[channel]) })}
          />
        </View>
      ))}
      {hasChoices && <InterestFilterButton parentId={id} name={name} pushEnabled={pushEnabled} />}
    </View>
  );
}

/** The category's channels in their own order, without those that `general` switches off or the app doesn't know. */
function shownChannels(channels: NotificationChannels, general?: NotificationChannels) {
  return Object.keys(channels)
    .filter((key) => key === 'push' || key === 'email')
    .filter((channel) => !general || general[channel]);
}

const styles = StyleSheet.create({
  cell: { paddingHorizontal: unit(2), paddingTop: unit(2), paddingBottom: unit(1) },
  texts: { marginBottom: unit(1) },
  line: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', minHeight: MIN_TOUCH_SIZE },
});
