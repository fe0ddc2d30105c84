import { Color } from 'mobile-ui/colors/Color';
import { mobileUITranslation } from 'mobile-ui/mobileUITranslation';
import { ActivityIndicator, StyleSheet, View } from 'react-native';

interface ILoadingOverlayProps {
  hidden?: boolean;
  /** The veil alone. */
  hideIndicator?: boolean;
  testID?: string;
}

/** A veil over its parent that takes the touches meant for what lies under it. */
export function LoadingOverlay({ hidden, hideIndicator, testID = 'LoadingOverlay' }: ILoadingOverlayProps) {
  if (hidden) return null;
  return (
    <View style={styles.veil} testID={testID}>
      {!hideIndicator && (
        <ActivityIndicator
          size="large"
          color={Color.Primary}
          aria-label={mobileUITranslation('LOADING')}
          testID={`${testID}-indicator`}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  veil: {
    position: 'absolute',
    inset: 0,
    zIndex: 9999,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: Color.withOpacity(0.5, 'White'),
  },
});
