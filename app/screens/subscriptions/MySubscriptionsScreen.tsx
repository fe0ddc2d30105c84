import { withProtectedRoute } from 'app/components/auth/withProtectedRoute';
import { EmptyState } from 'app/components/content-wrapper/EmptyState';
import { ErrorState } from 'app/components/content-wrapper/ErrorState';
import { FullScreenLumoActivityIndicator } from 'app/components/legacy/FullScreenLumoActivityIndicator';
import { type IPerformanceMeasureProps, withPerformanceMeasure } from 'app/config/performance/withPerformanceMeasure';
import { I18n } from 'app/config/translations/I18n';
import { useTranslation } from 'app/config/translations/useTranslation';
import { NavigationService } from 'app/navigation/NavigationService';
import { ProfileRoutes } from 'app/navigation/routes/profile';
import { Color } from 'mobile-ui/colors/Color';
import { unit } from 'mobile-ui/grid/unit';
import { PullToRefresh } from 'mobile-ui/list/PullToRefresh';
import { NavBar } from 'mobile-ui/nav-bar/NavBar';
import { Text } from 'mobile-ui/typography/Text';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { PremiumCard, RegularPlanCard } from './planCards';
import { useMySubscriptions } from './useMySubscriptions';

function MySubscriptions(measures: IPerformanceMeasureProps) {
  const t = useTranslation('SUBSCRIPTIONS.LIST');
  const plans = useMySubscriptions(measures);
  const { bottom } = useSafeAreaInsets();

  return (
    <View style={styles.screen}>
      <NavBar
        title={I18n.t('MY_PROFILE.MY_PLANS')}
        showShadow
        disableRightButtons
        onPressGoBack={() => NavigationService.popToTop()}
      />
      <ScrollView
        contentContainerStyle={[styles.content, { paddingBottom: bottom + unit(3) }]}
        refreshControl={<PullToRefresh refreshing={plans.isRefreshing} onRefresh={plans.reload} />}
      >
        {plans.hasFailed && <ErrorState retry={plans.load} />}
        {plans.isEmpty && <EmptyState title={t('EMPTY_TITLE')} message={t('EMPTY_MESSAGE')} />}
        {plans.hasLivePlans && <Text.Subtitle3 role="heading">{t('ACTIVE_PLANS')}</Text.Subtitle3>}
        {plans.memberships.map((subscription) => (
          <PremiumCard
            key={subscription.id}
            subscription={subscription}
            premiumProduct={plans.premiumProduct}
            cancelSubscription={plans.cancel}
            reactivateSubscription={plans.reactivate}
          />
        ))}
        {plans.regularPlans.map((subscription) => (
          <RegularPlanCard key={subscription.id} subscription={subscription} cancelSubscription={plans.cancel} />
        ))}
      </ScrollView>
      <FullScreenLumoActivityIndicator isLoading={plans.isBusy} />
    </View>
  );
}

export const MySubscriptionsScreen = withProtectedRoute()(
  withPerformanceMeasure(MySubscriptions, ProfileRoutes.Subscriptions),
);

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: Color.Background.Mist },
  content: { flexGrow: 1, gap: unit(2), paddingTop: unit(3), paddingHorizontal: unit(2.5) },
});
