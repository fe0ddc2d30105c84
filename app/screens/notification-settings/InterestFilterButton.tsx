import { useTranslation } from 'app/config/translations/useTranslation';
import { NavigationService } from 'app/navigation/NavigationService';
import { ADVANCED_NOTIFICATION_SETTINGS } from 'app/navigation/routes/notification-settings';
import { useColor } from 'mobile-ui/colors/useColor';
import { Icon } from 'mobile-ui/icons/Icon';
import { IconName } from 'mobile-ui/icons/IconName';
import { MIN_TOUCH_SIZE } from 'mobile-ui/touchable/MIN_TOUCH_SIZE';
import { Touchable } from 'mobile-ui/touchable/Touchable';
import { Text } from 'mobile-ui/typography/Text';
import { StyleSheet } from 'react-native';
import type { CategoryRouteData } from './CategoryRouteData';

interface IInterestFilterButtonProps extends Omit<CategoryRouteData, 'title'> {
  name: string;
}

/** Leads to the sub-categories of a category. */
export function InterestFilterButton({ parentId, name, pushEnabled }: IInterestFilterButtonProps) {
  const t = useTranslation('NOTIFICATION.CONTROL_PANEL.INTEREST_FILTER');
  const primary = useColor('Primary');
  const data: CategoryRouteData = { parentId, pushEnabled, title: t('SCREEN_TITLE', { name }) };

  return (
    <Touchable
      accessibilityLabel={t('BUTTON_LABEL', { name })}
      behavior="opacity"
      onPress={() => NavigationService.navigate(ADVANCED_NOTIFICATION_SETTINGS, { data })}
      style={styles.button}
    >
      <Text.Subtitle3 color={primary}>{t('BUTTON')}</Text.Subtitle3>
      <Icon name={IconName.RightAngle} size={20} />
    </Touchable>
  );
}

const styles = StyleSheet.create({
  button: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', minHeight: MIN_TOUCH_SIZE },
});
