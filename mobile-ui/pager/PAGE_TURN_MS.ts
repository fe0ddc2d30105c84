/** How long a page slides. Progress bars and colours that go with it take the same time. */
export const PAGE_TURN_MS = 200;
