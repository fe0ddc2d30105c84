import type { LibraryContent } from 'app/services/content/LibraryContent';
import type { Identifier } from 'app/services/Identifier';

/** A library content, or something else that can be played, whose id then is a text. */
export type PlayerItem = Omit<LibraryContent, 'id'> & { id: Identifier };

export interface LoadedPlayer {
  content: PlayerItem;
  queue: PlayerItem[];
  /** The journey or section that the queue was built from. */
  parentId?: Identifier;
  percentageToStartFrom: number;
  /** False shows the mini player. */
  showFullPlayer: boolean;
  /** New with each request to play, so that a paused content starts again. */
  requestId?: number;
  trackerParams?: Record<string, unknown>;
}

export interface PlayerState {
  player: LoadedPlayer | null;
  playerState: { speedRate: number; miniplayerVisible: boolean };
  /** The queue has come to its end. */
  isFinished?: boolean;
}

export type PlayRequest = Pick<LoadedPlayer, 'content'> & Partial<LoadedPlayer>;
