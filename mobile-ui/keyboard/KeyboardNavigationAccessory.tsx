import { Color } from 'mobile-ui/colors/Color';
import { unit } from 'mobile-ui/grid/unit';
import { mobileUITranslation } from 'mobile-ui/mobileUITranslation';
import { MIN_TOUCH_SIZE } from 'mobile-ui/touchable/MIN_TOUCH_SIZE';
import { Touchable } from 'mobile-ui/touchable/Touchable';
import { Text } from 'mobile-ui/typography/Text';
import { Keyboard, StyleSheet, View } from 'react-native';
import { AboveKeyboard } from './AboveKeyboard';
import { KeyboardNavigationAccessoryArrow as Arrow } from './KeyboardNavigationAccessoryArrow';
import { KeyboardNavigationAccessoryProvider } from './KeyboardNavigationAccessoryProvider';

export interface KeyboardNavigationAccessoryProps {
  /** The bar shows for the inputs that give this as their `inputAccessoryViewID`. */
  nativeID: string;
  previousArrowDisabled?: boolean;
  nextArrowDisabled?: boolean;
  onPrevious?: () => void;
  onNext?: () => void;
  doneButtonLabel?: string;
  testID?: string;
}

export function KeyboardNavigationAccessory({
  nativeID,
  previousArrowDisabled,
  nextArrowDisabled,
  onPrevious,
  onNext,
  doneButtonLabel = mobileUITranslation('KEYBOARD.DONE'),
  testID,
}: KeyboardNavigationAccessoryProps) {
  return (
    <AboveKeyboard nativeID={nativeID}>
      <View style={styles.bar} testID={testID}>
        <Arrow orientation="up" tintColor={Color.Primary} disabled={previousArrowDisabled} onPress={onPrevious} />
        <Arrow orientation="down" tintColor={Color.Primary} disabled={nextArrowDisabled} onPress={onNext} />
        <Touchable accessibilityLabel={doneButtonLabel} style={styles.done} onPress={() => Keyboard.dismiss()}>
          <Text.Subtitle3 variation="primary">{doneButtonLabel}</Text.Subtitle3>
        </Touchable>
      </View>
    </AboveKeyboard>
  );
}

KeyboardNavigationAccessory.Provider = KeyboardNavigationAccessoryProvider;

const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    height: MIN_TOUCH_SIZE,
    paddingLeft: unit(2),
    gap: unit(2.5),
    backgroundColor: Color.Background[100],
    borderTopWidth: StyleSheet.hairlineWidth,
    borderTopColor: Color.Border,
  },
  done: { marginLeft: 'auto', justifyContent: 'center', paddingHorizontal: unit(2) },
});
