import { createContext } from 'react';

/** True below the provider, which is what shows a call once it is started. */
export const VideoConferenceContext = createContext(false);
