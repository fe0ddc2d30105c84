import type { BottomTabBarProps } from '@react-navigation/bottom-tabs';
import { RippleTouchable } from 'app/components/touchable/RippleTouchable';
import { useTranslation } from 'app/config/translations/useTranslation';
import { BOTTOM_BAR_HEIGHT } from 'app/navigation/BOTTOM_BAR_HEIGHT';
import { NavigationService } from 'app/navigation/NavigationService';
import { MainNavigationTab } from 'app/navigation/routes/main';
import { currentProfileSelector } from 'app/store/account/accountSelectors';
import { useAppSelector } from 'app/store/hooks/useAppSelector';
import { Color } from 'mobile-ui/colors/Color';
import { useColors } from 'mobile-ui/corvel/useColors';
import { useScreenDimensions } from 'mobile-ui/responsive/useScreenDimensions';
import { StyleSheet, View } from 'react-native';
import { BottomBarIndicator } from './BottomBarIndicator';
import { BottomBarItem } from './BottomBarItem';
import { BottomBarItemNames } from './BottomBarItemNames';

const ITEMS = [
  { route: MainNavigationTab.Dashboard, name: BottomBarItemNames.Home, labelKey: 'HOME', testID: 'header-home' },
  { route: MainNavigationTab.Chat, name: BottomBarItemNames.Chat, labelKey: 'CHAT', testID: 'header-content' },
  { route: MainNavigationTab.Orlin, name: BottomBarItemNames.Orlin, labelKey: 'ORLIN', testID: 'header-orlin' },
  {
    route: MainNavigationTab.SearchProfessionals,
    name: BottomBarItemNames.Search,
    labelKey: 'SEARCH',
    testID: 'header-search',
  },
  { route: MainNavigationTab.Profile, name: BottomBarItemNames.Profile, labelKey: 'PROFILE', testID: 'header-profile' },
] as const;

export function BottomBar({ state, navigation, insets }: BottomTabBarProps) {
  const t = useTranslation('TAB_BAR');
  const [background, focusedColor, idleColor] = useColors('neutral.white', 'brand.pure', 'neutral.dark.200');
  const cellWidth = useScreenDimensions().width / ITEMS.length;
  const avatar = useAppSelector((root) => currentProfileSelector(root)?.imageUrl);
  const hasUnreadMessages = useAppSelector((root) => root.chat.unreadMessages.count > 0);
  const focusedRoute = state.routes[state.index]?.name;

  function press(route: string) {
    const target = state.routes.find(({ name }) => name === route)?.key;
    const event = navigation.emit({ type: 'tabPress', target, canPreventDefault: true });
    if (route !== focusedRoute && !event.defaultPrevented) NavigationService.navigate(route, {});
  }

  return (
    <View
      role="tablist"
      style={[styles.bar, { height: BOTTOM_BAR_HEIGHT + insets.bottom, backgroundColor: background }]}
    >
      {ITEMS.map(({ route, name, labelKey, testID }) => {
        const label = t(labelKey);
        const hasDot = name === BottomBarItemNames.Chat && hasUnreadMessages;
        return (
          <RippleTouchable
            key={route}
            role="tab"
            aria-selected={route === focusedRoute}
            accessibilityLabel={hasDot ? t('WITH_UNREAD_MESSAGES', { label }) : label}
            style={styles.cell}
            onPress={() => press(route)}
          >
            <BottomBarItem
              name={name}
              label={label}
              fill={route === focusedRoute ? focusedColor : idleColor}
              data={name === BottomBarItemNames.Profile ? { avatar } : undefined}
              showDotIndicator={hasDot}
              testID={testID}
            />
          </RippleTouchable>
        );
      })}
      <BottomBarIndicator index={state.index} cellWidth={cellWidth} color={focusedColor} />
    </View>
  );
}

const styles = StyleSheet.create({
  bar: { flexDirection: 'row', zIndex: 999, boxShadow: `0 -1px 6px ${Color.withOpacity(0.1, 'Text', 'DarkGray')}` },
  cell: { flex: 1, alignItems: 'center', outlineOffset: -2 },
});
