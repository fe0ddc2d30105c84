/** No mock, but the built-in default: how often a questionnaire's result is asked for, and the wait before, in ms. */
export const MOCK_OMVI_REQUEST_CONFIG = { maximumRequestAttempts: 4, timeoutToNextRequest: 2000 };
