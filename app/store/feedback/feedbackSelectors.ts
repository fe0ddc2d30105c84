import type { RootState } from 'app/store/RootState';

export const errorFeedbackSelector = (state: RootState) => state.appShell.errorFeedback;

export const successFeedbackSelector = (state: RootState) => state.appShell.successFeedback;
