import { formatDayAppointment } from 'app/screens/my-sessions/rules/cardRules';
import type { Appointment } from 'app/services/appointments/Appointment';
import { SessionCardColors } from 'mobile-ui/colors/BookingColors';
import { Icon } from 'mobile-ui/corvel/Icon';
import { Text } from 'mobile-ui/typography/Text';
import { StyleSheet, View } from 'react-native';

interface ISessionTimeProps {
  appointment: Appointment;
  /** Shows the start that the professional proposes. */
  isReschedule?: boolean;
  color?: string;
}

export function SessionDate({ appointment, isReschedule, color }: ISessionTimeProps) {
  return <Fact icon="calendar" text={formatDayAppointment(appointment, isReschedule).dayFormatted} color={color} />;
}

export function SessionHour({ appointment, isReschedule, color }: ISessionTimeProps) {
  return <Fact icon="clock" text={formatDayAppointment(appointment, isReschedule).hourFormatted} color={color} />;
}

function Fact({
  icon,
  text,
  color = SessionCardColors.text,
}: {
  icon: 'calendar' | 'clock';
  text: string;
  color?: string;
}) {
  return (
    <View style={styles.row}>
      <Icon name={icon} size="sm" color={color} />
      <Text.Body3 weight="700" color={color} numberOfLines={1} adjustsFontSizeToFit>
        {text}
      </Text.Body3>
    </View>
  );
}

const styles = StyleSheet.create({ row: { flexDirection: 'row', alignItems: 'center', gap: 4 } });
