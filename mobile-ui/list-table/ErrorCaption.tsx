import { unit } from 'mobile-ui/grid/unit';
import { Text } from 'mobile-ui/typography/Text';
import { StyleSheet, View } from 'react-native';
import { partTestID } from './partTestID';
import type { TableCardCellProps } from './TableCardCellProps';

export function ErrorCaption({ error, testID }: Pick<TableCardCellProps, 'error' | 'testID'>) {
  if (!error || error === true) return null;
  return (
    <View role="alert" aria-live="polite" testID={partTestID(testID, 'error-container')} style={styles.caption}>
      <Text.Caption variation="danger" testID={partTestID(testID, 'error-text')}>
        {typeof error === 'string' ? error : error.message}
      </Text.Caption>
    </View>
  );
}

const styles = StyleSheet.create({ caption: { marginTop: unit(1) } });
