import { I18n } from 'app/config/translations/I18n';
import type { Identifier } from 'app/services/Identifier';
import type { MatchmakingChoice } from 'app/services/matchmaking/MatchmakingCategoriesData';
import { useColors } from 'mobile-ui/corvel/useColors';
import { unit } from 'mobile-ui/grid/unit';
import { Slider } from 'mobile-ui/slider/Slider';
import { Text } from 'mobile-ui/typography/Text';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { levelAt, restingPlaceOf, THIRD } from './importanceScale';

interface IScaleSliderProps {
  category: MatchmakingChoice;
  /** The three levels, from left to right. */
  options: MatchmakingChoice[];
  /** The id of the chosen level. */
  value?: Identifier;
  onChangeValue: (value?: Identifier) => void;
  testID: string;
}

const SNAP_MS = 200;

export function ScaleSlider({ category, options, value, onChangeValue, testID }: IScaleSliderProps) {
  const [brand, ink, track] = useColors('brand.400', 'neutral.dark.300', 'neutral.light.300');
  const [dragged, setDragged] = useState<number>();
  const level = options.findIndex(({ id }) => id === value);

  function release(place: number) {
    setDragged(undefined);
    const reached = levelAt(place);
    const chosen = reached === undefined ? undefined : options[reached]?.id;
    if (chosen !== value) onChangeValue(chosen);
  }

  return (
    <View style={styles.scale} testID={testID}>
      <Text.Subtitle2 weight="700">{category.label}</Text.Subtitle2>
      <View style={styles.labels} aria-hidden>
        {options.map(({ id, label }) => (
          <Text.Body3
            key={id}
            align="center"
            weight={id === value ? '600' : '400'}
            color={id === value ? brand : ink}
            style={styles.label}
          >
            {label}
          </Text.Body3>
        ))}
      </View>
      <Slider
        value={dragged ?? restingPlaceOf(level)}
        maximumValue={100}
        step={THIRD}
        glideMs={dragged === undefined ? SNAP_MS : 0}
        onValueChange={setDragged}
        onSlidingComplete={release}
        trackColor={track}
        accessibilityLabel={category.label}
        valueText={options[level]?.label ?? I18n.t('MATCHMAKING.FORM.IMPORTANCE.UNANSWERED')}
        testID={`${testID}-knob`}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  scale: { marginTop: unit(2), gap: unit(1) },
  // The slider's touch area reaches up over the labels, so that a tap on one chooses it.
  labels: { flexDirection: 'row', marginBottom: -unit(2.5) },
  label: { flex: 1 },
});
