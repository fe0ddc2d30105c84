import { PlayerController } from 'app/components/content/PlayerController';
import { NavigationService } from 'app/navigation/NavigationService';
import type { TrackerParams } from 'app/navigation/tracker-params/DefaultKeysToTracker';
import { JourneyAT } from 'app/screens/content/contentTrackers';
import { screenOfContent } from 'app/screens/content/landing/startContent';
import type { LibraryContent } from 'app/services/content/LibraryContent';
import { oneContentSelector } from 'app/store/library/librarySelectors';
import { storeRef } from 'app/store/storeRef';

/** Opens a part of a journey. An audio or a video plays, and then the parts after it. Others leave the player on. */
export function openPart(journeyId: number, part: LibraryContent, trackerParams: TrackerParams): void {
  JourneyAT.navigateToContent({ contentId: journeyId, childId: part.id, childType: part.type, ...trackerParams });

  const screen = screenOfContent(part);
  if (screen) {
    NavigationService.navigate(screen, { content: part, ...trackerParams });
  } else if (part.modelName === 'media') {
    const parts = oneContentSelector(storeRef.getState(), journeyId)?.contents ?? [];
    const following = parts.slice(parts.findIndex(({ id }) => id === part.id) + 1);
    void PlayerController.buildQueue([part, ...following]).then((queue) =>
      PlayerController.play(queue, journeyId, trackerParams),
    );
  }
}
