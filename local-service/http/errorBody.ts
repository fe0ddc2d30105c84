import { STATUS_CODES } from 'node:http';

/** Without `messageI18n`, the server has no text for the user, and the app says in its own words what failed. */
export function errorBody(statusCode: number, message: string, messageI18n?: string) {
  return { statusCode, error: STATUS_CODES[statusCode], message, messageI18n };
}
