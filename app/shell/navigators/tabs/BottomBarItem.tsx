import orlinSymbol from 'app/assets/images/orlin.svg';
import { Image } from 'app/platform/Image';
import { defaultTheme } from 'mobile-ui/colors/defaultTheme';
import { Icon } from 'mobile-ui/corvel/Icon';
import { unit } from 'mobile-ui/grid/unit';
import { Text } from 'mobile-ui/typography/Text';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { type BottomBarItemName, BottomBarItemNames } from './BottomBarItemNames';
import { BottomItemDotIndicator } from './BottomItemDotIndicator';

interface IBottomBarItemProps {
  name: BottomBarItemName;
  label: string;
  /** The colour of icon and label. */
  fill: string;
  data?: { avatar?: string | null };
  showDotIndicator?: boolean;
  testID: string;
}

const ICONS = { home: 'home', chat: 'message-circle', search: 'search', profile: 'user-circle' } as const;

export function BottomBarItem({ name, label, fill, data, showDotIndicator = false, testID }: IBottomBarItemProps) {
  const [brokenAvatar, setBrokenAvatar] = useState<string>();
  const avatar = data?.avatar;
  const iconTestID = `${testID}-BottomBarItem.Icon`;

  function renderSymbol() {
    if (avatar && avatar !== brokenAvatar) {
      return (
        <Image
          source={{ uri: avatar }}
          style={styles.avatar}
          testID={`${testID}-BottomBarItem.Picture`}
          onError={() => setBrokenAvatar(avatar)}
        />
      );
    }
    if (name === BottomBarItemNames.Orlin) {
      return <Image source={orlinSymbol} tintColor={fill} style={styles.drawing} testID={iconTestID} />;
    }
    return <Icon name={ICONS[name]} size="md" color={fill} testID={iconTestID} />;
  }

  return (
    <View style={styles.item} testID={testID}>
      <View style={styles.symbol}>
        {renderSymbol()}
        {showDotIndicator && <BottomItemDotIndicator testID={`${testID}-BottomBarItem.DotIndicator`} />}
      </View>
      <Text.Caption color={fill} numberOfLines={1} maxFontSizeMultiplier={1.3} testID={`${testID}-BottomBarItem.Label`}>
        {label}
      </Text.Caption>
    </View>
  );
}

const styles = StyleSheet.create({
  item: { alignItems: 'center', gap: 1, maxWidth: '100%', paddingTop: unit(0.75) },
  symbol: { width: unit(4), height: unit(4), alignItems: 'center', justifyContent: 'center' },
  drawing: { width: unit(3), height: unit(3) },
  avatar: {
    width: unit(4),
    height: unit(4),
    borderRadius: unit(2),
    borderWidth: 2,
    borderColor: defaultTheme().dashboard.background,
  },
});
