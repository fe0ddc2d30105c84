import done from 'app/assets/images/party-popper.svg';
import { useTranslation } from 'app/config/translations/useTranslation';
import { useSingleFlight } from 'app/hooks/useSingleFlight';
import { Image } from 'app/platform/Image';
import { WidgetColors } from 'mobile-ui/colors/WidgetColors';
import { Button } from 'mobile-ui/corvel/Button';
import { unit } from 'mobile-ui/grid/unit';
import { Pager } from 'mobile-ui/pager/Pager';
import { Text } from 'mobile-ui/typography/Text';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

interface IConfirmationModalProps {
  professionalName: string;
  /** Resolves to whether it has worked. */
  conclude: () => Promise<boolean>;
  onClose: () => void;
  testID: string;
}

/** Asks whether an activity is done, and praises the person once the server has saved that. */
export function ConfirmationModal({ professionalName, conclude, onClose, testID }: IConfirmationModalProps) {
  const t = useTranslation('ACTION_PLANS.ACTIVITIES.CONCLUDE');
  const [status, setStatus] = useState<'asking' | 'sending' | 'done'>('asking');
  const isSending = status === 'sending';

  const confirm = useSingleFlight(async () => {
    setStatus('sending');
    setStatus((await conclude()) ? 'done' : 'asking');
  });

  const confirmation = (
    <View style={styles.page} testID={`${testID}-confirmation`}>
      <Text.Headline3 role="heading" weight="600">
        {t('CONFIRMATION.TITLE')}
      </Text.Headline3>
      <Text.Body1 color={WidgetColors.Subtitle} style={styles.body}>
        {t(professionalName ? 'CONFIRMATION.BODY' : 'CONFIRMATION.BODY_WITHOUT_NAME', { professionalName })}
      </Text.Body1>
      <Button
        size="lg"
        text={t('CONFIRMATION.CONFIRM_BTN')}
        isLoading={isSending}
        disabled={status !== 'asking'}
        onPress={confirm}
        testID={`${testID}-confirmation-conclude-btn`}
      />
      <Button
        size="lg"
        variant="ghost"
        text={t('CONFIRMATION.CANCEL_BTN')}
        disabled={isSending}
        onPress={onClose}
        testID={`${testID}-confirmation-cancel-btn`}
      />
    </View>
  );

  const success = (
    <View style={styles.page} testID={`${testID}-success`}>
      <Text.Headline3 role="heading" weight="600" align="center">
        {t('SUCCESS.MESSAGE')}
      </Text.Headline3>
      <Image source={done} resizeMode="contain" style={styles.illustration} />
      <Button
        size="lg"
        variant="ghost"
        text={t('SUCCESS.CLOSE_BTN')}
        onPress={onClose}
        testID={`${testID}-success-back-btn`}
      />
    </View>
  );

  const pages = [
    { key: 'confirmation', content: confirmation },
    { key: 'success', content: success },
  ];
  return <Pager fitsPage index={status === 'done' ? 1 : 0} pages={pages} testID={testID} />;
}

const styles = StyleSheet.create({
  page: { gap: unit(1) },
  body: { marginBottom: unit(2) },
  illustration: { alignSelf: 'center', width: 130, height: 199 },
});
