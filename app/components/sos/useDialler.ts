import { useActionAlert } from 'app/components/alerts/useActionAlert';
import { LoggerService } from 'app/config/logging/LoggerService';
import { I18n } from 'app/config/translations/I18n';
import { clipboard } from 'app/platform/clipboard';
import { urlOpener } from 'app/platform/urlOpener';
import { toasts } from 'mobile-ui/corvel/toast/toasts';
import { PhoneNumberHelper } from './PhoneNumberHelper';

/** Dials a number. Where that cannot be done, as on a tablet, it shows the number and offers to copy it. */
export function useDialler(): (phoneNumber: string) => Promise<void> {
  const alert = useActionAlert();

  return async (phoneNumber) => {
    if (await tryToDial(phoneNumber)) return;
    alert.show({
      mode: 'alert',
      belongsTo: 'person',
      title: I18n.t('SOS_V1.CALL_ERROR_ALERT.TITLE'),
      body: I18n.t('SOS_V1.CALL_ERROR_ALERT.BODY', { phoneNumber: PhoneNumberHelper.forDisplay(phoneNumber) }),
      primaryButtonText: I18n.t('UTILS.COPY'),
      secondaryButtonText: I18n.t('UTILS.CANCEL'),
      onPrimaryPress: () => void copy(phoneNumber),
    });
  };
}

async function tryToDial(phoneNumber: string): Promise<boolean> {
  const link = `tel:${phoneNumber}`;
  try {
    if (!(await urlOpener.canOpen(link))) return false;
    await urlOpener.open(link);
    return true;
  } catch (error) {
    LoggerService.warning(error, { scope: 'useDialler' });
    return false;
  }
}

async function copy(phoneNumber: string): Promise<void> {
  if (await clipboard.copy(phoneNumber))
    toasts.present({ status: 'success', title: I18n.t('UTILS.COPY_SUCCESS'), belongsTo: 'person' });
}
