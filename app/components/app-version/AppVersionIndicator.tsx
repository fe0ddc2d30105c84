import { Environment } from 'app/config/environment/Environment';
import { Color } from 'mobile-ui/colors/Color';
import { unit } from 'mobile-ui/grid/unit';
import { Touchable } from 'mobile-ui/touchable/Touchable';
import { Text } from 'mobile-ui/typography/Text';
import { type StyleProp, StyleSheet, type TextStyle, View, type ViewProps } from 'react-native';

interface IAppVersionIndicatorProps extends Omit<ViewProps, 'children'> {
  textStyle?: StyleProp<TextStyle>;
  /** Makes the caption a button. */
  onPress?: () => void;
}

export function AppVersionIndicator({ style, textStyle, onPress, ...viewProps }: IAppVersionIndicatorProps) {
  const version = `v${Environment.VERSION}`;
  const box = { ...viewProps, style: [styles.box, style] };
  const caption = (
    <Text.Caption align="center" color={Color.Text.SoftGray} style={textStyle}>
      {version}
    </Text.Caption>
  );

  if (!onPress) return <View {...box}>{caption}</View>;
  return (
    <Touchable accessibilityLabel={version} {...box} onPress={onPress}>
      {caption}
    </Touchable>
  );
}

const styles = StyleSheet.create({ box: { padding: unit(2), backgroundColor: Color.White } });
