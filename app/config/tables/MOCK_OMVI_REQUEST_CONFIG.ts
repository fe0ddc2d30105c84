/** How often a questionnaire's result is asked for, and the milliseconds before each request. */
export const MOCK_OMVI_REQUEST_CONFIG = { maximumRequestAttempts: 4, timeoutToNextRequest: 2000 };
