import { PlayerActions } from './PlayerActions';
import type { PlayRequest } from './PlayerState';

export const PlayerActionCreators = {
  play: (payload: PlayRequest) => ({ type: PlayerActions.PLAY_CONTENT, payload }),
  complete: () => ({ type: PlayerActions.CONTENT_END }),
  stop: () => ({ type: PlayerActions.STOP_CONTENT }),
  toggleFull: (showFullPlayer: boolean) => ({ type: PlayerActions.TOGGLE_FULLPLAYER, payload: { showFullPlayer } }),
  setSpeedRate: (speedRate: number) => ({ type: PlayerActions.SET_SPEED_RATE, payload: { speedRate } }),
  toggleVisibility: (miniplayerVisible: boolean) => ({
    type: PlayerActions.TOGGLE_MINIPLAYER_VISIBILITY,
    payload: { miniplayerVisible },
  }),
};
