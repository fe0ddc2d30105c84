import { INTERACTION_TYPE } from 'app/analytics/tables/INTERACTION_TYPE';
import { openCustomSchedule } from 'app/components/recurrence/openCustomSchedule';
import { RecurringScheduleCard } from 'app/components/recurrence/RecurringScheduleCard';
import { recurrenceTranslation } from 'app/components/recurrence/recurrenceTranslation';
import { ThanksPicture } from 'app/components/session-rating/sheetParts';
import { useTranslation } from 'app/config/translations/useTranslation';
import type { SessionRating } from 'app/services/ratings/SessionRating';
import type { RecurrenceAppointmentData } from 'app/services/recurrence/RecurringSchedule';
import { formatDate } from 'app/utils/dates';
import { unit } from 'mobile-ui/grid/unit';
import { Text } from 'mobile-ui/typography/Text';
import { StyleSheet, View } from 'react-native';
import { usePostSessionRatingProvider } from '../ControllerProvider';
import { POST_SESSION_RATING_MODAL_PARAMS as PARAMS } from '../PostSessionRatingAT';
import { ContainerLayout, type IStepProps } from './ContainerLayout';
import { useWaysForward } from './useWaysForward';

export function StepRecurringSchedule({ step, testID = 'RecurringSchedule' }: IStepProps) {
  const t = useTranslation('POST_SESSION_RATING.RECURRING_SCHEDULE');
  const appointment = appointmentOf(usePostSessionRatingProvider().data);
  const { from, leaveTo } = useWaysForward();

  function chooseAnotherTime(session: RecurrenceAppointmentData) {
    openCustomSchedule(session, from);
    leaveTo(PARAMS.RECURRING_CUSTOM_SCHEDULE);
  }

  return (
    <ContainerLayout step={step}>
      <View style={styles.thanks}>
        <ThanksPicture size={unit(3)} testID={`${testID}-NextSession-image`} />
        <Text.Subtitle1 role="heading" weight="600" testID={`${testID}-NextSession-Subtitle`}>
          {t('RATING_THANKS')}
        </Text.Subtitle1>
      </View>
      {appointment && (
        <View style={styles.card}>
          <RecurringScheduleCard
            appointmentData={appointment}
            trackingFrom={from}
            secondaryButtonText={t('SCHEDULE_OTHER_TIME')}
            replaceSecondaryTrackingConfig={{ interaction: INTERACTION_TYPE.ProfessionalSchedule }}
            showHeaderCard={false}
            showContentTitle={false}
            showCustomScheduleLink={false}
            enableFooterSpacing={false}
            testID={`${testID}-recurring-schedule-card`}
            onPrimaryButtonPress={() => leaveTo(PARAMS.RECURRING_SCHEDULE)}
            onSecondaryButtonPress={() => chooseAnotherTime(appointment)}
          />
        </View>
      )}
    </ContainerLayout>
  );
}

function appointmentOf({ sessionId, sessionDate, professional }: SessionRating): RecurrenceAppointmentData | undefined {
  if (!sessionId || !sessionDate || !professional) return undefined;
  const { id, name, avatar } = professional;
  const date = formatDate(sessionDate, recurrenceTranslation('CARD.ORIGINAL_DATE_FORMAT'));
  return { id: sessionId, professional: { id, name, avatar }, date };
}

const styles = StyleSheet.create({
  thanks: { flexDirection: 'row', alignItems: 'center', gap: unit(1) },
  // The sheet has margins of its own, so the card's padding is taken back.
  card: { margin: -unit(3), marginTop: -unit(2) },
});
