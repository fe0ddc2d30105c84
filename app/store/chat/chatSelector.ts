import type { RootState } from 'app/store/RootState';

export const chatSelector = (state: RootState) => state.chat;
