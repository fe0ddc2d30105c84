import { LinearGradient } from 'expo-linear-gradient';
import { LightThemeColors } from 'mobile-ui/colors/Color';
import { unit } from 'mobile-ui/grid/unit';
import { Text } from 'mobile-ui/typography/Text';
import type { ReactNode } from 'react';
import { Animated, StyleSheet, View } from 'react-native';
import { coveredLayerProps } from './coveredLayerProps';
import type { INavBarProps } from './INavBarProps';
import { NavBar } from './NavBar';
import { type INavBarAnimation, scrollFade } from './scrollFade';

type SharedProps = 'showBackButton' | 'iconBackButton' | 'onGoBack' | 'statusBar' | 'leftButtons' | 'rightButtons';

interface IFadeOutNavBarProps extends Pick<INavBarProps, SharedProps | 'title' | 'titleComponent' | 'elementsColor'> {
  /** Stands in place of the large title when there is no `title`. */
  fadeOutComponent?: ReactNode;
  /** The gradient behind the compact bar, from top to bottom. */
  background: { from: string; to: string; end: string };
  /** The colour of the compact bar's back button. */
  elementsColorFade?: string;
  animation: INavBarAnimation;
}

const GRADIENT_STOPS = [0.2169, 0.6085, 1] as const;

/** A large title gives way to a compact bar as the screen scrolls. Both fill their parent, which holds nothing else. */
export function FadeOutNavBar({
  title,
  titleComponent,
  fadeOutComponent,
  background: { from, to, end },
  elementsColorFade,
  animation,
  ...props
}: IFadeOutNavBarProps) {
  const { fadeIn, fadeOut } = scrollFade(animation);

  return (
    <>
      <Animated.View style={[styles.large, { opacity: fadeOut }]}>
        <View {...coveredLayerProps} style={styles.large}>
          <NavBar {...props} background="transparent" />
        </View>
        {title ? (
          // The compact bar already speaks the title.
          <Text.Headline1 aria-hidden align="center" color={LightThemeColors.White} style={styles.title}>
            {title}
          </Text.Headline1>
        ) : (
          fadeOutComponent
        )}
      </Animated.View>
      <Animated.View style={[StyleSheet.absoluteFill, { opacity: fadeIn }]}>
        <LinearGradient colors={[from, to, end]} locations={GRADIENT_STOPS} style={styles.gradient} />
        <NavBar
          {...props}
          background="transparent"
          title={title}
          titleComponent={titleComponent}
          backButtonOptions={{ color: elementsColorFade }}
        />
      </Animated.View>
    </>
  );
}

const styles = StyleSheet.create({
  large: { width: '100%', alignItems: 'center' },
  title: { width: '80%', marginTop: unit(2) },
  gradient: { position: 'absolute', inset: 0, pointerEvents: 'none' },
});
