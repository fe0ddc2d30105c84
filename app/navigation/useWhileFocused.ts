import { useNavigation } from '@react-navigation/native';

/** Wraps a press that takes its screen away, so that a second one, while the screen slides out, does nothing. */
export function useWhileFocused() {
  const navigation = useNavigation();
  return (action: () => void) => () => {
    if (navigation.isFocused()) action();
  };
}
