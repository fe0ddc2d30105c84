import { useActionAlert } from 'app/components/alerts/useActionAlert';
import { CTAButton } from 'app/components/legacy/CTAButton';
import { useTranslation } from 'app/config/translations/useTranslation';
import { NavigationService } from 'app/navigation/NavigationService';
import type { Identifier } from 'app/services/Identifier';
import { firstWordOf } from 'app/utils/firstWordOf';
import { TextButton } from 'mobile-ui/buttons/TextButton';
import { unit } from 'mobile-ui/grid/unit';
import { Text } from 'mobile-ui/typography/Text';
import { StyleSheet, View } from 'react-native';
import { InitialReceptionAT } from './InitialReceptionAT';

const CONFIRMATION_MODAL_ID = '@reception/CONFIRMATION_MODAL';

interface Reception {
  params: { appointmentId?: Identifier; professionalName?: string };
  profileId?: Identifier;
}

/** Asks before the answers are thrown away. */
export function useConfirmationModal({ params: { appointmentId, professionalName = '' }, profileId }: Reception) {
  const { show, hide } = useActionAlert();

  function openModal() {
    let hasLeft = false;
    function leave() {
      if (hasLeft) return;
      hasLeft = true;
      InitialReceptionAT.dropOutFillingOutForm({ appointmentId, profileId });
      NavigationService.goBack();
      hide();
    }
    show({
      testID: CONFIRMATION_MODAL_ID,
      mode: 'bottom-sheet',
      middleComponent: <Confirmation professionalName={professionalName} onStay={hide} onLeave={leave} />,
      onDismiss: hide,
    });
  }

  return { openModal };
}

interface IConfirmationProps {
  professionalName: string;
  onStay: () => void;
  onLeave: () => void;
}

function Confirmation({ professionalName, onStay, onLeave }: IConfirmationProps) {
  const t = useTranslation('INITIAL_RECEPTION.MODAL');
  const firstName = firstWordOf(professionalName);
  return (
    <View style={styles.content} testID="ConfirmationModal">
      <Text.Subtitle2 role="heading" weight="700" align="center">
        {t('TITLE')}
      </Text.Subtitle2>
      <Text.Body2 height={20} align="center">
        {t('BODY', { professionalName: firstName || t('WITHOUT_NAME') })}
      </Text.Body2>
      <CTAButton text={t('STAY')} style={styles.stay} onPress={onStay} />
      <TextButton text={t('LEAVE')} textStyle={styles.leave} onPress={onLeave} />
    </View>
  );
}

const styles = StyleSheet.create({
  content: { alignItems: 'center', gap: unit(1) },
  stay: { width: '80%', maxWidth: 400, minHeight: unit(6) },
  leave: { textTransform: 'none' },
});
