export const DEEPLINK_PROTOCOL = 'velmori://';
/** Still accepted from outside, never written. */
export const OLD_DEEPLINK_PROTOCOL = 'velmori://velmori/';
