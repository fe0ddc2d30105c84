import { InjectionContainer } from './InjectionContainer';
import { InjectionToken } from './InjectionToken';

class Queue {}
const QueueToken = new InjectionToken<Queue>('Queue');
const resolve = InjectionContainer.resolve;

test('gives a fixed value, one shared instance, and one instance for each id', () => {
  const Greeting = new InjectionToken<string>('Greeting');
  InjectionContainer.register([
    { token: Greeting, useValue: 'olá' },
    { token: QueueToken, useClass: Queue },
  ]);
  const forId = (instanceId: string) => resolve(QueueToken, { scope: 'transient', instanceId });

  expect(resolve(Greeting)).toBe('olá');
  expect(resolve(QueueToken)).toBe(resolve(QueueToken));
  expect(forId('sos')).toBe(forId('sos'));
  expect(new Set([resolve(QueueToken), forId('sos'), forId('chat')]).size).toBe(3);
});

test('names a token that nobody registered', () => {
  expect(() => resolve(new InjectionToken('Missing'))).toThrow('Missing');
});
