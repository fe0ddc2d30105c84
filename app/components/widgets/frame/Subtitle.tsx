import { Color } from 'mobile-ui/colors/Color';
import { WidgetColors } from 'mobile-ui/colors/WidgetColors';
import { gridCol } from 'mobile-ui/grid/gridCol';
import { unit } from 'mobile-ui/grid/unit';
import { useLabelLines } from 'mobile-ui/responsive/useLabelLines';
import { Text } from 'mobile-ui/typography/Text';
import type { TextProps } from 'mobile-ui/typography/TextBase';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

interface ISubtitleProps extends TextProps {
  isHighlighted?: boolean;
  /** The style of each of the two boxes around the text. */
  containerStyle?: StyleProp<ViewStyle>;
}

/** One line under the title of a card, or two with larger letters: it may end with a session's hour. */
export function Subtitle({ isHighlighted, containerStyle, testID, style, ...textProps }: ISubtitleProps) {
  const lines = useLabelLines();
  return (
    <View style={containerStyle} testID={testID}>
      <View style={[styles.box, containerStyle]}>
        <Text.Body3
          numberOfLines={lines}
          color={isHighlighted ? Color.White : WidgetColors.Subtitle}
          style={[{ maxWidth: gridCol(2.5) }, style]}
          {...textProps}
        />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({ box: { marginTop: unit(2) } });
