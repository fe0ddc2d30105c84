/** The emulator ends idle connections, now and then just as a request sets out on one. So each takes a new one. */
export const EMULATOR_HEADERS = { 'content-type': 'application/json', connection: 'close' };
