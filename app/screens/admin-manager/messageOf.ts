import { isRecord } from 'app/utils/isRecord';

/** The error's own message, which only staff see. */
export const messageOf = (error: unknown) =>
  isRecord(error) && typeof error.message === 'string' && error.message ? error.message : undefined;
