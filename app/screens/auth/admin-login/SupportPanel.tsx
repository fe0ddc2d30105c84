import { useAuthentication } from 'app/components/auth/useAuthentication';
import { I18n } from 'app/config/translations/I18n';
import { useTranslation } from 'app/config/translations/useTranslation';
import { useSingleFlight } from 'app/hooks/useSingleFlight';
import { useSystemAlert } from 'app/navigation/useSystemAlert';
import { Color } from 'mobile-ui/colors/Color';
import { baseTokens } from 'mobile-ui/corvel/tokens/baseTokens';
import { unit } from 'mobile-ui/grid/unit';
import { Icon } from 'mobile-ui/icons/Icon';
import { IconName } from 'mobile-ui/icons/IconName';
import { Touchable } from 'mobile-ui/touchable/Touchable';
import { Text } from 'mobile-ui/typography/Text';
import { StyleSheet, View } from 'react-native';
import { messageOf } from './useAdminLogin';

/** Whose account is open, and what support staff can do with it. */
export function SupportPanel() {
  const t = useTranslation('IMPERSONATE');
  const { profile, unlinkPhone } = useAuthentication();
  const showAlert = useSystemAlert();
  const phone = profile?.mobilePhoneData?.formatted || profile?.phoneNumber || t('USER_INFO.NONE');
  const facts = [
    [t('USER_INFO.ID'), profile?.id],
    [t('USER_INFO.NAME'), profile?.displayName],
    [t('USER_INFO.EMAIL'), profile?.email],
    [t('USER_INFO.PHONE'), phone],
  ];

  const unlink = useSingleFlight(() =>
    unlinkPhone().then(
      () => showAlert(t('ACTIONS.SUCCESS')),
      (error) => showAlert(t('ACTIONS.FAILURE'), messageOf(error)),
    ),
  );

  const confirmUnlinking = () =>
    showAlert(t('CONFIRM_TITLE'), t('ACTIONS.UNLINK_PHONE.CONFIRMATION'), [
      { text: I18n.t('UTILS.CANCEL'), style: 'cancel' },
      { text: I18n.t('UTILS.CONFIRM'), style: 'destructive', onPress: unlink },
    ]);

  return (
    <View style={styles.panel}>
      <Text.Headline3 role="heading" color={baseTokens.color.feedback.positive.pure}>
        {t('COMPLETE')}
      </Text.Headline3>
      <View>
        {facts.map(([label, value = '']) => (
          <Text.Body1 key={label} selectable>{`${label}: ${value}`}</Text.Body1>
        ))}
      </View>
      <View style={styles.separator} />
      <Text.Headline3 role="heading">{t('ACTIONS.TITLE')}</Text.Headline3>
      <Text.Body2 color={Color.Semantic.Danger}>{t('ACTIONS.CAUTION')}</Text.Body2>
      <Touchable accessibilityLabel={t('ACTIONS.UNLINK_PHONE.LABEL')} style={styles.action} onPress={confirmUnlinking}>
        <View style={styles.actionTexts}>
          <Text.Body1>{t('ACTIONS.UNLINK_PHONE.LABEL')}</Text.Body1>
          <Text.Caption color={Color.Text.MediumGray}>{t('ACTIONS.UNLINK_PHONE.DESCRIPTION')}</Text.Caption>
        </View>
        <Icon name={IconName.RightAngle} size={20} color={Color.Text.MediumGray} />
      </Touchable>
    </View>
  );
}

const styles = StyleSheet.create({
  panel: { gap: unit(2) },
  separator: { height: StyleSheet.hairlineWidth, backgroundColor: Color.Border },
  action: { flexDirection: 'row', alignItems: 'center', paddingVertical: unit(1) },
  actionTexts: { flex: 1 },
});
