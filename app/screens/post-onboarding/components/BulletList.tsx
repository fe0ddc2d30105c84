import { BulletLocalItem, type IBulletLocalItemData } from 'app/components/step-layout/BulletLocalItem';
import { Color } from 'mobile-ui/colors/Color';
import { Icon } from 'mobile-ui/corvel/Icon';
import { unit } from 'mobile-ui/grid/unit';
import type { ComponentProps } from 'react';
import { StyleSheet, View } from 'react-native';

export const bullet = (icon: ComponentProps<typeof Icon>['name'], description: string): IBulletLocalItemData => ({
  icon: <Icon name={icon} color={Color.White} />,
  description,
});

export function BulletList({ bullets, testID }: { bullets: readonly IBulletLocalItemData[]; testID: string }) {
  return (
    <View style={styles.list}>
      {bullets.map((data, index) => (
        <BulletLocalItem key={data.description} data={data} testID={`${testID}-bullet-local-item-${index}`} />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({ list: { gap: unit(1) } });
