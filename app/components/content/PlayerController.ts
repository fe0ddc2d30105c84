import { getRemoteConfigValue } from 'app/config/remote-config/getRemoteConfigValue';
import { RemoteConfigKeys } from 'app/config/remote-config/RemoteConfigKeys';
import { ContentTypes } from 'app/services/content/ContentTypes';
import type { Identifier } from 'app/services/Identifier';
import { PlayerActionCreators } from 'app/store/player/PlayerActionCreators';
import type { PlayerItem } from 'app/store/player/PlayerState';
import { storeRef } from 'app/store/storeRef';

/** Commands for the app's one audio and video player, from anywhere. */
export const PlayerController = {
  /** The speed that the user has chosen is kept for the next request if that has the same `parentId`. */
  play(queue: PlayerItem[] | undefined, parentId?: Identifier, trackerParams: Record<string, unknown> = {}): void {
    const content = queue?.[0];
    if (!content) return;
    storeRef.dispatch(
      PlayerActionCreators.play({
        content,
        queue,
        percentageToStartFrom: content.completion?.currentPercentage ?? 0,
        showFullPlayer: content.type !== ContentTypes.AUDIO,
        requestId: Date.now(),
        parentId,
        trackerParams,
      }),
    );
  },

  stop: () => void storeRef.dispatch(PlayerActionCreators.stop()),

  /** A hidden player keeps playing. */
  hide: () => void storeRef.dispatch(PlayerActionCreators.toggleVisibility(false)),

  show: () => void storeRef.dispatch(PlayerActionCreators.toggleVisibility(true)),

  /** The first audio or video, and those after it that have not been played to their end yet. */
  async buildQueue<Item extends PlayerItem>(contents: Item[]): Promise<Item[]> {
    return contents.filter(isPlayable).filter(({ duration, completion }, index) => {
      return index === 0 || !duration || hasTimeLeft(duration, completion?.currentPercentage ?? 0);
    });
  },
};

/** Whether enough remains of a content to go on with it. With less, it counts as heard or seen. */
export function hasTimeLeft(duration: number, percentage: number): boolean {
  return duration - (duration * percentage) / 100 > getRemoteConfigValue(RemoteConfigKeys.ContentCompletedOffsetInSec);
}

function isPlayable({ modelName, type }: PlayerItem): boolean {
  return modelName === 'media' && (type === ContentTypes.AUDIO || type === ContentTypes.VIDEO);
}
