import { FROM_TYPE } from 'app/analytics/tables/FROM_TYPE';
import { DefaultLoading } from 'app/components/content-wrapper/DefaultLoading';
import { RecurringScheduleCard } from 'app/components/recurrence/RecurringScheduleCard';
import { useRecurrenceCheck } from 'app/components/recurrence/useRecurrenceCheck';
import { useRequest } from 'app/components/requests/useRequest';
import { PopulationMappingService } from 'app/services/surveys/PopulationMappingService';
import { unit } from 'mobile-ui/grid/unit';
import { StyleSheet, View } from 'react-native';
import { isPaidOutside } from '../rules/paymentMethods';
import type { processAppointment } from '../rules/productCards';
import { FeedbackPaymentCard, type IFeedbackPaymentCardProps } from './FeedbackPaymentCard';
import { PopulationMappingCheckoutCard } from './PopulationMappingCheckoutCard';

interface IFeedbackAreaProps extends IFeedbackPaymentCardProps {
  appointmentCard?: ReturnType<typeof processAppointment>;
}

const from = FROM_TYPE.CheckoutSuccessScreen;

/** One card at the top: an invitation to the survey, else an offer to repeat the session, else how the payment stands. */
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

  if (survey.data?.shouldDisplay) return <PopulationMappingCheckoutCard lastResponseAt={survey.data.lastResponseAt} />;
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
      <RecurringScheduleCard
        appointmentData={{ id: appointmentId, professional: { id, name, avatar }, date }}
        trackingFrom={from}
      />
    );
  }
  return <FeedbackPaymentCard {...payment} />;
}

const styles = StyleSheet.create({ waiting: { height: unit(20) } });
