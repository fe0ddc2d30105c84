import { createLogger } from './createLogger';

/** The app's one logger. Give it ids and counts, never what a person wrote, nor names, e-mails or tokens. */
export const LoggerService = createLogger();
