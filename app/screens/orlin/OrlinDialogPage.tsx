import { useIsFocused } from '@react-navigation/native';
import { ErrorState } from 'app/components/content-wrapper/ErrorState';
import { WebPageView } from 'app/components/web-page/WebPageView';
import { useTranslation } from 'app/config/translations/useTranslation';
import { NavigationService } from 'app/navigation/NavigationService';
import { INVITE_STACK } from 'app/navigation/routes/auth';
import { useHelpInSight } from 'app/store/hooks/useHelpInSight';
import { Color } from 'mobile-ui/colors/Color';
import { StyleSheet, View } from 'react-native';
import { FadingPage } from './FadingPage';
import { OrlinHeader } from './OrlinHeader';
import { useOrlinDialog } from './useOrlinDialog';

/** The conversation with the assistant: a web application of the service, under a header of the app. */
export function OrlinDialogPage() {
  const t = useTranslation('ORLIN');
  useHelpInSight(useIsFocused());
  const { status, address, isLoading, page, retry, onClearOrlinConversation } = useOrlinDialog();

  return (
    <View style={styles.screen} testID="OrlinDialogPage">
      <OrlinHeader onClearChat={onClearOrlinConversation} />
      <FadingPage isLoading={isLoading} backgroundColor={Color.Background.Charcoal}>
        {address && (
          <WebPageView {...page} source={{ uri: address }} accessibilityLabel={t('CONVERSATION')} loadingView={null} />
        )}
        {status === 'failed' && (
          <ErrorState
            title={t('ERROR.TITLE')}
            message={t('ERROR.MESSAGE')}
            retry={retry}
            containerStyle={styles.panel}
          />
        )}
        {status === 'signed-out' && (
          <ErrorState
            title={t('SIGNED_OUT.TITLE')}
            message={t('SIGNED_OUT.MESSAGE')}
            retryLabel={t('SIGNED_OUT.ACTION')}
            retry={() => NavigationService.navigate(INVITE_STACK, { shouldGoBack: true })}
            containerStyle={styles.panel}
          />
        )}
      </FadingPage>
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: Color.Background.Charcoal },
  panel: { backgroundColor: Color.White },
});
