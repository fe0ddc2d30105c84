import { ContentTypes } from 'app/services/content/ContentTypes';
import type { RootState } from 'app/store/RootState';

export const playerSelector = (state: RootState) => state.player.player;

export const playerVisibilitySelector = (state: RootState) => state.player.playerState.miniplayerVisible;

export const playerContentInProgressSelector = (state: RootState) => state.player.player?.content;

export const playerIsVisibilitySelector = (state: RootState) =>
  playerSelector(state) !== null && playerVisibilitySelector(state);

export function playerVideoIsVisibilitySelector(state: RootState): boolean {
  const player = playerSelector(state);
  return playerVisibilitySelector(state) && player?.content.type === ContentTypes.VIDEO && player.showFullPlayer;
}
