import { ContentWrapper } from 'app/components/content-wrapper/ContentWrapper';
import { GenericInfoContainer } from 'app/components/generic-info/GenericInfoContainer';
import { PublicHelpLines } from 'app/components/sos/PublicHelpLines';
import { useTranslation } from 'app/config/translations/useTranslation';
import { SOSHeader } from 'app/screens/sos/components/SOSHeader';
import { SOSModalBar } from 'app/screens/sos/components/SOSModalBar';
import { useTransitionTo } from 'mobile-ui/animation/useTransitionTo';
import { Color } from 'mobile-ui/colors/Color';
import { unit } from 'mobile-ui/grid/unit';
import { Animated, Easing, ScrollView, StyleSheet, View } from 'react-native';
import { useSOSSupportScreen } from './useSOSSupportScreen';

const FADE_IN = { from: 0, duration: 500, easing: Easing.in(Easing.exp) };

export function SOSSupportScreen({ testID = 'SOSSupportScreen' }: { testID?: string }) {
  const t = useTranslation('SOS.SUPPORT');
  const { isLoading, handlePressWhatsAppButton } = useSOSSupportScreen();
  const opacity = useTransitionTo(1, FADE_IN);

  return (
    <View style={styles.screen}>
      <ContentWrapper
        renderTopComponent={<SOSModalBar title={t('NAV_TITLE')} />}
        isLoading={isLoading}
        backgroundColor={Color.Background.Mist}
        edges={['left', 'right']}
        statusBar={{ barStyle: 'light-content' }}
        testID={testID}
      >
        <ScrollView>
          <Animated.View style={[styles.content, { opacity }]}>
            <SOSHeader variation="support" testID={testID} />
            <GenericInfoContainer
              feature={{
                items: [
                  { icon: 'messages', text: t('ITEMS.FIRST') },
                  { icon: 'question', text: t('ITEMS.SECOND') },
                ],
              }}
              button={{ label: t('BUTTON_LABEL'), onPress: handlePressWhatsAppButton }}
              testID={`${testID}-info`}
            />
          </Animated.View>
        </ScrollView>
      </ContentWrapper>
      <PublicHelpLines />
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1 },
  content: { paddingHorizontal: unit(3), paddingVertical: 60 },
});
