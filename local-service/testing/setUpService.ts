import type { FastifyInstance, InjectOptions } from 'fastify';
import { buildServer } from 'local-service/buildServer';
import type { ControlCommand } from 'local-service/control/ControlCommand';
import { DEMO_PASSWORD } from 'local-service/data/DEMO_PASSWORD';
import { IdentityAdmin } from 'local-service/identity/IdentityAdmin';
import { type IEmulator, startEmulator } from 'local-service/identity/startEmulator';
import { onFreePorts } from 'local-service/ports/onFreePorts';
import { Service } from 'local-service/Service';

// Fastify's `inject` needs a package that is an ES module, which Node can require and Jest cannot.
jest.mock('light-my-request', () => process.getBuiltinModule('module').createRequire(__filename)('light-my-request'));

/** Gives a test file the service over a real emulator, in its seeded state before each test. */
export function setUpService() {
  let emulator: IEmulator;
  let service: Service;
  let server: FastifyInstance;

  jest.setTimeout(120_000);
  beforeAll(async () => {
    emulator = await onFreePorts(startEmulator);
    service = new Service(new IdentityAdmin(emulator.url));
    server = buildServer(service);
  });
  beforeEach(() => service.reset());
  afterAll(() => emulator.stop());

  function caller(token?: string, options: InjectOptions = {}) {
    const headers = token ? { authorization: `Bearer ${token}` } : {};
    const send = (method: InjectOptions['method']) => async (url: string, payload?: object) => {
      const reply = await server.inject({ method, url, payload, headers, ...options });
      const isJson = String(reply.headers['content-type']).includes('json');
      return { status: reply.statusCode, body: isJson ? JSON.parse(reply.body) : reply.body };
    };
    return {
      token,
      get: send('GET'),
      post: send('POST'),
      put: send('PUT'),
      patch: send('PATCH'),
      delete: send('DELETE'),
    };
  }

  return {
    caller,
    control: (command: ControlCommand) => caller().post('/_control', command),
    identity: (operation: string, body: object) =>
      caller().post(`/identitytoolkit.googleapis.com/v1/accounts:${operation}?key=local`, body),
    /** Calls with an ID token. */
    signIn: async (user: string, password = DEMO_PASSWORD) =>
      caller((await service.identity.signIn(`${user}@exemplo.com.br`, password)).idToken),
    /** Calls with a new profile token. */
    visit: async () => caller((await caller().post('/main/profile/profile')).body.token),
  };
}
