import type { TrackerParams } from 'app/navigation/tracker-params/DefaultKeysToTracker';
import type { LibraryContent } from 'app/services/content/LibraryContent';
import type { Identifier } from 'app/services/Identifier';

export const ROOT_CONTENT_SWITCH = 'ROOT_CONTENT_SWITCH';
export const ROOT_MEDIA_SWITCH = 'ROOT_MEDIA_SWITCH';
export const ROOT_EXERCISE_SWITCH = 'ROOT_EXERCISE_SWITCH';
export const CONTENT_LANDING = 'content-landing';
export const CONTENT_LANDING_NO_TRANSITION = 'content-landing-no-transition';
export const WEBVIEW_ROOT = 'WEBVIEW_ROOT';
export const EXERCISE_ROOT = 'EXERCISE_ROOT';
export const EXERCISE_RESULT = 'EXERCISE_RESULT';

export interface LandingParams extends TrackerParams {
  /** A text when it comes from a link. */
  contentId: Identifier;
  /** The part of a journey to bring into view. */
  subContentId?: Identifier;
}

interface SwitchParams extends Partial<LandingParams> {
  contentSlug?: string;
  exerciseId?: Identifier;
  mediaId?: Identifier;
  modelName?: string;
}

declare module 'app/navigation/RouteParams' {
  interface RouteParams {
    [ROOT_CONTENT_SWITCH]: SwitchParams;
    [ROOT_MEDIA_SWITCH]: SwitchParams;
    [ROOT_EXERCISE_SWITCH]: SwitchParams;
    [CONTENT_LANDING]: LandingParams;
    [CONTENT_LANDING_NO_TRANSITION]: LandingParams;
    [WEBVIEW_ROOT]: { content: LibraryContent } & TrackerParams;
    [EXERCISE_ROOT]: { content: LibraryContent } & TrackerParams;
    [EXERCISE_RESULT]: { content?: LibraryContent; interactionId: string };
  }
}
