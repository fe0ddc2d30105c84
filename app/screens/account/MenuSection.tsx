import { Color } from 'mobile-ui/colors/Color';
import { unit } from 'mobile-ui/grid/unit';
import { Icon } from 'mobile-ui/icons/Icon';
import { IconName } from 'mobile-ui/icons/IconName';
import { MaybeTouchable } from 'mobile-ui/touchable/MaybeTouchable';
import { Text } from 'mobile-ui/typography/Text';
import { Fragment } from 'react';
import { StyleSheet, View } from 'react-native';

interface AccountMenuItem {
  id: string;
  label: string;
  labelColor?: string;
  /** Shown at the right end of the row. */
  description?: string;
  /** Makes the row a button with a chevron. */
  onPress?: () => void;
}

/** A white card of rows. */
export function MenuSection({ items }: { items: AccountMenuItem[] }) {
  return (
    <View style={styles.card}>
      {items.map((item, index) => (
        <Fragment key={item.id}>
          {index > 0 && <View style={styles.separator} />}
          <MenuSectionItem {...item} />
        </Fragment>
      ))}
    </View>
  );
}

function MenuSectionItem({ id, label, labelColor = Color.Grays[1100], description, onPress }: AccountMenuItem) {
  return (
    <MaybeTouchable condition={Boolean(onPress)} accessibilityLabel={onPress && label} onPress={onPress}>
      <View style={styles.row} testID={id}>
        <Text.Body2 color={labelColor} style={styles.label}>
          {label}
        </Text.Body2>
        {description ? (
          <Text.Body2 selectable align="right" color={Color.Text.SlateGray} style={styles.description}>
            {description}
          </Text.Body2>
        ) : null}
        {onPress && <Icon name={IconName.RightAngle} size={20} color={Color.Text.MediumGray} />}
      </View>
    </MaybeTouchable>
  );
}

const styles = StyleSheet.create({
  card: {
    marginTop: unit(2),
    marginHorizontal: unit(1.5),
    borderRadius: unit(1),
    overflow: 'hidden',
    backgroundColor: Color.White,
  },
  row: { flexDirection: 'row', alignItems: 'center', gap: unit(2), paddingHorizontal: unit(2.5), paddingVertical: 18 },
  label: { flexGrow: 1, flexShrink: 0 },
  description: { flexShrink: 1, minWidth: 0 },
  separator: { height: StyleSheet.hairlineWidth, marginHorizontal: unit(2.5), backgroundColor: Color.Grays[700] },
});
