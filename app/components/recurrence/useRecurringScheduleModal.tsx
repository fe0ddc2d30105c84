import { RecurrenceAT } from 'app/analytics/trackers/RecurrenceAT';
import { DEFAULT_FREQUENCY, toFrequency } from 'app/services/recurrence/Frequency';
import type { RecurrenceAppointmentData } from 'app/services/recurrence/RecurringSchedule';
import { useAppDispatch } from 'app/store/hooks/useAppDispatch';
import { useAppSelector } from 'app/store/hooks/useAppSelector';
import { RecurrenceActionCreator } from 'app/store/recurrence/RecurrenceActionCreator';
import { recurrenceSelector } from 'app/store/recurrence/recurrenceSelector';
import { SessionCardColors } from 'mobile-ui/colors/BookingColors';
import { Text } from 'mobile-ui/typography/Text';
import { ConfirmationFrame } from './ConfirmationFrame';
import { RecurrenceDetails } from './RecurrenceDetails';
import { recurrenceTranslation as t } from './recurrenceTranslation';
import { ConfirmationSheetIDs, useConfirmationSheet } from './useConfirmationSheet';
import { useRecurringSchedule } from './useRecurringSchedule';

/** The sheet that confirms a series at the session's own weekday and time. */
export function useRecurringScheduleModal(appointmentData: RecurrenceAppointmentData, from?: string) {
  return useConfirmationSheet(
    ConfirmationSheetIDs.Series,
    () => RecurrenceAT.recurrenceCloseAlert({ from }),
    (close) => (
      <RecurringScheduleConfirmation appointmentData={appointmentData} trackingFrom={from} onCloseModal={close} />
    ),
  );
}

export interface IConfirmationProps {
  appointmentData: RecurrenceAppointmentData;
  trackingFrom?: string;
  onCloseModal: () => void;
}

function RecurringScheduleConfirmation({ appointmentData, trackingFrom, onCloseModal }: IConfirmationProps) {
  const dispatch = useAppDispatch();
  const { recurringSchedule, schedule, frequency: stored } = useRecurringSchedule(trackingFrom);
  const { error } = useAppSelector(recurrenceSelector);
  // The frequency that the card shows, even if another screen has cleared the store's.
  const frequency = toFrequency(stored) ?? DEFAULT_FREQUENCY;

  function goBack() {
    RecurrenceAT.recurrenceCancelButtonClick({ from: trackingFrom });
    dispatch(RecurrenceActionCreator.setRecurrenceConfirmation(false));
    onCloseModal();
  }

  return (
    <ConfirmationFrame
      title={t('MODAL.TITLE')}
      isLoading={schedule.isLoading}
      loadingText={t('MODAL.LOADING')}
      confirmText={t(error ? 'MODAL.TRY_AGAIN' : 'MODAL.CONFIRM_BUTTON')}
      backText={t('MODAL.BACK_BUTTON')}
      onConfirm={() => recurringSchedule(appointmentData, frequency)}
      onBack={goBack}
      testID="RecurringScheduleConfirmation"
    >
      <RecurrenceDetails appointmentData={appointmentData} frequency={frequency} />
      <Text.Body3>
        {t('MODAL.PREFIX_BODY')} <Text.Body3 weight="600">{t('MODAL.HIGHLIGHTED_BODY')}</Text.Body3>{' '}
        {t('MODAL.SUFFIX_BODY')}
      </Text.Body3>
      <Text.Body3 color={SessionCardColors.text}>{t('MODAL.NOTES')}</Text.Body3>
    </ConfirmationFrame>
  );
}
