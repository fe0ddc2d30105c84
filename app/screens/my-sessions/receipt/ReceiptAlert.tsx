import errorIcon from 'app/assets/images/error-icon.svg';
import successIcon from 'app/assets/images/success-icon.svg';
import { ActionAlert } from 'app/components/alerts/ActionAlert';
import { ChatNavigationFrom } from 'app/components/chat/ChatNavigationFrom';
import { useTranslation } from 'app/config/translations/useTranslation';
import { NavigationService } from 'app/navigation/NavigationService';
import { ChatRoutes } from 'app/navigation/routes/chat';
import { useWhenInFront } from 'app/navigation/whenInFront';
import type { Appointment } from 'app/services/appointments/Appointment';
import { unit } from 'mobile-ui/grid/unit';
import { useEffect, useEffectEvent, useState } from 'react';
import { StyleSheet } from 'react-native';
import type { ReceiptOutcome } from './useReceipt';

interface IReceiptAlertProps {
  outcome: ReceiptOutcome;
  onClose: () => void;
  onBackToForm: () => void;
}

const CHAT_DELAY_MS = 400;

export function ReceiptAlert({ outcome, onClose, onBackToForm }: IReceiptAlertProps) {
  const t = useTranslation('SESSION.RECEIPT');
  if (outcome.kind === 'InsufficientData')
    return (
      <MissingDataAlert appointment={outcome.appointment} missingFields={outcome.missingFields} onClose={onClose} />
    );

  const content =
    outcome.kind === 'RequestError'
      ? {
          imageUrl: errorIcon,
          title: t('REQUEST_ERROR_TITLE'),
          body: outcome.reason || t('REQUEST_ERROR_DESCRIPTION'),
        }
      : {
          imageUrl: successIcon,
          title: t('REQUEST_SUCCESS_TITLE'),
          body: t(`REQUEST_SUCCESS_DESCRIPTION.${outcome.receiptType === 'receipt' ? 'RECEIPT' : 'DECLARATION'}`),
        };

  function goBack() {
    onClose();
    if (outcome.kind === 'RequestError' && outcome.isFromForm) onBackToForm();
  }

  return (
    <ActionAlert
      {...content}
      imagePosition="top"
      imageResizeMode="contain"
      imageContainerStyle={styles.image}
      primaryButtonText={t('BACK_BUTTON')}
      onPrimaryPress={goBack}
      onDismiss={onClose}
    />
  );
}

/** Stays open behind the chat, so that the person can read again what is missing. */
function MissingDataAlert({
  appointment,
  missingFields,
  onClose,
}: {
  appointment: Appointment;
  missingFields: string;
  onClose: () => void;
}) {
  const t = useTranslation('SESSION.RECEIPT');
  const [isLeaving, setIsLeaving] = useState(false);
  const whenInFront = useWhenInFront();
  const { professionalId: id, professionalName = '', professional } = appointment;

  const openChat = useEffectEvent(() =>
    whenInFront(() => {
      setIsLeaving(false);
      NavigationService.navigate(ChatRoutes.ChatWithProfessional, {
        professional: { id, name: professional?.displayName ?? professionalName, photoUrl: professional?.imageUrl },
        from: ChatNavigationFrom.MySessionsReceipt,
      });
    }),
  );
  useEffect(() => {
    if (!isLeaving) return;
    const timer = setTimeout(openChat, CHAT_DELAY_MS);
    return () => clearTimeout(timer);
  }, [isLeaving]);

  return (
    <ActionAlert
      title={t('REQUEST_INFO_TITLE')}
      titleStyle={styles.title}
      body={t('REQUEST_INFO_DESCRIPTION', { displayName: professionalName, missingFields })}
      primaryButtonText={t('SEND_MESSAGE_BUTTON')}
      primaryButtonLoading={isLeaving}
      preventDismissOnButtonPress
      onPrimaryPress={() => setIsLeaving(true)}
      onDismiss={onClose}
    />
  );
}

const styles = StyleSheet.create({ image: { width: unit(10), height: unit(10) }, title: { fontSize: 19 } });
