import { Placeholder } from 'app/components/placeholder/Placeholder';
import { unit } from 'mobile-ui/grid/unit';
import { useScreenDimensions } from 'mobile-ui/responsive/useScreenDimensions';
import { StyleSheet, View } from 'react-native';

interface ILoadingContentProps {
  fullWidth?: boolean;
  /** Keeps the page's room, but draws no shapes. */
  hideLoading?: boolean;
  testID?: string;
}

const SIDE_MARGIN = unit(2.5);

/** The skeleton of an onboarding step: a title, a text, one field, and the button at the bottom. */
export function LoadingContent({ fullWidth, hideLoading, testID }: ILoadingContentProps) {
  const { width } = useScreenDimensions();

  return (
    <View style={[styles.page, { width: fullWidth ? width : width - 2 * SIDE_MARGIN }]} testID={testID}>
      {!hideLoading && (
        <Placeholder.Container style={styles.shapes}>
          <View style={styles.question}>
            <Placeholder.Line width="50%" height={unit(3)} style={styles.title} />
            <Placeholder.Line style={styles.text} />
            <Placeholder.Line style={styles.text} />
            <Placeholder.Line width="80%" style={styles.text} />
            <Placeholder.Line height={unit(6)} style={styles.field} />
          </View>
          <Placeholder.Line height={unit(6)} style={styles.button} />
        </Placeholder.Container>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flexGrow: 1, marginHorizontal: SIDE_MARGIN },
  shapes: { flex: 1 },
  question: { height: '87%' },
  title: { marginTop: 25, marginBottom: unit(2) },
  text: { borderRadius: 0 },
  field: { marginTop: unit(3) },
  button: { borderRadius: unit(6) },
});
