import { ContentWrapper } from 'app/components/content-wrapper/ContentWrapper';
import type { IContentWrapperProps } from 'app/components/content-wrapper/IContentWrapperProps';
import { useTransitionTo } from 'mobile-ui/animation/useTransitionTo';
import { Color } from 'mobile-ui/colors/Color';
import { unit } from 'mobile-ui/grid/unit';
import { NavBar } from 'mobile-ui/nav-bar/NavBar';
import type { ReactNode } from 'react';
import { Animated, Easing, ScrollView, StyleSheet } from 'react-native';

const BAR_THEME = { background: Color.Background.Mist };

interface IInfoPageProps extends Pick<IContentWrapperProps, 'isLoading' | 'error' | 'retry' | 'testID'> {
  fadeInMs: number;
  children: ReactNode;
}

/** A page of information whose content fades in. Its bar also shows while it loads or has failed, as the way back. */
export function InfoPage({ fadeInMs, children, ...wrapper }: IInfoPageProps) {
  return (
    <ContentWrapper
      {...wrapper}
      renderTopComponent={<NavBar themeColor="light" themeProps={BAR_THEME} showShadow={false} />}
      edges={['left', 'right', 'bottom']}
      backgroundColor={Color.Background.Mist}
    >
      <ScrollView contentContainerStyle={styles.page}>
        <FadeIn duration={fadeInMs}>{children}</FadeIn>
      </ScrollView>
    </ContentWrapper>
  );
}

function FadeIn({ duration, children }: { duration: number; children: ReactNode }) {
  const opacity = useTransitionTo(1, { from: 0, duration, easing: Easing.in(Easing.exp) });
  return <Animated.View style={[styles.grown, { opacity }]}>{children}</Animated.View>;
}

const styles = StyleSheet.create({ page: { flexGrow: 1, padding: unit(3) }, grown: { flexGrow: 1 } });
