/** The emulator closes idle connections, sometimes just as a request uses one. So each request opens its own. */
export const EMULATOR_HEADERS = { 'content-type': 'application/json', connection: 'close' };
