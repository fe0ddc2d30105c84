import { FROM_TYPE } from 'app/analytics/tables/FROM_TYPE';
import { DefaultLoading } from 'app/components/content-wrapper/DefaultLoading';
import { RecurringScheduleCard } from 'app/components/recurrence/RecurringScheduleCard';
import { useRecurrenceCheck } from 'app/components/recurrence/useRecurrenceCheck';
import { useRequest } from 'app/components/requests/useRequest';
import { PopulationMappingService } from 'app/services/surveys/PopulationMappingService';
import { Color } from 'mobile-ui/colors/Color';
import { unit } from 'mobile-ui/grid/unit';
import { Text } from 'mobile-ui/typography/Text';
import { StyleSheet, View } from 'react-native';
import { checkoutTranslation } from '../checkoutTranslation';
import { isPaidOutside } from '../rules/paymentMethods';
import type { processAppointment } from '../rules/productCards';
import { FeedbackPaymentCard, type IFeedbackPaymentCardProps } from './FeedbackPaymentCard';
import { PopulationMappingCheckoutCard } from './PopulationMappingCheckoutCard';

interface IFeedbackAreaProps extends IFeedbackPaymentCardProps {
  appointmentCard?: ReturnType<typeof processAppointment>;
}

const from = FROM_TYPE.CheckoutSuccessScreen;

/**
 * One card at the top: an invitation to the survey, else an offer to repeat the session, else how the payment stands.
 * Above the first two a line says that the payment is confirmed.
 */
export function FeedbackArea({ appointmentCard, ...payment }: IFeedbackAreaProps) {
  const recurrence = useRecurrenceCheck({
    from,
    appointmentId: appointmentCard?.appointmentId,
    enabled: Boolean(appointmentCard),
  });
  const survey = useRequest((signal) => PopulationMappingService.getShouldDisplay(signal), [], {
    scope: 'checkout.populationMapping',
  });

  // Nothing may take the place of the instructions, which say where the money goes.
  if (isPaidOutside(payment.paymentMethod) && !payment.isPaid) return <FeedbackPaymentCard {...payment} />;

  const confirmation = payment.isPaid && payment.paymentMethod && (
    <Text.Body2 role="alert" align="center" color={Color.Text.MediumGray}>
      {checkoutTranslation('SUCCESS.CONFIRMED_PAYMENT')}
    </Text.Body2>
  );
  if (survey.data?.shouldDisplay) {
    return (
      <>
        {confirmation}
        <PopulationMappingCheckoutCard lastResponseAt={survey.data.lastResponseAt} />
      </>
    );
  }
  if (survey.isLoading || recurrence.isChecking) {
    return (
      <View style={styles.waiting}>
        <DefaultLoading />
      </View>
    );
  }
  if (appointmentCard && recurrence.answer?.recurringSchedule) {
    const { appointmentId, id, name, avatar, date } = appointmentCard;
    return (
      <>
        {confirmation}
        <RecurringScheduleCard
          appointmentData={{ id: appointmentId, professional: { id, name, avatar }, date }}
          trackingFrom={from}
        />
      </>
    );
  }
  return <FeedbackPaymentCard {...payment} />;
}

const styles = StyleSheet.create({ waiting: { height: unit(20) } });
