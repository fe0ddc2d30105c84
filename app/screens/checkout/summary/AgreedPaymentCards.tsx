import { NavigationService } from 'app/navigation/NavigationService';
import { PaymentOptions } from 'app/services/checkout/PaymentOptions';
import { TextButton } from 'mobile-ui/buttons/TextButton';
import { Color } from 'mobile-ui/colors/Color';
import { ListTable } from 'mobile-ui/list-table/ListTable';
import { Text } from 'mobile-ui/typography/Text';
import { StyleSheet } from 'react-native';
import { checkoutTranslation } from '../checkoutTranslation';
import { EmphasisTag } from '../components/EmphasisTag';
import { PaypalPaymentDetails, WireTransferDetails } from '../components/ExternalPaymentDetails';
import { MainButton } from '../components/MainButton';
import { useCheckout } from '../context/useCheckout';
import { useCheckoutPaymentMethod } from '../hooks/useCheckoutPaymentMethod';
import { describePurchase } from '../rules/productCards';
import type { AgreedPayment } from './useAgreedPayment';

interface IAgreedPaymentCardsProps {
  /** How the session is being paid. Several if the phone does not know which of them it is. */
  payments: AgreedPayment[];
  onPayAnotherWay: () => void;
}

/** Says where the money for a reserved session goes. Another way to pay takes two presses, so nobody pays twice. */
export function AgreedPaymentCards({ payments, onPayAnotherWay }: IAgreedPaymentCardsProps) {
  const { items = {} } = useCheckout();
  const { paypal, wireTransfer } = useCheckoutPaymentMethod();
  return (
    <>
      <ListTable.CardCell
        title={checkoutTranslation('AGREED_PAYMENT.TITLE')}
        titleStrong
        body={<Text.Body2>{describePurchase({ items })}</Text.Body2>}
      >
        <Text.Body2 color={Color.Text.SlateGray}>{checkoutTranslation('AGREED_PAYMENT.TEXT')}</Text.Body2>
      </ListTable.CardCell>
      {payments.map(({ type, total }) => {
        const isPaypal = type === PaymentOptions.Paypal;
        const method = isPaypal ? paypal : wireTransfer;
        if (!method) return null;
        return (
          <ListTable.CardCell
            key={type}
            title={method.title}
            titleStrong
            decorationIndicator={total ? <EmphasisTag>{total}</EmphasisTag> : undefined}
          >
            {isPaypal ? <PaypalPaymentDetails paypal={method} /> : <WireTransferDetails wireTransfer={method} />}
          </ListTable.CardCell>
        );
      })}
      <MainButton text={checkoutTranslation('AGREED_PAYMENT.KEEP')} onPress={() => NavigationService.goBack()} />
      <TextButton text={checkoutTranslation('AGREED_PAYMENT.CHANGE')} style={styles.wide} onPress={onPayAnotherWay} />
    </>
  );
}

const styles = StyleSheet.create({ wide: { width: '100%' } });
