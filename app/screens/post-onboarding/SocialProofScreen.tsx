import { FROM_TYPE } from 'app/analytics/tables/FROM_TYPE';
import { ContentWrapper } from 'app/components/content-wrapper/ContentWrapper';
import { StarRating } from 'app/components/star-rating/StarRating';
import { RemoteConfigKeys } from 'app/config/remote-config/RemoteConfigKeys';
import { useRemoteConfig } from 'app/config/remote-config/useRemoteConfig';
import { I18n } from 'app/config/translations/I18n';
import { useIsScreenInFront } from 'app/hooks/useIsScreenInFront';
import { openLink } from 'app/navigation/deep-links/openLink';
import { NavigationService } from 'app/navigation/NavigationService';
import { MAIN_SCREEN } from 'app/navigation/routes/main';
import type { PostOnboardingRoutes } from 'app/navigation/routes/post-onboarding';
import { SearchProfessionalsRoutes } from 'app/navigation/routes/search';
import { useRouteParams } from 'app/navigation/useRouteParams';
import { Color } from 'mobile-ui/colors/Color';
import { WidgetColors } from 'mobile-ui/colors/WidgetColors';
import { unit } from 'mobile-ui/grid/unit';
import { Text } from 'mobile-ui/typography/Text';
import { useEffect, useState } from 'react';
import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { PostOnboardingAT } from './PostOnboardingAT';
import { PostOnboardingTestID } from './PostOnboardingTestID';

const MAX_TIME_TO_DISPLAY = 5000;

const testID = PostOnboardingTestID.SocialProofScreen;

function leadOn(action?: string): void {
  const params = { from: FROM_TYPE.PostOnboarding };
  if (action) {
    NavigationService.pop();
    openLink(action, params);
  } else {
    const { Root, Search } = SearchProfessionalsRoutes;
    NavigationService.replaceDeepNested([MAIN_SCREEN, Root, Search], params);
  }
}

/** Shows what somebody says of the service, then opens what was chosen as the first step. */
export function SocialProofScreen() {
  const { action } = useRouteParams<typeof PostOnboardingRoutes.SocialProof>();
  const isInFront = useIsScreenInFront();
  const testimonials = useRemoteConfig(RemoteConfigKeys.PostOnboardingUserRating)?.data ?? [];
  const [draw] = useState(Math.random);
  const testimonial = testimonials[Math.floor(draw * testimonials.length)];

  useEffect(() => PostOnboardingAT.socialProofScreen(), []);

  useEffect(() => {
    if (!isInFront) return;
    const timer = setTimeout(() => leadOn(action), MAX_TIME_TO_DISPLAY);
    return () => clearTimeout(timer);
  }, [action, isInFront]);

  return (
    <ContentWrapper backgroundColor={Color.White} testID={testID}>
      <View style={styles.content} testID={`${testID}-content`}>
        {testimonial && (
          <View style={styles.block} testID={`${testID}-rating`}>
            <StarRating value={5} />
            <Text.Subtitle2
              color={WidgetColors.Ink}
              style={styles.centered}
            >{`“${testimonial.rating}”`}</Text.Subtitle2>
            <Text.Body3 weight="bold" color={WidgetColors.Ink}>
              {testimonial.author}
            </Text.Body3>
          </View>
        )}
        <View style={styles.block} testID={`${testID}-loading`}>
          <ActivityIndicator aria-hidden size="large" color={WidgetColors.Purple} />
          <Text.Body3 color={WidgetColors.Subtitle}>{I18n.t('POST_ONBOARDING.SOCIAL_PROOF.LOADING')}</Text.Body3>
        </View>
      </View>
    </ContentWrapper>
  );
}

const styles = StyleSheet.create({
  content: { flex: 1, justifyContent: 'center', gap: unit(10), padding: unit(4) },
  block: { alignItems: 'center', gap: unit(1.5) },
  centered: { textAlign: 'center' },
});
