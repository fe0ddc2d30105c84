import { LoggerService } from 'app/config/logging/LoggerService';
import type { BrokerSettings } from 'app/platform/broker';
import { loadLatePart } from 'app/platform/latePart';
import { StompServiceImpl } from './StompServiceImpl';

const mockClients: { settings: BrokerSettings; topics: Map<string, (body: string) => void> }[] = [];

jest.mock('app/platform/broker', () => ({
  createBrokerClient(settings: BrokerSettings) {
    const topics = new Map();
    mockClients.push({ settings, topics });
    return {
      activate: () => settings.onActivation('active'),
      deactivate: () => settings.onActivation('deactivating'),
      subscribe: (destination: string, onMessage: unknown) =>
        topics.set(destination, onMessage) && (() => topics.delete(destination)),
    };
  },
}));

beforeAll(loadLatePart);

function connect(broker = new StompServiceImpl()) {
  const states: string[] = [];
  broker.subscribe('onStateChange', (state) => states.push(state));
  broker.connect({ server: 'ws://broker.test', password: 'secret' });
  const [client] = mockClients.splice(0);
  if (!client) throw new Error('No client was made');
  client.settings.onConnect();
  return { broker, states, ...client };
}

test('a topic is subscribed for as long as it has a listener, and anew after a reconnection', () => {
  const { broker, settings, topics } = connect();
  const heard = jest.fn();
  const [endFirst, endSecond] = [broker.subscribe('q', () => {}), broker.subscribe('q', heard)];
  endFirst();

  topics.clear();
  settings.onConnect();
  jest.spyOn(LoggerService, 'warning').mockImplementation();
  topics.get('/topic/q')?.('not JSON');
  topics.get('/topic/q')?.('{"type":"call-accepted"}');
  expect(heard.mock.calls).toEqual([[{ type: 'call-accepted' }]]);

  endSecond();
  expect(topics.size).toBe(0);
});

test('a client that was dropped says nothing to the listeners of the next', () => {
  const former = connect();
  former.broker.disconnect();
  expect(former.states).toEqual(['connecting', 'connected', 'disconnected']);
  expect(() => former.broker.subscribe('q', () => {})).toThrow('Client does not exist, call connect first');

  const { states } = connect(former.broker);
  former.settings.onActivation('inactive');
  expect(states).toEqual(['connecting', 'connected']);
});

test('the log never holds the passcode', () => {
  const debug = jest.spyOn(LoggerService, 'debug').mockImplementation();
  const { broker, settings } = connect();
  broker.setDebug(true);
  settings.onDebug('>>> CONNECT\nlogin:ana\npasscode:secret\nhost:care');
  expect(debug.mock.calls).toEqual([['StompService::debug', '>>> CONNECT\nlogin:ana\npasscode:***\nhost:care']]);
});
