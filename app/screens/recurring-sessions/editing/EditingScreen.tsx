import { RecurrenceAT } from 'app/analytics/trackers/RecurrenceAT';
import { useShownProfessional } from 'app/components/booking/useShownProfessional';
import { ContentWrapper } from 'app/components/content-wrapper/ContentWrapper';
import { FrequencySelection } from 'app/components/recurrence/FrequencySelection';
import { useHandover } from 'app/components/recurrence/useHandover';
import { useTranslation } from 'app/config/translations/useTranslation';
import type { RecurringSessionsRoutes } from 'app/navigation/routes/recurring-sessions';
import { useRouteParams } from 'app/navigation/useRouteParams';
import { DEFAULT_FREQUENCY, toFrequency } from 'app/services/recurrence/Frequency';
import type { RecurringSchedule } from 'app/services/recurrence/RecurringSchedule';
import { useAppDispatch } from 'app/store/hooks/useAppDispatch';
import { useAppSelector } from 'app/store/hooks/useAppSelector';
import { findProfessionalById } from 'app/store/professionals/professionalThunks';
import { RecurrenceActionCreator } from 'app/store/recurrence/RecurrenceActionCreator';
import { recurrenceSelector } from 'app/store/recurrence/recurrenceSelector';
import type { Dayjs } from 'dayjs';
import { Text } from 'mobile-ui/typography/Text';
import { useEffect, useLayoutEffect } from 'react';
import { Guidance } from '../components/Guidance';
import { RecurrenceScreen } from '../components/RecurrenceScreen';
import { StartChooser } from '../components/StartChooser';
import { recurringSessionsTranslation } from '../recurringSessionsTranslation';
import { SeriesDetails } from './SeriesDetails';
import { useEditingConfirmationModal } from './useEditingConfirmationModal';

const testID = 'EditingScreen';
const choices = RecurrenceActionCreator.edit;

/** Moves a series to another weekday and time, or changes its frequency. */
export function EditingScreen() {
  const { recurrence } = useRouteParams<typeof RecurringSessionsRoutes.Editing>();
  return (
    <RecurrenceScreen title={recurringSessionsTranslation('NAV_TITLE')} testID={testID}>
      {recurrence ? <Editing key={recurrence.id} recurrence={recurrence} /> : <ContentWrapper disableStatusBar error />}
    </RecurrenceScreen>
  );
}

function Editing({ recurrence }: { recurrence: RecurringSchedule }) {
  const t = useTranslation('RECURRING_SESSIONS.EDITING');
  const dispatch = useAppDispatch();
  const { date, frequency: stored } = useAppSelector(recurrenceSelector).edit;
  const frequency = toFrequency(stored);
  const shown = useShownProfessional(recurrence.professionalId, (id) => findProfessionalById(id));
  const { openModal } = useEditingConfirmationModal(recurrence);

  useLayoutEffect(() => {
    dispatch(choices.setRecurrenceFrequency(DEFAULT_FREQUENCY));
    dispatch(choices.setRecurrenceConfirmation(false));
    dispatch(choices.setRecurrenceDate());
  }, [dispatch]);
  useEffect(() => RecurrenceAT.editingScreen({ recurrenceId: recurrence.id }), [recurrence.id]);

  function chooseStart(start: Dayjs) {
    RecurrenceAT.selectEditingDate({ date: start.toISOString() });
    dispatch(choices.setRecurrenceDate(start));
  }

  function chooseFrequency(chosen: string) {
    RecurrenceAT.selectEditingFrequency({ frequency: chosen });
    dispatch(choices.setRecurrenceFrequency(chosen));
  }

  const confirm = useHandover(() => {
    RecurrenceAT.editingModalOpenAlert();
    dispatch(choices.setRecurrenceConfirmation(true));
  }, openModal);

  return (
    <StartChooser
      checkRecurrenceAvailability
      shown={shown}
      start={date}
      frequency={frequency}
      scope="RECURRING_SESSIONS.EDITING"
      summaryTestID={`${testID}-editing-confirmation`}
      frequencyLabel={t('FREQUENCY_LABEL')}
      frequencySelection={
        <FrequencySelection
          selected={frequency ?? toFrequency(recurrence.frequency) ?? DEFAULT_FREQUENCY}
          testID={testID}
          onSelectedValueChange={chooseFrequency}
        />
      }
      testID={testID}
      onSelectStart={chooseStart}
      onConfirm={confirm}
    >
      <Text.Headline3 role="heading" weight="600">
        {t('TITLE')}
      </Text.Headline3>
      {recurrence.professional && (
        <>
          <Text.Subtitle2 weight="600">{t('DETAILS_CARD_TITLE')}</Text.Subtitle2>
          <SeriesDetails
            professional={recurrence.professional}
            date={recurrence.originSessionDate}
            frequency={recurrence.frequency}
          />
        </>
      )}
      <Guidance textOf={(key) => t(`GUIDANCE.${key}`)} tip={t('TOOLTIP_CARD_TEXT')} />
    </StartChooser>
  );
}
