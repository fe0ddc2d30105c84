/*
 * Shows the three-dot button of a row, which reports a press to its owner and is read aloud with
 * the row's name when there is one.
 */
import { Color } from 'mobile-ui/colors/Color';
import { unit } from 'mobile-ui/grid/unit';
import { Icon } from 'mobile-ui/icons/Icon';
import { IconName } from 'mobile-ui/icons/IconName';
import { mobileUITranslation } from 'mobile-ui/mobileUITranslation';
import { Touchable } from 'mobile-ui/touchable/Touchable';
import { StyleSheet, View } from 'react-native';

interface IRowMenuButtonProps {
  rowName: string | undefined;
  onPress: () => void;
  testID: string;
}

export function RowMenuButton({ rowName, onPress, testID }: IRowMenuButtonProps) {
  // An empty name counts as none, so the general label is used and the reader never hears a phrase
  // with a gap in it.
  const label = rowName
    ? mobileUITranslation('LIST.OPTIONS_OF', { name: rowName })
    : mobileUITranslation('LIST.OPTIONS');
  return (
    <View testID={testID} style={styles.box}>
      <Touchable
        borderless
        accessibilityLabel={label}
        testID={`${testID}-button`}
        style={styles.button}
        onPress={onPress}
      >
        <Icon
          name={IconName.LumoHorizontalDots}
          color={Color.Text.MediumGray}
          size={unit(3)}
          testID={`${testID}-icon`}
          style={styles.upright}
        />
      </Touchable>
    </View>
  );
}

/**
 * The glyph's dots lie side by side; the quarter turn stacks them. The negative offset draws the
 * focus outline inside the button's edge.
 */
const styles = StyleSheet.create({
  box: { justifyContent: 'center', backgroundColor: Color.Background.White },
  button: { padding: unit(1.5), borderRadius: unit(3), outlineOffset: -3 },
  upright: { transform: [{ rotate: '90deg' }] },
});
