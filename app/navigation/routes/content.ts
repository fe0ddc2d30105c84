export const ROOT_CONTENT_SWITCH = 'ROOT_CONTENT_SWITCH';
export const ROOT_MEDIA_SWITCH = 'ROOT_MEDIA_SWITCH';
export const ROOT_EXERCISE_SWITCH = 'ROOT_EXERCISE_SWITCH';
export const CONTENT_LANDING = 'content-landing';
export const CONTENT_LANDING_NO_TRANSITION = 'content-landing-no-transition';
export const WEBVIEW_ROOT = 'WEBVIEW_ROOT';
export const EXERCISE_ROOT = 'EXERCISE_ROOT';
export const EXERCISE_RESULT = 'EXERCISE_RESULT';
