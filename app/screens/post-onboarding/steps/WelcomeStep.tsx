/*
 * Opens the flow with a greeting, a few bullets, a picture and a start button that moves on from
 * the welcome step. The flow's name decides between the coordinated care texts and the general
 * ones; nothing else on the page depends on the data.
 */
import { HeaderSection } from 'app/components/step-layout/HeaderSection';
import { useTranslation } from 'app/config/translations/useTranslation';
import { Image } from 'app/platform/Image';
import cloud from 'app/screens/post-onboarding/assets/welcome-cloud.svg';
import { ActionButtonWrapper } from 'app/screens/post-onboarding/components/ActionButtonWrapper';
import { BulletList, bullet } from 'app/screens/post-onboarding/components/BulletList';
import { PostOnboardingTestID } from 'app/screens/post-onboarding/PostOnboardingTestID';
import { usePostOnboarding } from 'app/screens/post-onboarding/state/usePostOnboarding';
import { PostOnboardingFlowNames } from 'app/services/post-onboarding/PostOnboardingResource';
import { unit } from 'mobile-ui/grid/unit';
import { StyleSheet, View } from 'react-native';

const testID = PostOnboardingTestID.WelcomeStep;

export function WelcomeStep() {
  const t = useTranslation('POST_ONBOARDING.STEPS.WELCOME');
  const { data, next } = usePostOnboarding();
  // While the data is absent this is false, so the general version with three bullets shows first.
  // Coordinated care has two bullets and a bold subtitle.
  const isCoordinatedCare = data?.flowName === PostOnboardingFlowNames.B2bCoordinatedCare;
  const bullets = isCoordinatedCare
    ? [bullet('plant', t('COORDINATED_CARE.CHECKLIST.ONE')), bullet('diamond', t('COORDINATED_CARE.CHECKLIST.TWO'))]
    : [
        bullet('school', t('CHECKLIST.ONE')),
        bullet('yin-yang', t('CHECKLIST.TWO')),
        bullet('thumb-up', t('CHECKLIST.THREE')),
      ];

  // For the general version the subtitle's style is `false`, which React Native ignores in a
  // style.
  return (
    <ActionButtonWrapper action="Start" onPress={() => next('welcome')} testID={PostOnboardingTestID.StartButton}>
      <View style={styles.page} testID={testID}>
        <HeaderSection
          title={t(isCoordinatedCare ? 'COORDINATED_CARE.TITLE' : 'TITLE')}
          subtitle={t(isCoordinatedCare ? 'COORDINATED_CARE.SUBTITLE' : 'SUBTITLE')}
          subtitleStyle={isCoordinatedCare && styles.bold}
          testID={`${testID}-header`}
        />
        <BulletList bullets={bullets} testID={testID} />
        <View style={styles.stage}>
          <Image source={cloud} resizeMode="contain" style={styles.cloud} />
        </View>
      </View>
    </ActionButtonWrapper>
  );
}

/**
 * `page` must grow for `stage` to have spare height to fill. The picture is positioned absolutely,
 * so it adds no height of its own and cannot push the texts away. It is as high as the stage, up
 * to 190: a stage of 150 gives 150, and one of 300 gives 190. `minHeight` keeps some room for it
 * when the texts are long.
 */
const styles = StyleSheet.create({
  bold: { fontWeight: '700' },
  page: { flexGrow: 1 },
  // The figure takes the room that the texts leave, so that a small phone shows all of it.
  stage: { flexGrow: 1, minHeight: unit(10), alignItems: 'center', justifyContent: 'center', marginTop: unit(2) },
  cloud: { position: 'absolute', width: 160, height: '100%', maxHeight: 190 },
});
