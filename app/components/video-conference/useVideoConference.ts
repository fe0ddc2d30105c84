import { useContext } from 'react';
import { VideoConferenceContext } from './VideoConferenceContext';
import { VideoConferenceInterface } from './VideoConferenceInterface';

export function useVideoConference(): typeof VideoConferenceInterface {
  const hasProvider = useContext(VideoConferenceContext);
  if (!hasProvider) throw new Error('useVideoConference should be used only inside a VideoConferenceProvider');
  return VideoConferenceInterface;
}
