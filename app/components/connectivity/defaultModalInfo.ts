import type { ActionAlertInfo } from 'app/components/alerts/ActionAlertInfo';
import { I18n } from 'app/config/translations/I18n';

export const defaultModalInfo: ActionAlertInfo = {
  title: I18n.t('ACTION_FEEDBACK.NO_INTERNET_CONNECTION.TITLE'),
  body: I18n.t('ACTION_FEEDBACK.NO_INTERNET_CONNECTION.BODY'),
  primaryButtonText: I18n.t('ACTION_FEEDBACK.NO_INTERNET_CONNECTION.BUTTON'),
};
