import { ProfessionalCell } from 'app/components/recurrence/ProfessionalCell';
import { useTranslation } from 'app/config/translations/useTranslation';
import { toFrequency } from 'app/services/recurrence/Frequency';
import type { ProfessionalSummary } from 'app/services/recurrence/RecurringSchedule';
import { formatDate } from 'app/utils/dates';
import { sentenceCase } from 'app/utils/letterCase';
import type { Dayjs } from 'dayjs';

interface ISeriesDetailsProps {
  professional: ProfessionalSummary;
  date: Dayjs | string;
  frequency?: string;
  /** Uses the wording of the confirmation sheet instead of the editing screen's. */
  withConfirmation?: boolean;
}

/** A series as it is, or as it is about to be. */
export function SeriesDetails({ professional, date, withConfirmation, ...props }: ISeriesDetailsProps) {
  const t = useTranslation('RECURRING_SESSIONS.EDITING');
  const frequency = toFrequency(props.frequency);
  const wording = withConfirmation ? 'MODAL' : 'SCHEDULING_DETAILS';
  const pattern = frequency
    ? t('SCHEDULING_DETAILS.DATE_FORMAT_OPTION', {
        frequencyConfirmation: t(`${wording}.FREQUENCY_CONFIRMATION.${frequency}`),
      })
    : t('SCHEDULING_DETAILS.DATE_FORMAT_ALONE');
  const when = sentenceCase(formatDate(date, pattern));
  return <ProfessionalCell avatar={professional.imageUrl} title={professional.displayName} body={when} stress="body" />;
}
