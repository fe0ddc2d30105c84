import { PageSpinner } from 'app/components/web-page/PageSpinner';
import { useTransitionTo } from 'mobile-ui/animation/useTransitionTo';
import { type ReactNode, useState } from 'react';
import { Animated, Easing, StyleSheet } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';

const ANIMATION_DURATION = 300;
const EASING = Easing.inOut(Easing.ease);

interface IFadingPageProps {
  isLoading: boolean;
  backgroundColor: string;
  children: ReactNode;
}

/** Fades between a spinner and the page. The bar above stays in reach, so that a page which never comes can be left. */
export function FadingPage({ isLoading, backgroundColor, children }: IFadingPageProps) {
  const [hasSpinner, setHasSpinner] = useState(isLoading);
  if (isLoading && !hasSpinner) setHasSpinner(true);
  const veiling = useTransitionTo(isLoading ? 1 : 0, {
    duration: ANIMATION_DURATION,
    easing: EASING,
    onEnd: (reached) => setHasSpinner(reached === 1),
  });

  return (
    <SafeAreaView edges={['bottom']} style={[styles.fill, { backgroundColor }]}>
      <Animated.View style={[styles.fill, { opacity: Animated.subtract(1, veiling) }]}>{children}</Animated.View>
      {hasSpinner && (
        <Animated.View
          style={[StyleSheet.absoluteFill, { opacity: veiling, pointerEvents: isLoading ? 'auto' : 'none' }]}
          testID="Orlin-loading"
        >
          <PageSpinner />
        </Animated.View>
      )}
    </SafeAreaView>
  );
}

const styles = StyleSheet.create({ fill: { flex: 1 } });
