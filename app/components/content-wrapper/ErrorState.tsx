import picture from 'app/assets/images/error.svg';
import { I18n } from 'app/config/translations/I18n';
import { useAnnouncement } from 'app/hooks/useAnnouncement';
import { type IStatePanelProps, StatePanel } from './StatePanel';

export function ErrorState({ retryLabel, ...props }: Partial<IStatePanelProps>) {
  const title = props.title ?? I18n.t('ERROR_STATE.TITLE');
  const message = props.message ?? I18n.t('ERROR_STATE.MESSAGE');
  useAnnouncement(title, message);
  return (
    <StatePanel
      {...props}
      picture={picture}
      title={title}
      message={message}
      retryLabel={retryLabel ?? I18n.t('ERROR_STATE.RETRY_LABEL')}
    />
  );
}
