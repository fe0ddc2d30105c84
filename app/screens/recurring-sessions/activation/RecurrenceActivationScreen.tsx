import { FROM_TYPE } from 'app/analytics/tables/FROM_TYPE';
import { ContentWrapper } from 'app/components/content-wrapper/ContentWrapper';
import { DefaultLoading } from 'app/components/content-wrapper/DefaultLoading';
import { RecurringScheduleCard } from 'app/components/recurrence/RecurringScheduleCard';
import { recurrenceTranslation as t } from 'app/components/recurrence/recurrenceTranslation';
import { useRecurrenceCheck } from 'app/components/recurrence/useRecurrenceCheck';
import { useScreenView } from 'app/components/web-page/useScreenView';
import { NavigationService } from 'app/navigation/NavigationService';
import { RecurrenceRoutes } from 'app/navigation/routes/recurring-sessions';
import { useRouteParams } from 'app/navigation/useRouteParams';
import { CheckoutScreenContainer } from 'app/screens/checkout/components/CheckoutScreenContainer';
import { formatDate } from 'app/utils/dates';
import { StyleSheet } from 'react-native';
import { sessionOfParams, shouldUseDataFromParams, truncateObjectValues } from '../sessionParams';
import { ActivationEmptyState } from './ActivationEmptyState';

const testID = 'RecurrenceActivationScreen';

/** Offers to repeat the session that the link describes, or the one that the server proposes if the link lacks data. */
export function RecurrenceActivationScreen() {
  const params = useRouteParams<typeof RecurrenceRoutes.Activation>();
  const from = params.from || FROM_TYPE.RecurrenceActivationScreen;
  const isDescribed = shouldUseDataFromParams(params);
  const { isChecking, hasFailed, answer, retry } = useRecurrenceCheck({ from, enabled: !isDescribed });
  useScreenView(RecurrenceRoutes.Activation, truncateObjectValues(params));

  const proposed = answer?.data?.appointment;
  const appointment = isDescribed
    ? sessionOfParams(params)
    : proposed && { ...proposed, date: formatDate(proposed.date, t('CARD.ORIGINAL_DATE_FORMAT')) };

  function renderContent() {
    if (isChecking) return <DefaultLoading testID={`${testID}-loading`} />;
    if (hasFailed) return <ContentWrapper disableStatusBar error retry={retry} />;
    if (appointment) {
      return (
        <RecurringScheduleCard
          appointmentData={appointment}
          trackingFrom={from}
          showHeaderCard={false}
          onSecondaryButtonPress={NavigationService.goBack}
        />
      );
    }
    return <ActivationEmptyState trackingFrom={from} />;
  }

  return (
    <CheckoutScreenContainer
      themeColor="dark"
      title={t('ACTIVATION.NAV_TITLE')}
      containerStyle={styles.content}
      testID={testID}
    >
      {renderContent()}
    </CheckoutScreenContainer>
  );
}

const styles = StyleSheet.create({ content: { flexGrow: 1 } });
