/*
 * Draws the message of an error as a caption with the alert role, so that assistive technology can
 * announce it.
 */
import { unit } from 'mobile-ui/grid/unit';
import { Text } from 'mobile-ui/typography/Text';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { partTestID } from './partTestID';
import type { TableCardCellProps } from './TableCardCellProps';

interface IErrorCaptionProps extends Pick<TableCardCellProps, 'error' | 'testID'> {
  style?: StyleProp<ViewStyle>;
}

export function ErrorCaption({ error, style, testID }: IErrorCaptionProps) {
  // `true` marks an error without words and gets no caption, nor does an empty string. What
  // remains is a string or an object with a `message`.
  if (!error || error === true) return null;
  return (
    <View testID={partTestID(testID, 'error-container')} style={[styles.caption, style]}>
      <Text.Caption role="alert" variation="danger" testID={partTestID(testID, 'error-text')}>
        {typeof error === 'string' ? error : error.message}
      </Text.Caption>
    </View>
  );
}

const styles = StyleSheet.create({ caption: { marginTop: unit(1) } });
