import { useTranslation } from 'app/config/translations/useTranslation';
import { NothingToRepeat } from '../components/NothingToRepeat';

export function ActivationEmptyState({ trackingFrom }: { trackingFrom?: string }) {
  const t = useTranslation('RECURRENCE.ACTIVATION.EMPTY_STATE');
  return (
    <NothingToRepeat title={t('TITLE')} notes={t('NOTES')} buttonText={t('BUTTON_TEXT')} trackingFrom={trackingFrom} />
  );
}
