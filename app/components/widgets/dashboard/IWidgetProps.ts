import type { DashboardWidget } from 'app/services/dashboard/DashboardLayout';
import type { DashboardWidgetsGroupContext } from 'app/services/dashboard/DashboardWidgetsGroupContext';
import type { DashboardWidgetsGroupDirection } from 'app/services/dashboard/DashboardWidgetsGroupDirection';
import type { StyleProp, ViewStyle } from 'react-native';

/** Where a widget sits: in the header's list, in the body's, or in a group. */
export interface GroupInfo {
  context?: DashboardWidgetsGroupContext;
  total: number;
  /** The widget's index among its neighbours. */
  current: number;
  direction?: DashboardWidgetsGroupDirection;
  amount: number | null;
}

/** What each widget of the home gets: its record and its place. The server may omit any part of `Data` or `Meta`. */
export interface IWidgetProps<Data = object, Meta = object> extends Omit<DashboardWidget, 'data' | 'meta'> {
  data?: Partial<Data>;
  meta?: Partial<Meta> & { widgetAlias?: string };
  groupInfo: GroupInfo;
  /** Loads the home again. Members of a group lack it. */
  reload?: () => void;
  boxStyle?: StyleProp<ViewStyle>;
  testID?: string;
}
