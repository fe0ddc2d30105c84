import { useVideoConference } from 'app/components/video-conference/useVideoConference';
import { LoggerService } from 'app/config/logging/LoggerService';
import { useTranslation } from 'app/config/translations/useTranslation';
import { useIsScreenInFront } from 'app/hooks/useIsScreenInFront';
import type { Identifier } from 'app/services/Identifier';
import { Color } from 'mobile-ui/colors/Color';
import { unit } from 'mobile-ui/grid/unit';
import { Link } from 'mobile-ui/link/Link';
import { Text } from 'mobile-ui/typography/Text';
import { useEffect, useEffectEvent, useState } from 'react';
import { ActivityIndicator, StyleSheet, View } from 'react-native';

const MAX_REDIRECT_TIMEOUT = 5000;

/** Opens the call of a session that starts at once: by itself a single time, and never for somebody who has left. */
export function RedirectVideoConferenceCard({ appointmentId }: { appointmentId: Identifier }) {
  const t = useTranslation('CHECKOUT.SUCCESS.REDIRECT_VC_CTA');
  const videoConference = useVideoConference();
  const [hasStarted, setHasStarted] = useState(false);
  const isWaiting = useIsScreenInFront() && !hasStarted;

  function start() {
    setHasStarted(true);
    // The call's provider tells the user of a failure.
    videoConference.startCall(appointmentId).catch((error) => LoggerService.debug(error));
  }

  const startByItself = useEffectEvent(start);
  useEffect(() => {
    if (!isWaiting) return;
    const timer = setTimeout(() => startByItself(), MAX_REDIRECT_TIMEOUT);
    return () => clearTimeout(timer);
  }, [isWaiting]);

  return (
    <View style={styles.card} testID="RedirectVideoConferenceCard">
      {!hasStarted && <ActivityIndicator size="large" color={Color.Primary} />}
      <Text.Body2 height={20} align="center">
        {t('TITLE')}{' '}
        <Link underline accessibilityLabel={t('ACCESSIBILITY_LABEL')} onPress={start}>
          {t('LINK')}
        </Link>{' '}
        {t('SUFFIX_TITLE')}
      </Text.Body2>
    </View>
  );
}

const styles = StyleSheet.create({
  card: { gap: unit(2), padding: unit(2.8), borderRadius: unit(1), backgroundColor: Color.White },
});
