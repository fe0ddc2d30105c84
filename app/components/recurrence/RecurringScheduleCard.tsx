import type { Tracker } from 'app/analytics/createActionTracker';
import { RecurrenceAT } from 'app/analytics/trackers/RecurrenceAT';
import { leaveToSessions } from 'app/components/booking/leaveToSessions';
import { DEFAULT_FREQUENCY } from 'app/services/recurrence/Frequency';
import type { RecurrenceAppointmentData } from 'app/services/recurrence/RecurringSchedule';
import { useAppDispatch } from 'app/store/hooks/useAppDispatch';
import { useAppSelector } from 'app/store/hooks/useAppSelector';
import { RecurrenceActionCreator } from 'app/store/recurrence/RecurrenceActionCreator';
import { recurrenceSelector } from 'app/store/recurrence/recurrenceSelector';
import { sentenceCase } from 'app/utils/letterCase';
import { SessionCardColors } from 'mobile-ui/colors/BookingColors';
import { Color } from 'mobile-ui/colors/Color';
import { unit } from 'mobile-ui/grid/unit';
import { Touchable } from 'mobile-ui/touchable/Touchable';
import { Text } from 'mobile-ui/typography/Text';
import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { AnswerButtons } from './ConfirmationFrame';
import { FrequencySelection } from './FrequencySelection';
import { openCustomSchedule } from './openCustomSchedule';
import { RecurrenceDetails } from './RecurrenceDetails';
import { RecurrenceArrowsIcon, SuccessCheckIcon } from './RecurrenceIcons';
import { recurrenceTranslation as t } from './recurrenceTranslation';
import { useHandover } from './useHandover';
import { useRecurringScheduleModal } from './useRecurringScheduleModal';

interface IRecurringScheduleCardProps {
  appointmentData: RecurrenceAppointmentData;
  trackingFrom?: string;
  primaryButtonText?: string;
  secondaryButtonText?: string;
  /** Runs before the confirmation opens, and may remove the card. */
  onPrimaryButtonPress?: () => void;
  /** Runs instead of opening the user's sessions. */
  onSecondaryButtonPress?: () => void;
  replaceSecondaryTrackingConfig?: Parameters<Tracker>[1];
  showHeaderCard?: boolean;
  showContentTitle?: boolean;
  showCustomScheduleLink?: boolean;
  enableFooterSpacing?: boolean;
  testID?: string;
}

/** Offers to repeat a session. It takes no route hooks, since the rating sheet shows it outside the navigators. */
export function RecurringScheduleCard({
  appointmentData,
  trackingFrom: from,
  showHeaderCard = true,
  showContentTitle = true,
  showCustomScheduleLink = true,
  enableFooterSpacing = true,
  testID = 'RecurringScheduleCard',
  ...props
}: IRecurringScheduleCardProps) {
  const dispatch = useAppDispatch();
  const { frequency } = useAppSelector(recurrenceSelector);
  const { openModal } = useRecurringScheduleModal(appointmentData, from);

  useEffect(() => {
    dispatch(RecurrenceActionCreator.setRecurrenceFrequency(DEFAULT_FREQUENCY));
  }, [dispatch]);
  useEffect(() => RecurrenceAT.recurrenceCardView({ from }), [from]);

  function chooseFrequency(chosen: string) {
    RecurrenceAT.selectRecurrenceFrequency({ from, frequency: chosen });
    dispatch(RecurrenceActionCreator.setRecurrenceFrequency(chosen));
  }

  const accept = useHandover(() => {
    RecurrenceAT.recurrenceOpenAlert({ from });
    dispatch(RecurrenceActionCreator.setRecurrenceConfirmation(true));
    props.onPrimaryButtonPress?.();
  }, openModal);

  function decline() {
    RecurrenceAT.recurrenceCardNotNowButtonClick({ from }, props.replaceSecondaryTrackingConfig);
    (props.onSecondaryButtonPress ?? leaveToSessions)();
  }

  function chooseAnotherTime() {
    RecurrenceAT.customScheduleLinkClick({ from });
    openCustomSchedule(appointmentData, from);
  }

  const link = showCustomScheduleLink && (
    <Touchable
      accessibilityLabel={t('CARD.CUSTOM_SCHEDULE')}
      hitSlop={unit(1.5)}
      style={styles.link}
      testID={`${testID}-custom-schedule-link`}
      onPress={chooseAnotherTime}
    >
      <Text.Body2 weight="700" color={SessionCardColors.primary} style={styles.underlined}>
        {t('CARD.CUSTOM_SCHEDULE')}
      </Text.Body2>
    </Touchable>
  );

  return (
    <View style={[styles.stack, enableFooterSpacing && styles.footerSpace]}>
      {showHeaderCard && (
        <View style={[styles.box, styles.header]} testID={`${testID}-header-card`}>
          <SuccessCheckIcon />
          <Text.Headline3 role="heading" weight="600" style={styles.shrinking}>
            {t('CARD.HEADER_TITLE')}
          </Text.Headline3>
        </View>
      )}
      <View style={styles.box} testID={testID}>
        {showContentTitle && (
          <View style={styles.title}>
            <RecurrenceArrowsIcon />
            <Text.Body1 role="heading" weight="700">
              {t('CARD.TITLE')}
            </Text.Body1>
          </View>
        )}
        <View style={styles.group}>
          <Text.Body1 weight="600">{t('CARD.SUBTITLE')}</Text.Body1>
          <Text.Body3>{t('CARD.DESCRIPTION')}</Text.Body3>
          <Text.Body3>{t('CARD.DETAILS')}</Text.Body3>
        </View>
        <RecurrenceDetails appointmentData={appointmentData} link={link} />
        <View style={styles.group}>
          <Text.Subtitle2 weight="600">{t('CARD.FREQUENCY_LABEL')}</Text.Subtitle2>
          <FrequencySelection
            selected={frequency || DEFAULT_FREQUENCY}
            testID={testID}
            onSelectedValueChange={chooseFrequency}
          />
        </View>
        <AnswerButtons
          primary={{
            text: sentenceCase(props.primaryButtonText ?? t('CARD.ACTIONS.CONTINUE')),
            onPress: accept,
            testID: `${testID}-primary-btn`,
          }}
          secondary={{
            text: sentenceCase(props.secondaryButtonText ?? t('CARD.ACTIONS.NOT_NOW')),
            onPress: decline,
            testID: `${testID}-secondary-btn`,
          }}
        />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  stack: { alignSelf: 'stretch', gap: unit(2) },
  footerSpace: { marginBottom: unit(2) },
  box: { gap: unit(2), padding: unit(3), borderRadius: unit(1), backgroundColor: Color.White },
  header: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center' },
  shrinking: { flexShrink: 1 },
  title: { flexDirection: 'row', alignItems: 'center', gap: unit(1) },
  group: { gap: unit(1) },
  link: { alignSelf: 'flex-start', marginTop: unit(0.5) },
  underlined: { textDecorationLine: 'underline' },
});
