import { os } from 'app/platform/os';
import { unit } from 'mobile-ui/grid/unit';
import { type IVelmoriTextInputProps, VelmoriTextInput } from 'mobile-ui/inputs/VelmoriTextInput';
import { useThemeFontFamily } from 'mobile-ui/theme/useThemeFontFamily';
import { StyleSheet } from 'react-native';

const BOX_SIZE = unit(6);
const REACH = { left: unit(2), right: unit(2), top: unit(1.2), bottom: unit(1.2) };

export function CodeBox(props: IVelmoriTextInputProps) {
  const fontFamily = useThemeFontFamily('500');
  return (
    <VelmoriTextInput
      {...props}
      maxLength={1}
      keyboardType="number-pad"
      textContentType="oneTimeCode"
      autoCorrect={false}
      hitSlop={REACH}
      containerStyle={styles.container}
      style={styles.box}
      inputStyles={[styles.digit, { fontFamily, height: os.name === 'ios' ? unit(3) : BOX_SIZE }]}
    />
  );
}

const styles = StyleSheet.create({
  container: { width: BOX_SIZE, flexShrink: 1 },
  box: { height: BOX_SIZE, paddingHorizontal: 0 },
  digit: { fontSize: 20, lineHeight: 24, fontWeight: '600', textAlign: 'center' },
});
