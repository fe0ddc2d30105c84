/** The catalogue inside the profile stack. */
export const ROUTE_STORYBOOK_ROUTER = 'storyBookUI-router';
/** The one screen of the catalogue's stack. */
export const ROUTE_STORYBOOK_UI = 'storyBookUI';
/** The catalogue on the root stack, where a link reaches it without anybody signed in. */
export const STORYBOOK_SCREEN = 'storybook';
