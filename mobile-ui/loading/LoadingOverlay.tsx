import { Color } from 'mobile-ui/colors/Color';
import { mobileUITranslation } from 'mobile-ui/mobileUITranslation';
import { ActivityIndicator, StyleSheet } from 'react-native';
import { Veil } from './Veil';

interface ILoadingOverlayProps {
  hidden?: boolean;
  /** Shows the white veil without the spinner. */
  hideIndicator?: boolean;
  /** The height of a header over the veil. The spinner stands below it. */
  top?: number;
  testID?: string;
}

/** A white veil with a spinner, over its parent. */
export function LoadingOverlay({ hidden, hideIndicator, top, testID = 'LoadingOverlay' }: ILoadingOverlayProps) {
  if (hidden) return null;
  return (
    <Veil style={[styles.veil, { paddingTop: top }]} testID={testID}>
      {!hideIndicator && (
        <ActivityIndicator
          size="large"
          color={Color.Primary}
          aria-label={mobileUITranslation('LOADING')}
          testID={`${testID}-indicator`}
        />
      )}
    </Veil>
  );
}

const styles = StyleSheet.create({ veil: { backgroundColor: Color.withOpacity(0.5, 'White') } });
