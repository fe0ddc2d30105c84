import { Platform, type ViewProps } from 'react-native';

/**
 * For what a screen reader moves step by step; `onAccessibilityAction` gets "increment" or "decrement". iPhones do that
 * only for this role, not for "slider". Given the two actions, they would also list them as a menu.
 */
export const ADJUSTABLE: ViewProps = {
  accessible: true,
  accessibilityRole: 'adjustable',
  accessibilityActions: Platform.OS === 'ios' ? undefined : [{ name: 'increment' }, { name: 'decrement' }],
};
