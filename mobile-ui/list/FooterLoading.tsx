import { LoadingSpinner } from 'mobile-ui/buttons/LoadingSpinner';
import { unit } from 'mobile-ui/grid/unit';
import { StyleSheet, View } from 'react-native';

/** It keeps its room while hidden: a list whose height changes reports its end anew, and would never stop asking. */
export function FooterLoading({ isVisible, testID }: { isVisible: boolean; testID?: string }) {
  return <View style={styles.footer}>{isVisible && <LoadingSpinner size={unit(3)} testID={testID} />}</View>;
}

const styles = StyleSheet.create({ footer: { height: unit(7), alignItems: 'center', justifyContent: 'center' } });
