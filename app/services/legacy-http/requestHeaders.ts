import { getRemoteConfigValue } from 'app/config/remote-config/getRemoteConfigValue';
import { RemoteConfigKeys } from 'app/config/remote-config/RemoteConfigKeys';
import { appHeaders } from 'app/services/http/appHeaders';
import { NO_CREDENTIAL } from 'app/services/http/NO_CREDENTIAL';

/** Null leaves a header out, even one that is sent by default. */
export type RequestHeaders = Record<string, string | null | undefined>;

const globalHeaders: Record<string, string> = {};

export function setGlobalHeaders(headers: Record<string, string>): void;
export function setGlobalHeaders(name: string, value?: string): void;
export function setGlobalHeaders(headersOrName: Record<string, string> | string, value?: string): void {
  if (typeof headersOrName !== 'string') Object.assign(globalHeaders, headersOrName);
  else if (value) globalHeaders[headersOrName] = value;
}

/** Gives the request with the headers that really go out: the global ones, the app's, then the caller's. */
export function setHeaders<Request>(request: Request, callerHeaders: RequestHeaders = {}) {
  const { Accept, 'Content-Type': contentType, ...aboutTheApp } = appHeaders();
  const merged: RequestHeaders = { ...globalHeaders, ...aboutTheApp, ...callerHeaders };
  if (merged.Accept !== null) merged.Accept ||= Accept;
  if (merged['Content-Type'] !== null) merged['Content-Type'] ||= contentType;
  if (merged.Authorization === null) merged.Authorization = NO_CREDENTIAL;
  merged['X-Abtest-Id'] = getRemoteConfigValue(RemoteConfigKeys.ABTestId);

  const sent = Object.entries(merged).filter((header): header is [string, string] => typeof header[1] === 'string');
  return { ...request, headers: Object.fromEntries(sent) };
}
