/** What the browser may load before the first screen. The tests hold it, and the bench measures against it. */
export const START_SCRIPT_LIMIT_KB = 1450;
