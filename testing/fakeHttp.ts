import type { HttpExchange, HttpReply, HttpRequest } from 'app/platform/http';

export interface FakeAnswer {
  /** 200 unless given; 0 stands for no reply. */
  status?: number;
  statusText?: string;
  json?: unknown;
  text?: string;
  date?: string;
}

interface SentRequest extends HttpRequest {
  /** The body, if it is JSON. */
  json?: unknown;
}

type Answer = FakeAnswer | ((request: SentRequest) => FakeAnswer | Promise<FakeAnswer>);

interface Script {
  method: string;
  url: string | RegExp;
  answer: Answer;
}

const NO_REPLY: HttpReply = { status: 0, statusText: '', text: '' };

let standing: Script[] = [];
let once: Script[] = [];
let sent: SentRequest[] = [];

/** A text matches the end of the address, with or without its query. */
function matches({ method, url }: Omit<Script, 'answer'>, request: HttpRequest): boolean {
  if (method.toUpperCase() !== request.method.toUpperCase()) return false;
  if (url instanceof RegExp) return url.test(request.url);
  return request.url.endsWith(url) || request.url.replace(/\?.*/, '').endsWith(url);
}

function takeAnswer(request: HttpRequest): Answer | undefined {
  const first = once.find((script) => matches(script, request));
  once = once.filter((script) => script !== first);
  return (first ?? standing.findLast((script) => matches(script, request)))?.answer;
}

function readJson(body = ''): unknown {
  try {
    return JSON.parse(body);
  } catch {
    return undefined;
  }
}

async function reply(answer: Answer, request: SentRequest): Promise<HttpReply> {
  const given = typeof answer === 'function' ? await answer(request) : answer;
  const { status = 200, statusText = '', json, text, date } = given;
  return { status, statusText, text: text ?? JSON.stringify(json) ?? '', date };
}

const send: HttpExchange['send'] = async (given) => {
  const request = { ...given, json: readJson(given.body) };
  sent.push(request);
  const answer = takeAnswer(request);
  if (!answer || request.signal?.aborted) return NO_REPLY;
  const cancelled = new Promise<HttpReply>((resolve) =>
    request.signal?.addEventListener('abort', () => resolve(NO_REPLY)),
  );
  return Promise.race([reply(answer, request), cancelled]);
};

/** Stands behind the `http` door in every test. A request that nobody scripted gets no reply, as when offline. */
export const fakeHttp = {
  door: { send } satisfies HttpExchange,

  /** Answers all such requests from now on: `fakeHttp.on('GET', '/receipts', { json: [] })`. */
  on(method: string, url: string | RegExp, answer: Answer): void {
    standing.push({ method, url, answer });
  },

  /** Answers one request, ahead of the standing answers; several are used in their order. */
  once(method: string, url: string | RegExp, answer: Answer): void {
    once.push({ method, url, answer });
  },

  /** Keeps one request waiting until the returned function gives its answer. */
  hold(method: string, url: string | RegExp): (answer: FakeAnswer) => void {
    let release: (answer: FakeAnswer) => void;
    const held = new Promise<FakeAnswer>((resolve) => {
      release = resolve;
    });
    fakeHttp.once(method, url, () => held);
    return (answer) => release(answer);
  },

  /** What was sent, oldest first: everything, or what went to one address. */
  requests(method?: string, url: string | RegExp = ''): SentRequest[] {
    return sent.filter((request) => method === undefined || matches({ method, url }, request));
  },

  reset(): void {
    standing = [];
    once = [];
    sent = [];
  },
};
