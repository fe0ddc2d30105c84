import { RecurrenceAT } from 'app/analytics/trackers/RecurrenceAT';
import { ConfirmationFrame } from 'app/components/recurrence/ConfirmationFrame';
import { ConfirmationSheetIDs, useConfirmationSheet } from 'app/components/recurrence/useConfirmationSheet';
import { useTranslation } from 'app/config/translations/useTranslation';
import type { RecurringSchedule } from 'app/services/recurrence/RecurringSchedule';
import { useAppDispatch } from 'app/store/hooks/useAppDispatch';
import { useAppSelector } from 'app/store/hooks/useAppSelector';
import { RecurrenceActionCreator } from 'app/store/recurrence/RecurrenceActionCreator';
import { recurrenceSelector } from 'app/store/recurrence/recurrenceSelector';
import { formatDate } from 'app/utils/dates';
import { Text } from 'mobile-ui/typography/Text';
import { useState } from 'react';
import { useRecurringSessions } from '../useRecurringSessions';
import { SeriesDetails } from './SeriesDetails';

export function useEditingConfirmationModal(recurrence: RecurringSchedule) {
  return useConfirmationSheet(
    ConfirmationSheetIDs.Editing,
    () => RecurrenceAT.editingModalCloseAlert(),
    (close) => <EditingConfirmation recurrence={recurrence} onCloseModal={close} />,
  );
}

function EditingConfirmation({
  recurrence,
  onCloseModal,
}: {
  recurrence: RecurringSchedule;
  onCloseModal: () => void;
}) {
  const t = useTranslation('RECURRING_SESSIONS.EDITING.MODAL');
  const dispatch = useAppDispatch();
  const { editRecurrence } = useRecurringSessions({ onDismiss: onCloseModal });
  const { date, frequency, isLoading } = useAppSelector(recurrenceSelector).edit;
  // Every outcome closes the sheet, which must not offer its button again on the way down.
  const [isSent, setIsSent] = useState(false);

  function confirm() {
    setIsSent(true);
    void editRecurrence(recurrence.id, frequency, date);
  }

  function goBack() {
    RecurrenceAT.editingModalBackButtonClick();
    dispatch(RecurrenceActionCreator.edit.setRecurrenceConfirmation(false));
    onCloseModal();
  }

  return (
    <ConfirmationFrame
      title={t('TITLE')}
      isLoading={isLoading || isSent}
      loadingText={t('LOADING')}
      confirmText={t('ACTIONS.CONFIRM')}
      backText={t('ACTIONS.BACK')}
      onConfirm={confirm}
      onBack={goBack}
      testID="EditingConfirmation"
    >
      <Text.Body2>
        {t('BODY_PREFIX')}{' '}
        <Text.Body2 weight="700">{t('BODY', { date: date ? formatDate(date, t('BODY_DATE_FORMAT')) : '' })}</Text.Body2>
      </Text.Body2>
      <Text.Subtitle2 weight="600">{t('DETAILS_CARD_TITLE')}</Text.Subtitle2>
      {recurrence.professional && date && (
        <SeriesDetails withConfirmation professional={recurrence.professional} date={date} frequency={frequency} />
      )}
      <Text.Body2>{t('CONFIRM_RECURRING')}</Text.Body2>
    </ConfirmationFrame>
  );
}
