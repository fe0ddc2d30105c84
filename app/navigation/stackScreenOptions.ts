import type { StackNavigationOptions } from '@react-navigation/stack';

/** What every stack of the app starts from. Screens draw their own bars. */
export const stackScreenOptions: StackNavigationOptions = {
  headerShown: false,
  // In the browser a card would otherwise grow with its content, and the page would scroll instead of the list.
  cardStyle: { flex: 1 },
};
