import { EmptyState } from 'app/components/content-wrapper/EmptyState';
import { unit } from 'mobile-ui/grid/unit';
import { StyleSheet } from 'react-native';
import { BillingDataModal } from '../billing/BillingDataModal';
import { checkoutTranslation } from '../checkoutTranslation';
import { CheckoutScreenContainer } from '../components/CheckoutScreenContainer';
import { PaymentSummaryCard } from '../components/PaymentSummaryCard';
import { AgreedPaymentCards } from './AgreedPaymentCards';
import { PlansCard } from './PlansCard';
import { ProductsCard } from './ProductsCard';
import { SelectedPaymentMethodCard } from './SelectedPaymentMethodCard';
import { TimerCard } from './timer/TimerCard';
import { useCheckoutSummaryScreen } from './useCheckoutSummaryScreen';

const testID = 'CheckoutSummaryScreen';

export function CheckoutSummaryScreen() {
  const { checkout, hold, agreedPayments, payAnotherWay, billingModal, pay, mayBookAgain, requestPayment, goBack } =
    useCheckoutSummaryScreen();
  const { appointment, plan, products, isLoading } = checkout;

  // A link opens the checkout without a cart.
  if (!checkout.isCartLoaded) {
    return (
      <CheckoutScreenContainer title={checkoutTranslation('SCREEN_TITLE')} containerStyle={styles.fill} testID={testID}>
        <EmptyState
          title={checkoutTranslation('NOTHING_TO_PAY.TITLE')}
          message={checkoutTranslation('NOTHING_TO_PAY.MESSAGE')}
        />
      </CheckoutScreenContainer>
    );
  }

  if (agreedPayments.length > 0) {
    return (
      <CheckoutScreenContainer
        title={checkoutTranslation('SCREEN_TITLE')}
        isLoading={isLoading}
        containerStyle={styles.cards}
        testID={testID}
      >
        <AgreedPaymentCards payments={agreedPayments} onPayAnotherWay={payAnotherWay} />
      </CheckoutScreenContainer>
    );
  }

  return (
    <CheckoutScreenContainer
      title={checkoutTranslation(plan && !appointment ? 'SCREEN_TITLE' : 'FINALIZE_SCHEDULING')}
      isLoading={isLoading}
      containerStyle={styles.cards}
      testID={testID}
      onPressGoBack={goBack}
    >
      <ProductsCard testID={`${testID}-product-card`} />
      {products.length > 0 && <PlansCard testID={`${testID}-plan-card`} />}
      {!checkout.noShowPaymentOption && <SelectedPaymentMethodCard testID={`${testID}-payment-method-card`} />}
      {hold && <TimerCard {...hold} mayBookAgain={mayBookAgain} />}
      <PaymentSummaryCard appointment={appointment} confirmPayment={requestPayment} testID={`${testID}-summary-card`} />
      <BillingDataModal display={billingModal.visible} hide={billingModal.setHidden} onDoneUpdate={pay} />
    </CheckoutScreenContainer>
  );
}

const styles = StyleSheet.create({ cards: { gap: unit(2) }, fill: { flexGrow: 1 } });
