export const ContentTypes = {
  EXERCISE: 'exercise',
  TEST: 'test',
  VIDEO: 'video',
  AUDIO: 'audio',
  WEBVIEW: 'webview',
  MEDIA: 'media',
  JOURNEY: 'journey',
} as const;

export type ContentType = (typeof ContentTypes)[keyof typeof ContentTypes];
