import { EventEmitterInstance as bus } from './EventEmitterInstance';
import { NavigationEvents } from './NavigationEvents';

test('a listener hears until it is removed, a one-time listener only once', () => {
  const heard: string[] = [];
  const event = NavigationEvents.CancelSubscription;
  const lasting = bus.addListener(event, (result) => heard.push(`lasting ${result}`));
  bus.once(event, (result) => heard.push(`once ${result}`));
  bus.once(event, () => heard.push('abandoned')).removeListener(event);

  bus.emit(event, 0);
  bus.emit(event, 1);
  lasting.removeListener(event);
  bus.emit(event, 0);

  expect(heard).toEqual(['lasting 0', 'once 0', 'lasting 1']);
});
