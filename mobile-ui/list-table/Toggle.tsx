import { useColor } from 'mobile-ui/colors/useColor';
import { type StyleProp, type SwitchProps, View, type ViewStyle } from 'react-native';
import { PlatformSwitch } from './PlatformSwitch';

export interface ToggleProps extends SwitchProps {
  containerStyle?: StyleProp<ViewStyle>;
}

/** The on/off switch. Give it an `accessibilityLabel`: a text beside it is not read with it. */
export function Toggle({ containerStyle, testID, ...switchProps }: ToggleProps) {
  const { Background, Grays, Primary } = useColor();
  return (
    <View testID={`${testID ?? 'toggle'}-container`} style={containerStyle}>
      <PlatformSwitch
        testID={testID}
        trackColor={{ false: Background[400], true: Primary }}
        thumbColor={Grays[0]}
        ios_backgroundColor={Background[400]}
        {...switchProps}
      />
    </View>
  );
}
