import { RecurrenceAT } from 'app/analytics/trackers/RecurrenceAT';
import { useShownProfessional } from 'app/components/booking/useShownProfessional';
import { FrequencySelection, normalizeFrequencyOptions } from 'app/components/recurrence/FrequencySelection';
import { ProfessionalCell } from 'app/components/recurrence/ProfessionalCell';
import { RecurrenceArrowsIcon } from 'app/components/recurrence/RecurrenceIcons';
import { useHandover } from 'app/components/recurrence/useHandover';
import { translateType } from 'app/config/tables/translateType';
import { useTranslation } from 'app/config/translations/useTranslation';
import type { RecurrenceRoutes } from 'app/navigation/routes/recurring-sessions';
import { useRouteParams } from 'app/navigation/useRouteParams';
import { toFrequency } from 'app/services/recurrence/Frequency';
import type { RecurrenceAppointmentData } from 'app/services/recurrence/RecurringSchedule';
import { useAppDispatch } from 'app/store/hooks/useAppDispatch';
import { useAppSelector } from 'app/store/hooks/useAppSelector';
import { findProfessionalById } from 'app/store/professionals/professionalThunks';
import { RecurrenceActionCreator } from 'app/store/recurrence/RecurrenceActionCreator';
import { recurrenceSelector } from 'app/store/recurrence/recurrenceSelector';
import type { Dayjs } from 'dayjs';
import { unit } from 'mobile-ui/grid/unit';
import { Text } from 'mobile-ui/typography/Text';
import { useEffect, useLayoutEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { ActivationEmptyState } from '../activation/ActivationEmptyState';
import { Guidance } from '../components/Guidance';
import { RecurrenceScreen } from '../components/RecurrenceScreen';
import { StartChooser } from '../components/StartChooser';
import { sessionOfParams } from '../sessionParams';
import { useCustomScheduleConfirmationModal } from './useCustomScheduleConfirmationModal';

const testID = 'CustomScheduleScreen';
const choices = RecurrenceActionCreator.customSchedule;

/** Starts a series at another time than that of the session it comes from. */
export function CustomScheduleScreen() {
  const t = useTranslation('RECURRENCE.CUSTOM_SCHEDULE');
  const params = useRouteParams<typeof RecurrenceRoutes.CustomSchedule>();
  const { id, from } = params;
  const session = sessionOfParams(params);
  useEffect(() => RecurrenceAT.customScheduleScreen({ appointmentId: id, from }), [id, from]);

  return (
    <RecurrenceScreen title={t('NAV_TITLE')} testID={testID}>
      {session ? (
        <CustomSchedule key={id} session={session} from={from} />
      ) : (
        <ActivationEmptyState trackingFrom={from} />
      )}
    </RecurrenceScreen>
  );
}

function CustomSchedule({ session, from }: { session: RecurrenceAppointmentData; from?: string }) {
  const t = useTranslation('RECURRENCE.CUSTOM_SCHEDULE');
  const dispatch = useAppDispatch();
  const { date, frequency: stored } = useAppSelector(recurrenceSelector).customSchedule;
  const frequency = toFrequency(stored);
  const shown = useShownProfessional(session.professional.id, (id) => findProfessionalById(id));
  const { openModal } = useCustomScheduleConfirmationModal(session, from);

  useLayoutEffect(() => {
    dispatch(choices.setRecurrenceFrequency());
    dispatch(choices.setRecurrenceConfirmation(false));
    dispatch(choices.setRecurrenceDate());
  }, [dispatch]);

  function chooseStart(start: Dayjs) {
    RecurrenceAT.selectCustomDate({ date: start.toISOString(), from });
    dispatch(choices.setRecurrenceDate(start));
  }

  function chooseFrequency(chosen: string) {
    if (chosen) RecurrenceAT.selectCustomFrequency({ frequency: chosen, from });
    dispatch(choices.setRecurrenceFrequency(chosen));
  }

  const confirm = useHandover(() => {
    RecurrenceAT.customScheduleModalOpenAlert({ from });
    dispatch(choices.setRecurrenceConfirmation(true));
  }, openModal);

  const placeholder = t('SELECT_FREQUENCY_PLACEHOLDER');
  return (
    <StartChooser
      shown={shown}
      start={date}
      frequency={frequency}
      scope="RECURRENCE.CUSTOM_SCHEDULE"
      summaryTestID={`${testID}-scheduling-confirmation`}
      frequencyLabel={t('FREQUENCY_LABEL')}
      frequencySelection={
        <FrequencySelection
          options={normalizeFrequencyOptions(placeholder)}
          placeholder={placeholder}
          selected={frequency ?? ''}
          testID={testID}
          onSelectedValueChange={chooseFrequency}
        />
      }
      testID={testID}
      onSelectStart={chooseStart}
      onConfirm={confirm}
    >
      <View style={styles.title}>
        <RecurrenceArrowsIcon />
        <Text.Subtitle2 role="heading" weight="700" style={styles.fill}>
          {t('TITLE')}
        </Text.Subtitle2>
      </View>
      <Text.Subtitle2 weight="600">{t('DETAILS_CARD_TITLE')}</Text.Subtitle2>
      <ProfessionalCell
        avatar={session.professional.avatar}
        title={session.professional.name}
        body={translateType(shown.professional?.mainType)}
        stress="title"
      />
      <Guidance textOf={(key) => t(`GUIDANCE.${key}`)} tip={t('TOOLTIP_CARD_TEXT')} />
    </StartChooser>
  );
}

const styles = StyleSheet.create({
  title: { flexDirection: 'row', alignItems: 'center', gap: unit(1) },
  fill: { flex: 1 },
});
