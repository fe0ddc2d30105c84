import { LoadingSpinner } from 'mobile-ui/buttons/LoadingSpinner';
import { unit } from 'mobile-ui/grid/unit';
import { StyleSheet, View } from 'react-native';

/** Keeps its room while hidden: a list reports its end again when its height changes, and would never stop loading. */
export function FooterLoading({ isVisible, testID }: { isVisible: boolean; testID?: string }) {
  return <View style={styles.footer}>{isVisible && <LoadingSpinner size={unit(3)} testID={testID} />}</View>;
}

const styles = StyleSheet.create({ footer: { height: unit(7), alignItems: 'center', justifyContent: 'center' } });
