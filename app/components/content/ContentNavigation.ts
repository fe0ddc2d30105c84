import { NavigationService } from 'app/navigation/NavigationService';
import { CONTENT_LANDING, CONTENT_LANDING_NO_TRANSITION, ROOT_CONTENT_SWITCH } from 'app/navigation/routes/content';
import { JOURNEY, JOURNEY_NO_TRANSITION, LibraryRoutes } from 'app/navigation/routes/library';
import { contentApi } from 'app/services/content/contentApi';
import type { LibraryContent } from 'app/services/content/LibraryContent';
import type { Identifier } from 'app/services/Identifier';
import { PlayerController } from './PlayerController';

/** The ways to the landing screen of a content. */
export const ContentNavigation = {
  /** Loads a content by the first of these that is given: exercise id, media id, slug, content id. */
  load(
    contentId?: Identifier,
    contentSlug?: string,
    exerciseId?: Identifier,
    mediaId?: Identifier,
  ): Promise<LibraryContent> {
    if (exerciseId) return contentApi.getContentByModel(exerciseId, 'exercise');
    if (mediaId) return contentApi.getContentByModel(mediaId, 'media');
    if (contentSlug) return contentApi.getContentBySlug(contentSlug);
    if (contentId === undefined) return Promise.reject(new Error('Nothing names the content to load.'));
    return contentApi.getContentById(contentId);
  },

  /** For a content of which only the id is known: a screen loads it first. */
  rootDirectRedirect(contentId: Identifier, modelName?: string): void {
    NavigationService.navigate(ROOT_CONTENT_SWITCH, { modelName, contentId });
  },

  /** For a content that the library's store holds. `extraParams` mostly say where the user came from. */
  directRedirect(content: Pick<LibraryContent, 'id' | 'modelName'>, replace = false, extraParams: object = {}): void {
    const params = { contentId: content.id, ...extraParams };
    switch (content.modelName) {
      case 'journey':
        PlayerController.hide();
        NavigationService.navigate(replace ? JOURNEY_NO_TRANSITION : JOURNEY, params, replace);
        break;
      case 'exercise':
      case 'media':
      case 'webview':
        NavigationService.navigate(replace ? CONTENT_LANDING_NO_TRANSITION : CONTENT_LANDING, params, replace);
        break;
      default:
        NavigationService.navigate(LibraryRoutes.Home, undefined, replace);
    }
  },
};
