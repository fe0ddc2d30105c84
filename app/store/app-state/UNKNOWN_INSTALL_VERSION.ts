export const UNKNOWN_INSTALL_VERSION = 'unknown';
