import { View } from 'react-native';
import { Touchable, type TouchableProps } from './Touchable';

/** Pressable only while `condition` holds; otherwise the same box, not announced as a button. */
export function MaybeTouchable<Data = undefined>({
  condition,
  ...props
}: TouchableProps<Data> & { condition?: boolean }) {
  if (condition) return <Touchable {...props} />;
  const { backgroundColor, style, testID, children } = props;
  return (
    <View style={[backgroundColor ? { backgroundColor } : null, style]} testID={testID}>
      {children}
    </View>
  );
}
