import { Color } from 'mobile-ui/colors/Color';
import { defaultTheme } from 'mobile-ui/colors/defaultTheme';
import { unit } from 'mobile-ui/grid/unit';
import { spokenDescription } from 'mobile-ui/inputs/frame/spokenDescription';
import { spokenName } from 'mobile-ui/inputs/frame/spokenName';
import { Touchable } from 'mobile-ui/touchable/Touchable';
import { DeprecatedText } from 'mobile-ui/typography/deprecated/DeprecatedText';
import { useId } from 'react';
import { StyleSheet, View } from 'react-native';
import { TestIDS } from './TestIDS';

export interface IFakeInputProps {
  label?: string;
  value?: string;
  placeholder?: string;
  error?: string;
  onPress?: () => void;
  testID?: string;
}

const theme = defaultTheme();
const RADIUS = 5;

/** A button that looks like a text field. */
export function FakeInput({ label, value, placeholder, error, onPress, testID }: IFakeInputProps) {
  const errorID = useId();
  const text = value || placeholder;
  return (
    <Touchable
      accessibilityLabel={spokenName(label, text)}
      {...spokenDescription(errorID, error, !!error)}
      activeOpacity={1}
      style={styles.area}
      testID={testID}
      onPress={onPress}
    >
      <View style={[styles.box, !!error && styles.faulty]}>
        {!!label && (
          <DeprecatedText.Caption style={styles.label} testID={TestIDS.Label}>
            {label}
          </DeprecatedText.Caption>
        )}
        {!!text && (
          <DeprecatedText.Body2 style={styles.value} testID={TestIDS.Value}>
            {text}
          </DeprecatedText.Body2>
        )}
      </View>
      {!!error && (
        <DeprecatedText.Body id={errorID} role="alert" style={styles.error} testID={TestIDS.Error}>
          {error}
        </DeprecatedText.Body>
      )}
    </Touchable>
  );
}

const styles = StyleSheet.create({
  area: { marginTop: unit(1), borderRadius: RADIUS },
  box: {
    height: unit(6),
    justifyContent: 'center',
    borderWidth: 1,
    borderRadius: RADIUS,
    borderColor: theme.border,
    backgroundColor: theme.light,
  },
  faulty: { borderColor: Color.Semantic.Danger },
  label: {
    position: 'absolute',
    top: unit(-1),
    left: unit(1.5),
    paddingHorizontal: 2,
    color: theme.inactiveColor,
    backgroundColor: theme.light,
  },
  value: { marginLeft: unit(2), color: theme.darkTitle },
  error: { marginTop: unit(1), marginLeft: unit(2), color: Color.Semantic.Danger },
});
