import { createContext } from 'react';

/** True below `VideoConferenceProvider`, without which nothing would show a call. */
export const VideoConferenceContext = createContext(false);
