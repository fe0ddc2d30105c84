import { isRecord } from 'app/utils/isRecord';
import { http } from './http';
import { serviceAddress } from './serviceAddress';
import { toConfigTexts } from './toConfigTexts';

export interface RemoteConfigEntry {
  source: 'default' | 'remote' | 'static';
  asText(): string;
  raw: unknown;
}

export interface RemoteConfigClient {
  setDefaults(defaults: object): Promise<void>;
  /** Fails when the values cannot be had within the client's own time limit; the earlier ones then stay. */
  fetchAndActivate(): Promise<void>;
  getAll(): Record<string, RemoteConfigEntry>;
}

// The first screen waits for this request.
const TIME_LIMIT_MS = 3000;

let defaults: object = {};
let fetched: object = {};

function toEntries(values: object, source: RemoteConfigEntry['source']): Record<string, RemoteConfigEntry> {
  return Object.fromEntries(
    Object.entries(toConfigTexts(values)).map(([key, text]) => [key, { source, raw: text, asText: () => text }]),
  );
}

/** The local version reads the values from the local service. */
export const remoteConfigClient: RemoteConfigClient = {
  async setDefaults(values) {
    defaults = values;
  },

  async fetchAndActivate() {
    const url = `${serviceAddress}/remote-config`;
    const { status, text } = await http.send({ method: 'GET', url, headers: {}, timeoutMs: TIME_LIMIT_MS });
    const values: unknown = status === 200 ? JSON.parse(text) : undefined;
    if (!isRecord(values)) throw new Error(`The remote configuration could not be fetched (status ${status})`);
    fetched = values;
  },

  getAll: () => ({ ...toEntries(defaults, 'default'), ...toEntries(fetched, 'remote') }),
};
