/*
 * Draws the avatar of a cell. A string is taken as an image address and drawn at a fixed size,
 * while any other value is rendered as the caller built it, in a box of the width that the caller
 * asks for.
 */
import { unit } from 'mobile-ui/grid/unit';
import { VelmoriImage } from 'mobile-ui/image/VelmoriImage';
import { StyleSheet, View } from 'react-native';
import { partTestID } from './partTestID';
import type { TableCardCellProps } from './TableCardCellProps';

export function CellAvatar({
  avatar,
  avatarWidth,
  testID,
}: Pick<TableCardCellProps, 'avatar' | 'avatarWidth' | 'testID'>) {
  // An empty string also counts as no avatar, so no image is drawn with an empty uri.
  if (!avatar) return null;
  return (
    <View testID={partTestID(testID, 'avatar-container')} style={[styles.box, { width: avatarWidth }]}>
      {typeof avatar === 'string' ? (
        <VelmoriImage
          source={{ uri: avatar }}
          resizeMode="contain"
          testID={partTestID(testID, 'avatar')}
          style={styles.picture}
        />
      ) : (
        avatar
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  box: { alignItems: 'center', justifyContent: 'center', flexShrink: 1, marginTop: -unit(0.4), marginRight: unit(2) },
  picture: { width: unit(4), height: unit(4) },
});
