import { withProtectedRoute } from 'app/components/auth/withProtectedRoute';
import { CloseButton } from 'app/components/content/CloseButton';
import { CardButton } from 'app/components/subscriptions/planCardParts';
import { useTranslation } from 'app/config/translations/useTranslation';
import { CancelSubscriptionResult } from 'app/navigation/events/CancelSubscriptionResult';
import { EventEmitterInstance } from 'app/navigation/events/EventEmitterInstance';
import { NavigationEvents } from 'app/navigation/events/NavigationEvents';
import { NavigationService } from 'app/navigation/NavigationService';
import type { CANCEL_SUBSCRIPTION_SCREEN } from 'app/navigation/routes/subscriptions';
import { useRouteParams } from 'app/navigation/useRouteParams';
import { Color } from 'mobile-ui/colors/Color';
import { unit } from 'mobile-ui/grid/unit';
import { VelmoriImage } from 'mobile-ui/image/VelmoriImage';
import { Text } from 'mobile-ui/typography/Text';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import discount from './assets/discount.svg';

/** Offers a smaller plan to somebody about to cancel. It changes no plan itself, but emits the choice as an event. */
function PlanChangeOffer() {
  const t = useTranslation('SUBSCRIPTIONS.CANCEL');
  const { top, bottom } = useSafeAreaInsets();
  const { suggestedPlan } = useRouteParams<typeof CANCEL_SUBSCRIPTION_SCREEN>();
  const totalCredits = suggestedPlan?.definition?.totalCredits;

  function choose(result: CancelSubscriptionResult) {
    EventEmitterInstance.emit(NavigationEvents.CancelSubscription, result);
    NavigationService.goBack();
  }

  return (
    <View style={styles.screen}>
      <ScrollView contentContainerStyle={{ paddingBottom: bottom + unit(3) }}>
        <View style={[styles.header, { paddingTop: top + unit(8) }]}>
          <View style={styles.oval} />
          <VelmoriImage source={discount} resizeMode="contain" style={styles.picture} />
          <Text.Headline2 role="heading" align="center" height={32} color={Color.White}>
            {t('TITLE_DISCOUNT')}
          </Text.Headline2>
        </View>
        <View style={styles.body}>
          <Text.Body1 align="center">{t('BODY_1')}</Text.Body1>
          {totalCredits ? (
            <>
              <Text.Body1 align="center">
                {t('BODY_2')}
                <Text.Body1 weight="700">{t('BODY_DISCOUNT')}</Text.Body1> {t('BODY_OFFER', { totalCredits })}
              </Text.Body1>
              <Text.Body1 align="center">
                {t('BODY_ONLY_PAY')}{' '}
                <Text.Body1 weight="700">{t('PLAN_PRICE', { price: suggestedPlan?.price })}</Text.Body1>
                {t('BODY_STARTS_AT')}
              </Text.Body1>
              <View style={styles.offer}>
                <Text.Subtitle1 align="center">{t('CTA_TITLE', { totalCredits })}</Text.Subtitle1>
                <CardButton text={t('CHANGE_BUTTON')} onPress={() => choose(CancelSubscriptionResult.Downgrade)} />
              </View>
            </>
          ) : null}
          <CardButton
            look="outlined"
            text={t('CANCEL_BUTTON')}
            onPress={() => choose(CancelSubscriptionResult.Cancelled)}
          />
        </View>
      </ScrollView>
      <CloseButton onPress={() => NavigationService.goBack()} />
    </View>
  );
}

export const CancelSubscription = withProtectedRoute()(PlanChangeOffer);

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: Color.White },
  header: { paddingHorizontal: unit(3), paddingBottom: unit(6), overflow: 'hidden' },
  oval: {
    position: 'absolute',
    left: 0,
    right: 0,
    bottom: 0,
    aspectRatio: 1,
    borderRadius: '50%',
    backgroundColor: Color.Primary,
    transform: [{ scaleX: 2 }],
  },
  picture: {
    position: 'absolute',
    top: -unit(1),
    left: -unit(1),
    width: unit(10),
    height: unit(10),
    opacity: 0.4,
    transform: [{ rotate: '-45deg' }],
  },
  body: { gap: unit(2), padding: unit(3) },
  offer: { gap: unit(2), padding: unit(2), borderRadius: unit(2), backgroundColor: Color.Majorelle[100] },
});
