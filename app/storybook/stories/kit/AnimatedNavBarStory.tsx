/*
 * Shows two navigation bars that react to the scrolling of the text beneath them, one by changing
 * colours and one by fading. ScrollingSample holds an animated value, lets its scroll view write
 * the vertical offset into it and passes that same value to the bar through renderBar. Scrolling
 * therefore moves the bar without setting React state here, and the samples do not affect one
 * another.
 */
import { Section } from 'app/storybook/Section';
import { Story } from 'app/storybook/Story';
import { HAS_NATIVE_DRIVER } from 'mobile-ui/animation/HAS_NATIVE_DRIVER';
import { Color } from 'mobile-ui/colors/Color';
import { unit } from 'mobile-ui/grid/unit';
import { ColorChangeNavBar } from 'mobile-ui/nav-bar/ColorChangeNavBar';
import { FadeOutNavBar } from 'mobile-ui/nav-bar/FadeOutNavBar';
import type { INavBarAnimation } from 'mobile-ui/nav-bar/scrollFade';
import { Text } from 'mobile-ui/typography/Text';
import { type ReactNode, useState } from 'react';
import { Animated, StyleSheet, View } from 'react-native';

const GRADIENT = { from: Color.Primary, to: Color.withOpacity(0.8, 'Primary'), end: Color.withOpacity(0, 'Primary') };
const TEXT = 'Role para ver a barra mudar.\n\n'.repeat(10);
const stayHere = () => true;

export function AnimatedNavBarStory() {
  return (
    <Story>
      <ScrollingSample
        title="Colour change"
        renderBar={(animation) => (
          <ColorChangeNavBar
            animation={animation}
            onGoBack={stayHere}
            initialState={{ background: 'transparent', elementsColor: Color.White }}
            finalState={{
              background: Color.White,
              elementsColor: Color.Text.DarkGray,
              title: 'Sono',
              showShadow: true,
            }}
          />
        )}
      />
      <ScrollingSample
        title="Fade out"
        renderBar={(animation) => (
          <FadeOutNavBar animation={animation} onGoBack={stayHere} title="Como você está?" background={GRADIENT} />
        )}
      />
    </Story>
  );
}

interface IScrollingSampleProps {
  title: string;
  renderBar: (animation: INavBarAnimation) => ReactNode;
}

function ScrollingSample({ title, renderBar }: IScrollingSampleProps) {
  // The lazy initialiser keeps one Animated.Value for as long as the sample is mounted. A new one
  // on a later render would start again from 0.
  const [value] = useState(() => new Animated.Value(0));
  // A natively driven event can only be attached to an animated component, which is why the list
  // below is an Animated.ScrollView and not a plain one.
  const onScroll = Animated.event([{ nativeEvent: { contentOffset: { y: value } } }], {
    useNativeDriver: HAS_NATIVE_DRIVER,
  });

  // The bar gets the raw offset, which goes past 100 when the text is scrolled further.
  return (
    <Section title={title} dark style={styles.screen}>
      <View style={styles.bar}>{renderBar({ value, to: 100 })}</View>
      <Animated.ScrollView nestedScrollEnabled scrollEventThrottle={16} onScroll={onScroll}>
        <Text.Body1 align="center" color={Color.White} style={styles.text}>
          {TEXT}
        </Text.Body1>
      </Animated.ScrollView>
    </Section>
  );
}

const styles = StyleSheet.create({
  screen: { height: unit(38), padding: 0, overflow: 'hidden' },
  bar: { position: 'absolute', top: 0, width: '100%', zIndex: 1 },
  text: { paddingTop: unit(24) },
});
