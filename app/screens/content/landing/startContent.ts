import { PlayerController } from 'app/components/content/PlayerController';
import { NavigationService } from 'app/navigation/NavigationService';
import { EXERCISE_ROOT, WEBVIEW_ROOT } from 'app/navigation/routes/content';
import { LibraryRoutes } from 'app/navigation/routes/library';
import type { TrackerParams } from 'app/navigation/tracker-params/DefaultKeysToTracker';
import { ContentTypes } from 'app/services/content/ContentTypes';
import type { LibraryContent } from 'app/services/content/LibraryContent';
import { oneContentSelector } from 'app/store/library/librarySelectors';
import { storeRef } from 'app/store/storeRef';

const VIDEO_START_MS = 50;

/** The screen on which a content is done or read. An audio or a video has none: it goes to the player. */
export function screenOfContent({ modelName, type }: LibraryContent) {
  if (modelName === 'exercise') return EXERCISE_ROOT;
  if (modelName === 'webview' || (modelName === 'media' && type === ContentTypes.WEBVIEW)) return WEBVIEW_ROOT;
  return undefined;
}

/** What the main button of a landing does. */
export function startContent(shown: LibraryContent, trackerParams: TrackerParams): void {
  // The page may have been drawn before the person's latest progress, which only the store's copy has.
  const content = oneContentSelector(storeRef.getState(), shown.id) ?? shown;
  const screen = screenOfContent(content);
  if (!screen && content.modelName !== 'media') {
    NavigationService.navigate(LibraryRoutes.Home);
    return;
  }

  PlayerController.stop();
  const play = () => PlayerController.play([content], undefined, trackerParams);
  if (screen) NavigationService.navigate(screen, { content, ...trackerParams });
  else if (content.type === ContentTypes.AUDIO) play();
  // Waits until the former player has gone, so that the video opens in full size at once.
  else setTimeout(play, VIDEO_START_MS);
}
