import { forgetOthers } from 'app/components/web-page/forgetOthers';
import { PageSpinner } from 'app/components/web-page/PageSpinner';
import { useEmbedUrlWithToken } from 'app/components/web-page/useEmbedUrlWithToken';
import { WebPageView } from 'app/components/web-page/WebPageView';
import type { EMBEDDED_PAGE } from 'app/navigation/routes/embedded-page';
import { useRouteParams } from 'app/navigation/useRouteParams';
import { sessionSelectorUserId } from 'app/store/account/accountSelectors';
import { useAppSelector } from 'app/store/hooks/useAppSelector';
import { Color } from 'mobile-ui/colors/Color';
import { NavBar } from 'mobile-ui/nav-bar/NavBar';
import { StyleSheet, View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';

/** Any web page under the app's own bar. */
export function EmbeddedPage() {
  const { url, title, themeColor, withToken } = useRouteParams<typeof EMBEDDED_PAGE>();
  const page = useEmbedUrlWithToken(url, withToken);
  const userId = useAppSelector(sessionSelectorUserId);

  return (
    <SafeAreaView edges={['bottom']} style={styles.screen} testID="EmbeddedPage">
      <NavBar showShadow title={title} themeColor={themeColor} />
      <View style={styles.body}>
        {page.isTokenIsLoading ? (
          <PageSpinner />
        ) : (
          <WebPageView
            source={{ uri: page.url ?? '' }}
            firstScript={forgetOthers(userId)}
            accessibilityLabel={title}
            onError={page.onError}
            onShouldStartLoadWithRequest={page.onShouldStartLoadWithRequest}
            testID="EmbeddedPage-webview"
          />
        )}
      </View>
    </SafeAreaView>
  );
}

const styles = StyleSheet.create({ screen: { flex: 1, backgroundColor: Color.White }, body: { flex: 1 } });
