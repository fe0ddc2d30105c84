const { http } = jest.requireActual<typeof import('./http')>('./http.ts');

const request = { method: 'get', url: 'http://service.test/a', headers: {} };
const fetchSpy = jest.fn();
globalThis.fetch = fetchSpy;
jest.useFakeTimers();

test('a refusal is a reply like any other', async () => {
  const date = 'Tue, 12 Mar 2030 18:00:00 GMT';
  const response = { status: 404, statusText: 'Not Found', headers: new Headers({ date }), text: async () => 'gone' };
  fetchSpy.mockResolvedValue(response);
  expect(await http.send(request)).toEqual({ status: 404, statusText: 'Not Found', text: 'gone', date });
});

test.each([
  ['the time limit passes', () => jest.advanceTimersByTime(500)],
  ['the caller cancels', (caller: AbortController) => caller.abort()],
])('a silent server gives status 0 when %s', async (_case, end) => {
  fetchSpy.mockImplementation(
    (_url, { signal }) => new Promise((_resolve, reject) => signal.addEventListener('abort', reject)),
  );
  const caller = new AbortController();
  const reply = http.send({ ...request, signal: caller.signal, timeoutMs: 500 });
  end(caller);
  expect((await reply).status).toBe(0);
});
