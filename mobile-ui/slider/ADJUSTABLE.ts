import { Platform, type ViewProps } from 'react-native';

/**
 * For what a screen reader moves step by step; `onAccessibilityAction` is told "increment" or "decrement". iPhones do that
 * for this role alone, not for "slider", and would list the two steps as a menu besides.
 */
export const ADJUSTABLE: ViewProps = {
  accessible: true,
  accessibilityRole: 'adjustable',
  accessibilityActions: Platform.OS === 'ios' ? undefined : [{ name: 'increment' }, { name: 'decrement' }],
};
