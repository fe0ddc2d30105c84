import { MoodIcon } from 'app/screens/moodtracker/MoodIcon';
import { Color } from 'mobile-ui/colors/Color';
import { unit } from 'mobile-ui/grid/unit';
import { Touchable } from 'mobile-ui/touchable/Touchable';
import { Text } from 'mobile-ui/typography/Text';
import { StyleSheet } from 'react-native';

interface IEmotionBubbleProps {
  emotion: string;
  icon?: string;
  onPress: () => void;
}

export function EmotionBubble({ emotion, icon, onPress }: IEmotionBubbleProps) {
  return (
    <Touchable accessibilityLabel={emotion} behavior="opacity" style={styles.tile} onPress={onPress}>
      {icon ? <MoodIcon uri={icon} size={unit(5)} /> : null}
      <Text.Subhead color={Color.White} testID="emotion-bubble-text">
        {emotion}
      </Text.Subhead>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  tile: {
    minWidth: unit(13),
    maxWidth: '100%',
    minHeight: unit(12),
    alignItems: 'center',
    justifyContent: 'center',
    gap: unit(1),
    padding: unit(0.5),
    borderRadius: unit(2),
    backgroundColor: Color.withOpacity(0.14, 'White'),
  },
});
