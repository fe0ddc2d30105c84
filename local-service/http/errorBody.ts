import { STATUS_CODES } from 'node:http';

export function errorBody(statusCode: number, message: string, messageI18n = 'Algo deu errado. Tente de novo.') {
  return { statusCode, error: STATUS_CODES[statusCode], message, messageI18n };
}
