import { actionTypes } from 'app/store/actionTypes';

export const PlayerActions = actionTypes([
  'PLAY_CONTENT',
  'CONTENT_END',
  'STOP_CONTENT',
  'TOGGLE_FULLPLAYER',
  'SET_SPEED_RATE',
  'TOGGLE_MINIPLAYER_VISIBILITY',
]);
