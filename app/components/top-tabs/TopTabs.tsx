import { createMaterialTopTabNavigator, type MaterialTopTabBarProps } from '@react-navigation/material-top-tabs';
import { pageFocus } from 'mobile-ui/pager/pageFocus';
import { useScreenDimensions } from 'mobile-ui/responsive/useScreenDimensions';
import type { ComponentType, PropsWithChildren, ReactElement } from 'react';
import { TabPage } from './TabPage';
import { TopBar } from './TopBar';

interface TopTab {
  /** The name of its route. */
  name: string;
  title: string;
  component: ComponentType;
}

interface ITopTabsProps {
  /** The first one opens, unless a link names another. */
  tabs: TopTab[];
  /** For a `TopBar` with another look. */
  tabBar?: (props: MaterialTopTabBarProps) => ReactElement;
}

const Tab = createMaterialTopTabNavigator();
const plainBar = (props: MaterialTopTabBarProps) => <TopBar {...props} />;
const renderPage = ({ children }: PropsWithChildren) => <TabPage>{children}</TabPage>;

/** Tabs that are routes. Only their bar changes them, no swipe. Each mounts when it is first shown, and then stays. */
export function TopTabs({ tabs, tabBar = plainBar }: ITopTabsProps) {
  const { width } = useScreenDimensions();
  return (
    <Tab.Navigator
      backBehavior="none"
      tabBar={tabBar}
      initialLayout={{ width }}
      style={pageFocus.frameStyle}
      screenLayout={renderPage}
      screenOptions={{ lazy: true, swipeEnabled: false }}
    >
      {tabs.map(({ name, title, component }) => (
        <Tab.Screen key={name} name={name} component={component} options={{ title }} />
      ))}
    </Tab.Navigator>
  );
}
