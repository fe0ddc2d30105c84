import defaultAvatar from 'app/assets/images/bg-avatar-appointment.svg';
import { InPersonSessionIcon, OnlineSessionIcon } from 'app/components/booking/session-card/SessionIcons';
import { MiniAvatar } from 'app/components/legacy/MiniAvatar';
import { translateType } from 'app/config/tables/translateType';
import { I18n } from 'app/config/translations/I18n';
import type { Appointment } from 'app/services/appointments/Appointment';
import { proposedStartOf } from 'app/services/appointments/proposedStartOf';
import { SessionCardColors } from 'mobile-ui/colors/BookingColors';
import { unit } from 'mobile-ui/grid/unit';
import { useHasLargeLetters } from 'mobile-ui/responsive/useHasLargeLetters';
import { Touchable } from 'mobile-ui/touchable/Touchable';
import { Text } from 'mobile-ui/typography/Text';
import { StyleSheet, View } from 'react-native';
import { useCardSession } from './SessionCardContext';
import { SessionDate, SessionHour } from './SessionTime';

const LINE = { color: SessionCardColors.text, numberOfLines: 1 };

/** Only the picture takes a press; the rest lets it through to the card, which opens and closes. */
export function SessionHeaderCard({
  data: appointment,
  testID = 'SessionHeaderCard',
}: {
  data: Appointment;
  testID?: string;
}) {
  const { goToProfessionalProfile } = useCardSession();
  const hasLargeLetters = useHasLargeLetters();
  const { professional, professionalName = '' } = appointment;
  const isReschedule = proposedStartOf(appointment) !== undefined;
  const hour = <SessionHour appointment={appointment} isReschedule={isReschedule} />;
  const duration = I18n.t(appointment.isHalfHourSession ? 'UTILS.DURATION_HALF' : 'UTILS.DURATION_FULL');

  return (
    <View testID={`${testID}-container`} style={styles.row}>
      <Touchable
        accessibilityLabel={I18n.t('MY_SESSIONS.OPEN_PROFILE', { name: professionalName })}
        hitSlop={unit(2)}
        behavior="opacity"
        onPress={() => goToProfessionalProfile()}
      >
        <MiniAvatar
          testID={`${testID}-avatar`}
          size={unit(5)}
          uri={professional?.imageUrl}
          source={defaultAvatar}
          badge={appointment.professionalAddress ? <InPersonSessionIcon /> : <OnlineSessionIcon />}
        />
      </Touchable>
      <View style={[styles.texts, !hasLargeLetters && styles.sideBySide]}>
        <View testID={`${testID}-middle-container`} style={[styles.column, !hasLargeLetters && styles.details]}>
          <View style={[styles.dateLine, isReschedule && styles.proposal]}>
            {isReschedule && <Text.Body3 {...LINE}>{`${I18n.t('MY_SESSIONS.NEW_TIME')}:`}</Text.Body3>}
            <SessionDate appointment={appointment} isReschedule={isReschedule} />
            {(!isReschedule || hasLargeLetters) && hour}
          </View>
          <Text.Body3 {...LINE}>{professionalName}</Text.Body3>
        </View>
        <View testID={`${testID}-right-container`} style={[styles.column, !hasLargeLetters && styles.side]}>
          {isReschedule ? !hasLargeLetters && hour : <Text.Body3 {...LINE}>{duration}</Text.Body3>}
          <Text.Body3 {...LINE} style={styles.type}>
            {translateType(professional?.mainType)}
          </Text.Body3>
        </View>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flex: 1, flexDirection: 'row', alignItems: 'center', pointerEvents: 'box-none' },
  texts: { flex: 1, gap: unit(1), marginVertical: unit(1), marginHorizontal: unit(2), pointerEvents: 'none' },
  sideBySide: { flexDirection: 'row', alignItems: 'center' },
  column: { gap: unit(1) },
  details: { flex: 1 },
  // With large letters the hour goes below the date.
  dateLine: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', columnGap: unit(1.5) },
  proposal: { columnGap: 4 },
  side: { alignItems: 'flex-end' },
  type: { minHeight: 16 },
});
