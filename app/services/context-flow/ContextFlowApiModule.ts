import { Environment } from 'app/config/environment/Environment';
import { attempt } from 'app/config/logging/attempt';
import { LoggerService } from 'app/config/logging/LoggerService';
import { storage } from 'app/platform/storage';
import { ApiService } from 'app/services/ApiService';
import { hasId } from 'app/services/hasId';
import type { Identifier } from 'app/services/Identifier';
import { AsyncStorageKeys } from 'app/services/session/AsyncStorageKeys';
import { VelmoriApiAdapter } from 'app/services/session/VelmoriApiAdapter';
import { watchSessionUser } from 'app/services/session/watchSessionUser';
import { isRecord } from 'app/utils/isRecord';
import { oneAtATime } from 'app/utils/oneAtATime';
import { parseJson } from 'app/utils/parseJson';
import {
  type ContextFlowMessage,
  type ContextFlowReply,
  type ContextVariables,
  textInputTypes,
} from './ContextFlowMessage';
import { normalizeMessages } from './normalizeMessages';
import { withDates } from './withDates';

export interface ContextFlowAnswer {
  messages: ContextFlowMessage[];
  variables?: ContextVariables;
}

interface ReplyBody {
  repliedNodeId: Identifier;
  variables: ContextVariables;
  userInput: ContextFlowReply;
}

const { MainMessageLog, MainSyncTimestamp } = AsyncStorageKeys;
const scope = 'ContextFlowApiModule';
/** Each change reads the stored log, adds to it and writes it back. */
const inTurn = oneAtATime();
const api = new ApiService(Environment.CONTEXT_FLOW_URL, 'main');

/** The conversation with the bot lives on the server. The phone keeps a copy, to show at once. */
export const ContextFlowApiModule = {
  async getLastSyncTime(): Promise<Date> {
    const stored = Date.parse((await storage.get(MainSyncTimestamp)) ?? '');
    return stored ? new Date(stored) : new Date(2000, 1, 1);
  },

  /** Never fails: a full storage must not end the talk with the bot. */
  lastSyncTime: (date: Date) => attempt(scope, () => storage.set(MainSyncTimestamp, date.toISOString())),

  /** Has the bot's screen fetch the log when it next comes to the front, however recent the last fetch is. */
  resetSyncTime: () => storage.remove(MainSyncTimestamp),

  /** Never fails: what cannot be read counts as an empty log. */
  async getCachedMessageLog(): Promise<ContextFlowMessage[]> {
    try {
      return await readLog();
    } catch (error) {
      LoggerService.error(error, { scope: 'ContextFlowApiModule.getCachedMessageLog' });
      return [];
    }
  },

  /** Never fails; answers whether the log was stored. */
  async cacheMessageLog(messages: ContextFlowMessage[]): Promise<boolean> {
    try {
      await storage.set(MainMessageLog, JSON.stringify(messages.map(withoutPassword)));
      return true;
    } catch (error) {
      LoggerService.error(error, { scope: 'ContextFlowApiModule.cacheMessageLog' });
      return false;
    }
  },

  addMessageLogToCache: (messages: ContextFlowMessage[]) => changeCache((stored) => [...messages, ...stored]),

  async fetchMessageLog(held: ContextFlowMessage[], { variables }: { variables: ContextVariables }, skip = 0) {
    const isSameUser = watchSessionUser();
    const answer = toAnswer(await VelmoriApiAdapter.post({ path: api.getPath(), data: { variables, skip } }));
    // What the person has answered during the request is stored by now, and newer than `held`.
    if (isSameUser()) await changeCache((stored) => [...stored, ...held, ...answer.messages]);
    return answer;
  },

  async replyToMessage(data: ReplyBody): Promise<ContextFlowAnswer> {
    return toAnswer(await VelmoriApiAdapter.post({ path: api.getPath(['reply']), data }));
  },

  clearMessageLog: () => inTurn(() => storage.remove(MainMessageLog)),
};

async function readLog(): Promise<ContextFlowMessage[]> {
  const text = await storage.get(MainMessageLog);
  const log = text ? parseJson(text) : [];
  if (!Array.isArray(log)) LoggerService.error(new Error('The stored message log is no list'), { scope });
  return Array.isArray(log) ? toMessages(log) : [];
}

/** Never fails. A log that cannot be read stays as it is; a damaged one is begun anew. */
function changeCache(merge: (stored: ContextFlowMessage[]) => ContextFlowMessage[]): Promise<boolean> {
  return inTurn(async () => {
    try {
      return await ContextFlowApiModule.cacheMessageLog(normalizeMessages(merge(await readLog())));
    } catch (error) {
      LoggerService.error(error, { scope });
      return false;
    }
  });
}

function toAnswer(reply: unknown): ContextFlowAnswer {
  const { messages, variables } = isRecord(reply) ? reply : ({} as Record<string, unknown>);
  return { messages: toMessages(messages), variables: isRecord(variables) ? variables : undefined };
}

function toMessages(list: unknown): ContextFlowMessage[] {
  if (!Array.isArray(list)) throw new Error('The message log is no list');
  return withDates((list as ContextFlowMessage[]).filter(hasId));
}

function withoutPassword(message: ContextFlowMessage): ContextFlowMessage {
  const { inputReceived } = message;
  if (inputReceived?.type !== textInputTypes.PASSWORD) return message;
  return { ...message, inputReceived: { ...inputReceived, text: '*'.repeat(String(inputReceived.text).length) } };
}
