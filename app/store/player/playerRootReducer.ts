import type { ActionOf } from 'app/store/ActionOf';
import { createReducer } from 'app/store/createReducer';
import { SESSION_USER_CHANGED, type SessionUserChanged } from 'app/store/sessionUserChanged';
import type { PlayerActionCreators } from './PlayerActionCreators';
import { PlayerActions } from './PlayerActions';
import type { PlayerState, PlayRequest } from './PlayerState';

type Handled = ActionOf<typeof PlayerActionCreators> | SessionUserChanged;

const NORMAL_SPEED = 1;

const initialState: PlayerState = { player: null, playerState: { speedRate: NORMAL_SPEED, miniplayerVisible: false } };

export const playerRootReducer = createReducer<PlayerState, Handled>(initialState, {
  [PlayerActions.PLAY_CONTENT]: (state, { payload }) => play(state, payload),
  [PlayerActions.CONTENT_END]: playNext,
  [PlayerActions.STOP_CONTENT]: (state) => ({ ...state, player: null }),
  [PlayerActions.TOGGLE_FULLPLAYER]: (state, { payload }) =>
    state.player ? { ...state, player: { ...state.player, ...payload } } : state,
  [PlayerActions.SET_SPEED_RATE]: (state, { payload }) => changeSettings(state, payload),
  [PlayerActions.TOGGLE_MINIPLAYER_VISIBILITY]: (state, { payload }) => changeSettings(state, payload),
  [SESSION_USER_CHANGED]: () => initialState,
});

function changeSettings(state: PlayerState, change: Partial<PlayerState['playerState']>): PlayerState {
  return { ...state, playerState: { ...state.playerState, ...change } };
}

function play(state: PlayerState, request: PlayRequest): PlayerState {
  const isSameContainer = Boolean(request.parentId) && request.parentId === state.player?.parentId;
  const speedRate = (isSameContainer && state.playerState.speedRate) || NORMAL_SPEED;
  return {
    ...changeSettings(state, { speedRate }),
    player: {
      ...request,
      queue: request.queue ?? [],
      percentageToStartFrom: request.content.completion?.currentPercentage || request.percentageToStartFrom || 0,
      showFullPlayer: request.showFullPlayer ?? true,
    },
    isFinished: false,
  };
}

function playNext(state: PlayerState): PlayerState {
  const { player } = state;
  const position = player?.queue.findIndex(({ id }) => String(id) === String(player.content.id)) ?? -1;
  const next = position < 0 ? undefined : player?.queue[position + 1];
  if (!player || !next) return { ...state, isFinished: true };
  return {
    ...state,
    player: { ...player, content: next, percentageToStartFrom: next.completion?.currentPercentage ?? 0 },
    isFinished: typeof next.id !== 'number',
  };
}
