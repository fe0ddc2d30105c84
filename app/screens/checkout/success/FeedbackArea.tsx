import { DefaultLoading } from 'app/components/content-wrapper/DefaultLoading';
import { useRequest } from 'app/components/requests/useRequest';
import { PaymentOptions } from 'app/services/checkout/PaymentOptions';
import { PopulationMappingService } from 'app/services/surveys/PopulationMappingService';
import { unit } from 'mobile-ui/grid/unit';
import { StyleSheet, View } from 'react-native';
import { FeedbackPaymentCard, type IFeedbackPaymentCardProps } from './FeedbackPaymentCard';
import { PopulationMappingCheckoutCard } from './PopulationMappingCheckoutCard';

/** One card at the top: an invitation if there is one, else how the payment stands. */
export function FeedbackArea(payment: IFeedbackPaymentCardProps) {
  const survey = useRequest((signal) => PopulationMappingService.getShouldDisplay(signal), [], {
    scope: 'checkout.populationMapping',
  });

  // Nothing may take the place of the instructions, which say where the money goes.
  const isPaidOutside =
    payment.paymentMethod === PaymentOptions.Paypal || payment.paymentMethod === PaymentOptions.BankTransfer;
  if (isPaidOutside && !payment.isPaid) return <FeedbackPaymentCard {...payment} />;

  if (survey.isLoading) {
    return (
      <View style={styles.waiting}>
        <DefaultLoading />
      </View>
    );
  }
  if (survey.data?.shouldDisplay) return <PopulationMappingCheckoutCard lastResponseAt={survey.data.lastResponseAt} />;
  return <FeedbackPaymentCard {...payment} />;
}

const styles = StyleSheet.create({ waiting: { height: unit(20) } });
