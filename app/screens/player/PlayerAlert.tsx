import { ActionAlert } from 'app/components/alerts/ActionAlert';
import { I18n } from 'app/config/translations/I18n';
import { CALL, useInFront } from 'app/navigation/inFront';
import type { Playback } from './playback/Playback';
import { usePlaybackValue } from './playback/usePlaybackValue';

const SCOPES = { offline: 'ACTION_FEEDBACK.NO_INTERNET_CONNECTION', failed: 'CONTENT.PLAYER.FAILED' } as const;

/** Says why a content does not play, but not over a session that is being entered. */
export function PlayerAlert({ playback }: { playback: Playback }) {
  const alert = usePlaybackValue(playback, (state) => state.alert);
  const isCovered = useInFront() === CALL;
  if (!alert || isCovered) return null;
  return (
    <ActionAlert
      title={I18n.t(`${SCOPES[alert]}.TITLE`)}
      body={I18n.t(`${SCOPES[alert]}.BODY`)}
      primaryButtonText={I18n.t(`${SCOPES[alert]}.BUTTON`)}
      onPrimaryPress={playback.dismissAlert}
      onDismiss={playback.dismissAlert}
    />
  );
}
