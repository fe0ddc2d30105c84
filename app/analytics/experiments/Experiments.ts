export const Experiments = {
  WelcomeVsRegister: 'welcome_vs_register',
  DimensionsAudioVsVideo: 'stp_audio_vs_video',
  AudioVsVideoGreen: 'green_audio_vs_video',
  AudioVsVideoYellow: 'yellow_audio_vs_video',
  AudioVsVideoRed: 'red_audio_vs_video',
} as const;
