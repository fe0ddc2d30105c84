import { useSpokenTitle } from 'app/hooks/useAnnouncement';
import { os } from 'app/platform/os';
import { unit } from 'mobile-ui/grid/unit';
import { useLabelLines } from 'mobile-ui/responsive/useLabelLines';
import { Text } from 'mobile-ui/typography/Text';
import { type StyleProp, StyleSheet, type TextStyle, View } from 'react-native';

interface INavTitleProps {
  title: string;
  color: string;
  forceLeft: boolean;
  style?: StyleProp<TextStyle>;
  testID: string;
}

export function NavTitle({ title, color, forceLeft, style, testID }: INavTitleProps) {
  const isIos = os.name === 'ios';
  const lines = useLabelLines();
  useSpokenTitle(title);
  return (
    <View style={[styles.section, isIos && forceLeft && styles.flush]}>
      <Text.Headline4
        role="heading"
        numberOfLines={lines}
        align={isIos && !forceLeft ? 'center' : 'left'}
        color={color}
        style={style}
        testID={testID}
      >
        {title}
      </Text.Headline4>
    </View>
  );
}

const styles = StyleSheet.create({
  section: { flex: 1, alignSelf: 'stretch', justifyContent: 'center', marginHorizontal: unit(2), zIndex: 1 },
  flush: { marginHorizontal: 0 },
});
