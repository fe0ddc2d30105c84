import { getShadow } from 'mobile-ui/legacy/getShadow';
import { ShadowSize } from 'mobile-ui/legacy/ShadowSize';
import { Animated, StyleSheet } from 'react-native';
import { coveredLayerProps } from './coveredLayerProps';
import type { INavBarProps } from './INavBarProps';
import { NavBar } from './NavBar';
import { type INavBarAnimation, scrollFade } from './scrollFade';

interface INavBarLook extends Pick<INavBarProps, 'title' | 'leftButtons' | 'rightButtons' | 'showShadow'> {
  background: string;
  elementsColor: string;
}

interface IColorChangeNavBarProps extends INavBarProps {
  initialState: INavBarLook;
  finalState: INavBarLook;
  animation: INavBarAnimation;
}

const surfaceOf = (look: INavBarLook) => [
  { backgroundColor: look.background },
  look.showShadow && getShadow(ShadowSize.M),
];

/**
 * Cross-fades two bars as the screen scrolls. They fill their parent, which must hold nothing else. The initial bar
 * lies on top and takes every touch, so both looks need buttons with the same actions.
 */
export function ColorChangeNavBar({
  initialState,
  finalState,
  animation,
  leftButtons,
  rightButtons,
  ...props
}: IColorChangeNavBarProps) {
  const { fadeIn, fadeOut } = scrollFade(animation, 0);

  const barOf = (look: INavBarLook) => (
    <NavBar
      background={look.background}
      elementsColor={look.elementsColor}
      backButtonOptions={{ color: look.elementsColor }}
      title={look.title}
      leftButtons={look.leftButtons ?? leftButtons}
      rightButtons={look.rightButtons ?? rightButtons}
      {...props}
    />
  );

  return (
    <>
      <Animated.View
        {...coveredLayerProps}
        style={[StyleSheet.absoluteFill, surfaceOf(finalState), { opacity: fadeIn }]}
      >
        {barOf(finalState)}
      </Animated.View>
      <Animated.View style={[styles.initial, surfaceOf(initialState), { opacity: fadeOut }]}>
        {barOf(initialState)}
      </Animated.View>
    </>
  );
}

const styles = StyleSheet.create({ initial: { width: '100%' } });
