import { isRecord } from 'app/utils/isRecord';
import { parseJson } from 'app/utils/parseJson';

export const BAD_REQUEST = 'BadRequest';
export const UNAUTHORIZED = 'Unauthorized';
export const INVALID_REFRESH_TOKEN = 'InvalidRefreshToken';
export const NOT_FOUND = 'NotFound';
export const UNKNOWN_SERVER_ERROR = 'UnknownServerError';
export const INCOMPLETE_REQUEST = 'IncompleteRequest';

/** Either one, as `json.message` of a refused sign-up, means that the e-mail address is taken. */
export const EMAIL_ALREADY_EXISTS = 'auth/email-already-exists';
export const EMAIL_ALREADY_EXISTS_CUSTOM = 'EmailAlreadyExists';

export type HttpErrorType =
  | typeof BAD_REQUEST
  | typeof UNAUTHORIZED
  | typeof INVALID_REFRESH_TOKEN
  | typeof NOT_FOUND
  | typeof UNKNOWN_SERVER_ERROR
  | typeof INCOMPLETE_REQUEST;

export interface HttpErrorBody {
  statusCode: number;
  error: string;
  /** A code for the app, such as "InvalidVoucher". */
  message?: string;
  /** A text for the user, ready to show. */
  messageI18n?: string;
  /** A finer code than `message`, such as the rule that a password breaks. */
  type?: string;
  data?: Record<string, unknown>;
}

/** A failed request of the legacy client. The service SDK has another class of the same name. */
export class HttpRequestError extends Error {
  readonly type: HttpErrorType;
  readonly path: string;
  readonly method: string;
  /** 0 when no response came. */
  readonly statusCode: number;
  readonly rawData: string | undefined;
  readonly json: HttpErrorBody;
  /** When the request left, in milliseconds. */
  sentAt = Date.now();

  constructor(type: HttpErrorType, path: string, method: string, statusCode: number, rawData?: string) {
    super(`HttpRequestError:${type}. Path: ${path}. Method: ${method}. Status code: ${statusCode}.`);
    this.type = type;
    this.path = path;
    this.method = method;
    this.statusCode = statusCode;
    this.rawData = rawData;
    const body = parseBody(rawData);
    this.json = body
      ? { ...body, statusCode: body.statusCode || statusCode, error: body.error || type }
      : HttpRequestError.defaultData(statusCode, type);
  }

  static defaultData(statusCode: number, error: string): HttpErrorBody {
    return { statusCode, error, message: '', messageI18n: '' };
  }
}

function parseBody(rawData?: string): Partial<HttpErrorBody> | undefined {
  const body = parseJson(rawData);
  return isRecord(body) ? body : undefined;
}
