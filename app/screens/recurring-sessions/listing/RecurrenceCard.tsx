import { RecurrenceAT } from 'app/analytics/trackers/RecurrenceAT';
import defaultAvatar from 'app/assets/images/bg-avatar-appointment.svg';
import { ClockIcon } from 'app/components/booking/ClockIcon';
import { leaveToSessions } from 'app/components/booking/leaveToSessions';
import { ActionButton } from 'app/components/booking/session-card/ActionButton';
import { SessionCard } from 'app/components/booking/session-card/SessionCard';
import { InPersonSessionIcon, OnlineSessionIcon } from 'app/components/booking/session-card/SessionIcons';
import { MiniAvatar } from 'app/components/legacy/MiniAvatar';
import { recurrenceTranslation } from 'app/components/recurrence/recurrenceTranslation';
import { translateType } from 'app/config/tables/translateType';
import type { Identifier } from 'app/services/Identifier';
import { toFrequency } from 'app/services/recurrence/Frequency';
import type { RecurringSchedule } from 'app/services/recurrence/RecurringSchedule';
import { formatDate } from 'app/utils/dates';
import { sentenceCase } from 'app/utils/letterCase';
import { SessionCardColors } from 'mobile-ui/colors/BookingColors';
import { unit } from 'mobile-ui/grid/unit';
import { Text } from 'mobile-ui/typography/Text';
import { useEffect } from 'react';
import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { recurringSessionsTranslation as t } from '../recurringSessionsTranslation';

interface IRecurrenceCardProps {
  recurrence: RecurringSchedule;
  onEdit: () => void;
  onDelete: () => void;
  testID: string;
}

/** One series. While the server is still at work on it, it can be neither changed nor deleted. */
export function RecurrenceCard({ recurrence, onEdit, onDelete, testID }: IRecurrenceCardProps) {
  const { id, blockedAt, originSessionDate, professional } = recurrence;
  const frequency = toFrequency(recurrence.frequency);
  const weekday = sentenceCase(formatDate(originSessionDate, 'dddd'));
  const rhythm = frequency ? `${weekday} - ${recurrenceTranslation(`CARD.FREQUENCY.${frequency}`)}` : weekday;
  const time = formatDate(originSessionDate, 'HH:mm');

  return (
    <SessionCard
      showToggleIcon
      badgeText={t('CARD.BADGE')}
      label={`${rhythm}, ${time}, ${professional?.displayName}`}
      header={<RecurrenceInfoCard recurrence={recurrence} rhythm={rhythm} time={time} />}
      content={
        blockedAt ? <ProcessingCard recurrenceId={id} /> : <BodyCardActions onEdit={onEdit} onDelete={onDelete} />
      }
      testID={testID}
    />
  );
}

function RecurrenceInfoCard({
  recurrence,
  rhythm,
  time,
}: {
  recurrence: RecurringSchedule;
  rhythm: string;
  time: string;
}) {
  const { professional, professionalAddress } = recurrence;
  return (
    <View style={styles.header} testID="RecurrenceInfoCard">
      <MiniAvatar
        uri={professional?.imageUrl}
        source={defaultAvatar}
        size={unit(5)}
        badge={professionalAddress ? <InPersonSessionIcon /> : <OnlineSessionIcon />}
      />
      <View style={styles.fill}>
        <Text.Body2 weight="700" color={SessionCardColors.text}>
          {rhythm}
        </Text.Body2>
        <Text.Body2 color={SessionCardColors.text} numberOfLines={1}>
          {professional?.displayName}
        </Text.Body2>
      </View>
      <View style={styles.side}>
        <View style={styles.time}>
          <ClockIcon color={SessionCardColors.neutralDark02} width={19} height={20} />
          <Text.Body2 weight="700" color={SessionCardColors.text}>
            {time}
          </Text.Body2>
        </View>
        <Text.Body3 color={SessionCardColors.text} numberOfLines={1}>
          {translateType(professional?.mainType)}
        </Text.Body3>
      </View>
    </View>
  );
}

function BodyCardActions({ onEdit, onDelete }: Pick<IRecurrenceCardProps, 'onEdit' | 'onDelete'>) {
  return (
    <View style={styles.body}>
      <ActionButton
        inverted
        text={t('CARD.BODY_ACTIONS.DELETE')}
        style={styles.fill}
        testID="BodyCardActions-delete-button"
        onPress={onDelete}
      />
      <ActionButton
        text={t('CARD.BODY_ACTIONS.EDIT')}
        style={styles.fill}
        testID="BodyCardActions-edit-button"
        onPress={onEdit}
      />
    </View>
  );
}

function ProcessingCard({ recurrenceId }: { recurrenceId: Identifier }) {
  useEffect(() => RecurrenceAT.processingCardView({ recurrenceId }), [recurrenceId]);

  function showSessions() {
    RecurrenceAT.processingCardNavMySessions({ recurrenceId });
    leaveToSessions();
  }

  return (
    <View style={styles.body} testID="ProcessingCard">
      <ActivityIndicator size={24} color={SessionCardColors.primary} aria-hidden />
      <Text.Body2 color={SessionCardColors.text} style={styles.fill}>
        {t('CARD.PROCESSING_TEXT')}{' '}
        <Text.Body2
          role="link"
          color={SessionCardColors.primary}
          style={styles.link}
          testID="next-sessions-link"
          onPress={showSessions}
        >
          {t('CARD.PROCESSING_LINK')}
        </Text.Body2>
      </Text.Body2>
    </View>
  );
}

const styles = StyleSheet.create({
  // The card's toggle lies behind it.
  header: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    gap: unit(1.5),
    marginRight: unit(2),
    pointerEvents: 'none',
  },
  fill: { flex: 1 },
  side: { maxWidth: '28%', alignItems: 'flex-end' },
  time: { flexDirection: 'row', alignItems: 'center', gap: unit(0.25) },
  body: { alignSelf: 'stretch', flexDirection: 'row', alignItems: 'center', gap: unit(2), paddingVertical: unit(2) },
  link: { textDecorationLine: 'underline' },
});
