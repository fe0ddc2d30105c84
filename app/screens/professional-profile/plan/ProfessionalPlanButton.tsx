import { ProfessionalDetailsAT } from 'app/analytics/trackers/ProfessionalDetailsAT';
import { CurrenciesSymbols, CurrenciesUpperCased } from 'app/config/tables/currencies';
import { useTranslation } from 'app/config/translations/useTranslation';
import { WideButton } from '../blocks/WideButton';
import type { IProfilePartProps } from '../IProfilePartProps';
import { calculatePlanPrice, formatPlanPrice } from '../rules/planOffer';
import { useProfessionalPlanSubscribe } from './useProfessionalPlanSubscribe';

export function ProfessionalPlanButton({ professional, trackerParams, testID }: IProfilePartProps) {
  const t = useTranslation('PROFESSIONAL');
  const { loading, subscribe } = useProfessionalPlanSubscribe(professional.id);
  const text = t('PLAN_BUTTON', {
    currencySymbol: CurrenciesSymbols[(professional.currency || CurrenciesUpperCased.Brazil).toUpperCase()],
    planPrice: formatPlanPrice(calculatePlanPrice(professional)),
  });

  function press() {
    ProfessionalDetailsAT.clickPlanButton({ professionalId: professional.id, ...trackerParams });
    return subscribe();
  }

  return <WideButton text={text} loading={loading} onPress={press} testID={testID} />;
}
