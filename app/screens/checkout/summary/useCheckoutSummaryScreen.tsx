import { useActionAlert } from 'app/components/alerts/useActionAlert';
import { useIsTimerStopped } from 'app/components/timer/useTimerInstance';
import { useTranslation } from 'app/config/translations/useTranslation';
import { useVisibilityState } from 'app/hooks/useVisibilityState';
import { NavigationService } from 'app/navigation/NavigationService';
import { unit } from 'mobile-ui/grid/unit';
import { Text } from 'mobile-ui/typography/Text';
import { StyleSheet } from 'react-native';
import { useCheckout } from '../context/useCheckout';
import { useAgreedPayment } from './useAgreedPayment';

export function useCheckoutSummaryScreen() {
  const t = useTranslation('CHECKOUT.APPOINTMENT.RESERVED_MODAL');
  const checkout = useCheckout();
  const { show } = useActionAlert();
  const billingModal = useVisibilityState();
  const { noteAgreement, ...agreement } = useAgreedPayment(checkout);
  const { professional, appointment, invite } = checkout;
  const hasHoldEnded = useIsTimerStopped(appointment?.id);
  // An invitation waits for its payment, and so does a session of a series or one that is paid by transfer.
  const hasDeadline = !invite && appointment?.status !== 'reserved';
  // Without the start of the hold, nobody knows its end.
  const hold = professional && appointment?.createdAt && hasDeadline ? { professional, appointment } : undefined;

  async function pay() {
    billingModal.setHidden();
    // The hold may have run out while the billing form was open.
    const order = !hasHoldEnded && (await checkout.confirmPurchase());
    if (order) noteAgreement(order);
  }

  /** A new booking is a new charge, so an earlier payment that only seemed to fail comes first. */
  const mayBookAgain = async () => (await checkout.resumePurchase()) === 'unpaid';

  function askBeforeLeaving() {
    show({
      title: t('TITLE'),
      middleComponent: (
        <Text.Body2 height={20} align="center" style={styles.question}>
          {t('TEXT')}
        </Text.Body2>
      ),
      primaryButtonText: t('CONTINUE_BUTTON'),
      onPrimaryPress: () => {},
      secondaryButtonText: t('LEAVE_BUTTON'),
      onSecondaryPress: NavigationService.goBack,
    });
  }

  return {
    checkout,
    hold,
    ...agreement,
    billingModal,
    pay,
    mayBookAgain,
    requestPayment: async () => (checkout.isMissingBillingData ? billingModal.setVisible() : pay()),
    goBack: hold ? askBeforeLeaving : NavigationService.goBack,
  };
}

const styles = StyleSheet.create({ question: { marginBottom: unit(2) } });
