import { PageSpinner } from 'app/components/web-page/PageSpinner';
import { WebPageView } from 'app/components/web-page/WebPageView';
import { Color } from 'mobile-ui/colors/Color';
import { LoadingOverlay } from 'mobile-ui/loading/LoadingOverlay';
import { NavBar } from 'mobile-ui/nav-bar/NavBar';
import { StyleSheet, View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { useSupportPage } from './useSupportPage';

/** The hosted chat with the support team. */
export function SupportPage() {
  const { title, themeColor, address, isSettling, page } = useSupportPage();

  return (
    <SafeAreaView edges={['bottom']} style={styles.screen} testID="SupportPage">
      <NavBar showShadow title={title} themeColor={themeColor} />
      <View style={styles.body}>
        {address ? (
          <WebPageView
            {...page}
            source={{ uri: address }}
            accessibilityLabel={title}
            isPrivate
            loadingView={<Loading />}
            testID="SupportPage-webview"
          />
        ) : (
          <Loading />
        )}
        <LoadingOverlay hidden={!isSettling} />
      </View>
    </SafeAreaView>
  );
}

function Loading() {
  return <PageSpinner style={styles.veil} />;
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: Color.White },
  body: { flex: 1 },
  veil: { backgroundColor: Color.withOpacity(0.5, 'White') },
});
