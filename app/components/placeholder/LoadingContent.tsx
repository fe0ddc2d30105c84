import { Space } from 'mobile-ui/grid/Space';
import { unit } from 'mobile-ui/grid/unit';
import { useScreenDimensions } from 'mobile-ui/responsive/useScreenDimensions';
import { StyleSheet, View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { BulletRows } from './BulletRows';
import { Placeholder } from './Placeholder';
import { useContentWidth } from './useContentWidth';

interface ILoadingContentProps {
  fullWidth?: boolean;
  /** Keeps the page's room, but draws no shapes. */
  hideLoading?: boolean;
  withBullets?: boolean;
  testID?: string;
}

/** The skeleton of a flow's step: a title, a subtitle, bullets if wanted, and a button at the bottom. */
export function LoadingContent({ fullWidth, hideLoading, withBullets, testID }: ILoadingContentProps) {
  const width = useContentWidth(fullWidth);
  const { height } = useScreenDimensions();

  return (
    <>
      <View style={[styles.page, { width, height }]} testID={testID}>
        {!hideLoading && (
          <Placeholder.Container style={styles.shapes}>
            <Placeholder.Line height={unit(5)} style={styles.title} />
            <Placeholder.Line width="60%" height={unit(2.5)} style={styles.subtitle} />
            {withBullets && <Space size={unit(6)} />}
            {withBullets && <BulletRows />}
            <View style={styles.buttonBox}>
              <Placeholder.Line width="90%" height={unit(7)} style={styles.button} />
            </View>
          </Placeholder.Container>
        )}
      </View>
      <SafeAreaView edges={['bottom']} />
    </>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, alignSelf: 'center' },
  shapes: { height: '100%' },
  title: { marginTop: unit(1), borderRadius: 0 },
  subtitle: { marginTop: unit(3), borderRadius: 0 },
  buttonBox: { width: 190, height: unit(8), alignSelf: 'center', marginTop: 'auto', marginBottom: unit(6) },
  button: { alignSelf: 'center', borderRadius: unit(1) },
});
