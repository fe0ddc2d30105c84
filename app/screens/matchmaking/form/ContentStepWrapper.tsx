import { MatchmakingAT } from 'app/analytics/trackers/MatchmakingAT';
import { useTranslation } from 'app/config/translations/useTranslation';
import { HeaderSection } from 'app/screens/matchmaking/components/HeaderSection';
import { TextLink } from 'app/screens/matchmaking/components/TextLink';
import { wideButton } from 'app/screens/matchmaking/components/wideButton';
import type { MatchmakingStepType } from 'app/services/matchmaking/MatchmakingDynamicStep';
import { PrimaryButton } from 'mobile-ui/buttons/PrimaryButton';
import { Color } from 'mobile-ui/colors/Color';
import { unit } from 'mobile-ui/grid/unit';
import type { ReactNode } from 'react';
import { ScrollView, type ScrollViewProps, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useStepsController } from './StepsController';
import { getStepTracking } from './stepTracking';

interface IContentStepWrapperProps extends Pick<ScrollViewProps, 'refreshControl'> {
  step: MatchmakingStepType;
  title: string;
  subtitle?: string;
  onPrimaryPress: () => void;
  disablePrimaryButton: boolean;
  loading?: boolean;
  /** Adds a link that skips the step. */
  onSecondaryPress?: () => void;
  skipTitle?: string;
  testID: string;
  children: ReactNode;
}

/** A page of the form: the question, its options and its buttons. It takes no answer while the form is moving. */
export function ContentStepWrapper({
  step,
  onPrimaryPress,
  onSecondaryPress,
  testID,
  ...props
}: IContentStepWrapperProps) {
  const t = useTranslation('MATCHMAKING.ACTIONS');
  const { isMoving } = useStepsController();
  const { bottom } = useSafeAreaInsets();
  const subscope = getStepTracking(step);

  function next() {
    if (isMoving) return;
    MatchmakingAT.nextBtnClick(undefined, { subscope });
    onPrimaryPress();
  }

  function skip() {
    if (isMoving) return;
    MatchmakingAT.skipBtnClick(undefined, { subscope });
    onSecondaryPress?.();
  }

  return (
    <View style={styles.page} testID={testID}>
      <ScrollView
        showsVerticalScrollIndicator={false}
        refreshControl={props.refreshControl}
        contentContainerStyle={styles.content}
      >
        <HeaderSection title={props.title} subtitle={props.subtitle} testID={`${testID}-header`} />
        {props.children}
        {isMoving && <View style={styles.shield} />}
      </ScrollView>
      <View style={[styles.footer, { paddingBottom: bottom + unit(onSecondaryPress ? 1 : 3) }]}>
        <PrimaryButton
          {...wideButton}
          text={t('NEXT')}
          disabled={props.disablePrimaryButton}
          loading={props.loading}
          onPress={next}
          testID={`${testID}-next-button`}
        />
        {onSecondaryPress && (
          <TextLink text={props.skipTitle || t('NO_PREFERENCE')} onPress={skip} testID={`${testID}-skip-button`} />
        )}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1 },
  content: { paddingHorizontal: unit(3), paddingBottom: unit(6) },
  shield: { position: 'absolute', inset: 0 },
  footer: {
    alignItems: 'center',
    gap: unit(0.5),
    paddingTop: unit(2),
    borderTopLeftRadius: unit(2),
    borderTopRightRadius: unit(2),
    backgroundColor: Color.White,
    boxShadow: `0 -2px 8px ${Color.withOpacity(0.08, 'Grays', 1100)}`,
  },
});
