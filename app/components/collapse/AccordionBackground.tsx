import { useReducedMotion } from 'app/hooks/useReducedMotion';
import { os } from 'app/platform/os';
import { baseTokens } from 'mobile-ui/corvel/tokens/baseTokens';
import { useEffect, useState } from 'react';
import { Animated, StyleSheet, View } from 'react-native';

interface IAccordionBackgroundProps {
  topColor?: string;
  bottomColor?: string;
  accordion?: boolean;
}

const GROWTH = { delay: 120, duration: 100 };

/** Lies behind a scroll view on iOS, so that pulling beyond either end shows that end's colour. */
export function AccordionBackground({ accordion = true, ...colors }: IAccordionBackgroundProps) {
  return accordion && os.name === 'ios' ? <Bands {...colors} /> : null;
}

function Bands({ topColor, bottomColor }: IAccordionBackgroundProps) {
  const isMotionReduced = useReducedMotion();
  const [flex] = useState(() => new Animated.Value(0));

  useEffect(() => {
    const time = isMotionReduced ? { duration: 0 } : GROWTH;
    const growth = Animated.timing(flex, { toValue: 0.5, ...time, useNativeDriver: false });
    growth.start();
    return () => growth.stop();
  }, [flex, isMotionReduced]);

  return (
    <View testID="accordion-background" style={styles.backdrop}>
      <Animated.View style={{ flex, backgroundColor: topColor || baseTokens.color.brand.pure }} />
      <Animated.View style={{ flex, backgroundColor: bottomColor }} />
    </View>
  );
}

const styles = StyleSheet.create({ backdrop: { position: 'absolute', inset: 0, zIndex: -1, pointerEvents: 'none' } });
