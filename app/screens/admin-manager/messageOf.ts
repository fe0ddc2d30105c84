import { isRecord } from 'app/utils/isRecord';

/** Staff use this tool, and are told a failure in its own words. */
export const messageOf = (error: unknown) =>
  isRecord(error) && typeof error.message === 'string' && error.message ? error.message : undefined;
