import { type NavigationProp, type ParamListBase, useNavigation, useRoute } from '@react-navigation/native';
import { useEffect } from 'react';

/**
 * For a screen on which somebody answers or writes. A link may open others over it, and the back arrow of some leads
 * all the way down to the tabs: it then leads here, and nothing is lost.
 */
export function useKeptBeneath(): void {
  const navigation = useNavigation<NavigationProp<ParamListBase>>();
  const { name, params } = useRoute();

  useEffect(
    () =>
      navigation.addListener('beforeRemove', (event) => {
        if (event.data.action.type !== 'POP_TO_TOP' || navigation.isFocused()) return;
        event.preventDefault();
        navigation.navigate(name, params, { pop: true });
      }),
    [navigation, name, params],
  );
}
