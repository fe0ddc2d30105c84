import type { MatchmakingChoice } from 'app/services/matchmaking/MatchmakingCategoriesData';
import { Checkbox } from 'mobile-ui/corvel/Checkbox';
import { unit } from 'mobile-ui/grid/unit';
import { StyleSheet, View } from 'react-native';

interface IContainerBoxProps {
  option: MatchmakingChoice;
  checked: boolean;
  onChange: (checked: boolean) => void;
  testID: string;
}

/** An option to tick. The whole row takes the press. */
export function ContainerBox({ option, testID, ...checkbox }: IContainerBoxProps) {
  return (
    <View testID={testID}>
      <Checkbox
        {...checkbox}
        label={option.label}
        style={styles.row}
        testID={`${testID}-checkbox-container-checkbox-toggle`}
      />
    </View>
  );
}

const styles = StyleSheet.create({ row: { alignSelf: 'stretch', minHeight: unit(6) } });
