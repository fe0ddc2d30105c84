export const RADIAL_CODE_OPTIONS = {
  Yes: 'yes',
  No: 'no',
  NotKnow: 'not-know',
} as const;

export type CodeAnswer = (typeof RADIAL_CODE_OPTIONS)[keyof typeof RADIAL_CODE_OPTIONS];
