import { NavigationContext } from '@react-navigation/native';
import { useContext } from 'react';

/** Wraps a press that takes its screen away, so that a second one, while the screen slides out, does nothing. */
export function useWhileFocused() {
  // Absent where no screen is around, as in an alert.
  const navigation = useContext(NavigationContext);
  return (action: () => void) => () => {
    if (navigation?.isFocused() !== false) action();
  };
}
