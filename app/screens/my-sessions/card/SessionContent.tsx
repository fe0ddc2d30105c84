import { useTranslation } from 'app/config/translations/useTranslation';
import { clipboard } from 'app/platform/clipboard';
import { vibration } from 'app/platform/vibration';
import { MySessionsATs } from 'app/screens/my-sessions/MySessionsATs';
import { ruleFooterMainLine, ruleMainLineFirstAction } from 'app/screens/my-sessions/rules/actionLines';
import { addressLine } from 'app/screens/my-sessions/rules/address';
import { MySessionButtonAction } from 'app/screens/my-sessions/rules/MySessionButtonAction';
import { parseInstant } from 'app/services/appointments/parseInstant';
import { SessionCardColors } from 'mobile-ui/colors/BookingColors';
import { Icon } from 'mobile-ui/corvel/Icon';
import { resolveColor } from 'mobile-ui/corvel/tokens/resolveColor';
import { unit } from 'mobile-ui/grid/unit';
import { useHasLargeLetters } from 'mobile-ui/responsive/useHasLargeLetters';
import { Touchable } from 'mobile-ui/touchable/Touchable';
import { Text } from 'mobile-ui/typography/Text';
import { StyleSheet, View } from 'react-native';
import { CardActionButton } from './actions/CardActionButton';
import { useCardSession } from './SessionCardContext';

/** The rules say which actions stand where; each action still decides whether it shows. */
export function SessionContent({ invitesToReception }: { invitesToReception?: boolean }) {
  const { appointment, variant } = useCardSession();
  const hasLargeLetters = useHasLargeLetters();
  const firstAction = ruleMainLineFirstAction(appointment, variant);
  const { footerActions, footerStyle } = ruleFooterMainLine(appointment, variant);
  return (
    <View style={styles.content}>
      <InfoLineContent />
      <View style={hasLargeLetters ? styles.stack : styles.line}>
        {firstAction && <CardActionButton type={firstAction} style={!hasLargeLetters && styles.fill} />}
        <CardActionButton type={MySessionButtonAction.Chat} style={!hasLargeLetters && !firstAction && styles.fill} />
      </View>
      <CardActionButton type={MySessionButtonAction.ScheduleSession} />
      {invitesToReception && <CardActionButton type={MySessionButtonAction.InitialReception} />}
      <AddressDetailsCopyAction />
      {footerActions.length > 0 && (
        <View style={[styles.line, footerStyle]}>
          {footerActions.map((action) => (
            <CardActionButton key={action.type} {...action} />
          ))}
        </View>
      )}
    </View>
  );
}

function InfoLineContent() {
  const t = useTranslation('MY_SESSIONS.INVITATION.EXPIRATION.INFO');
  const { status, inviteExpirationDate } = useCardSession().appointment;
  if (status !== 'invite' || !inviteExpirationDate) return null;
  const color = resolveColor('neutral.dark.300');
  return (
    <Text.Body3 color={color} align="center">
      {t('MESSAGE')}{' '}
      <Text.Body3 color={color} weight="600">
        {parseInstant(inviteExpirationDate).format(t('DATE_FORMAT'))}
      </Text.Body3>
    </Text.Body3>
  );
}

function AddressDetailsCopyAction() {
  const t = useTranslation('MY_SESSIONS');
  const { appointment, defaultPayloadTracking } = useCardSession();
  if (!appointment.professionalAddress) return null;
  const line = addressLine(appointment.professionalAddress);

  function copy() {
    void clipboard.copy(line);
    vibration.vibrate(100);
    MySessionsATs.copyAddress(defaultPayloadTracking);
  }

  return (
    <View style={styles.address}>
      <Text.Body3 color={SessionCardColors.text}>{t('ACTIONS.ADDRESS_IN_PERSON')}</Text.Body3>
      <View style={styles.addressBox}>
        <Text.Body3 color={SessionCardColors.text} style={styles.fill}>
          {line}
        </Text.Body3>
        <Touchable accessibilityLabel={t('COPY_ADDRESS')} hitSlop={unit(1.5)} borderless onPress={copy}>
          <Icon name="copy" color={SessionCardColors.primary} />
        </Touchable>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  content: { alignSelf: 'stretch', gap: unit(2), paddingVertical: unit(2) },
  line: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: unit(2),
  },
  stack: { gap: unit(1) },
  fill: { flex: 1 },
  address: { gap: unit(1) },
  addressBox: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: unit(3),
    padding: unit(1),
    borderWidth: 1,
    borderRadius: 4,
    borderColor: SessionCardColors.neutralColorLight,
  },
});
