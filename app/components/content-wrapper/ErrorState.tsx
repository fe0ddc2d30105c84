import picture from 'app/assets/images/error.svg';
import { I18n } from 'app/config/translations/I18n';
import { type IStatePanelProps, StatePanel } from './StatePanel';

export function ErrorState({ title, message, retryLabel, ...props }: Partial<IStatePanelProps>) {
  return (
    <StatePanel
      {...props}
      picture={picture}
      title={title ?? I18n.t('ERROR_STATE.TITLE')}
      message={message ?? I18n.t('ERROR_STATE.MESSAGE')}
      retryLabel={retryLabel ?? I18n.t('ERROR_STATE.RETRY_LABEL')}
    />
  );
}
