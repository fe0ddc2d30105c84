import { Section } from 'app/storybook/Section';
import { Story } from 'app/storybook/Story';
import { useTransitionTo } from 'mobile-ui/animation/useTransitionTo';
import { unit } from 'mobile-ui/grid/unit';
import { Radio } from 'mobile-ui/inputs/Radio';
import { coveredLayerProps } from 'mobile-ui/nav-bar/coveredLayerProps';
import { useState } from 'react';
import { Animated, Easing, StyleSheet } from 'react-native';
import { SampleField } from './SampleField';

const FOLDING = { duration: 550, easing: Easing.inOut(Easing.exp), useNativeDriver: false };

export function RadioStory() {
  const [first, setFirst] = useState('item-1');
  const [second, setSecond] = useState('item-1');
  const isUnfolded = second === 'item-1';
  const height = useTransitionTo(isUnfolded ? unit(8) : 0, FOLDING);
  const item = (number: number) => <Radio.Button key={number} value={`item-${number}`} label={`Item ${number}`} />;

  return (
    <Story>
      <Section title="Normal Radio">
        <Radio.Group selected={first} onValueChange={setFirst}>
          {[1, 2, 3].map(item)}
        </Radio.Group>
      </Section>
      <Section title="Normal Radio with extra content">
        <Radio.Group selected={second} onValueChange={setSecond}>
          {item(1)}
          <Animated.View style={[styles.clipped, { height }]} {...(!isUnfolded && coveredLayerProps)}>
            <SampleField accessibilityLabel="Extra content" />
          </Animated.View>
          {[2, 3].map(item)}
        </Radio.Group>
      </Section>
    </Story>
  );
}

const styles = StyleSheet.create({ clipped: { overflow: 'hidden' } });
