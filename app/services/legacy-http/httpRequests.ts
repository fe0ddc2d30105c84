import { LoggerService } from 'app/config/logging/LoggerService';
import { type HttpMethod, type LegacyRequest, makeHttpRequest } from './makeHttpRequest';

export const httpGet = expectingJson('GET');
export const httpPost = expectingJson('POST');
export const httpPut = expectingJson('PUT');
export const httpPatch = expectingJson('PATCH');
export const httpDelete = expectingJson('DELETE');

export const httpPutWithNoResponseContent = expectingNothing('PUT');
export const httpPatchWithNoResponseContent = expectingNothing('PATCH');
export const httpDeleteWithNoResponseContent = expectingNothing('DELETE');

/** `Reply` is taken on trust. An empty body is logged and gives nothing. */
function expectingJson(method: HttpMethod) {
  return async <Reply = unknown>(request: LegacyRequest): Promise<Reply> => {
    const { text } = await makeHttpRequest({ ...request, method });
    if (text === '') logEmptyReply(request.path, method);
    return text === '' ? (undefined as Reply) : JSON.parse(text);
  };
}

function expectingNothing(method: HttpMethod) {
  return async (request: LegacyRequest): Promise<void> => {
    await makeHttpRequest({ ...request, method });
  };
}

function logEmptyReply(path: string, method: HttpMethod): void {
  const problem = 'Expected a JSON parsable string but instead it got an empty response content.';
  LoggerService.error(new Error(`${problem} Path: ${path}. Method: ${method}`));
}
