import { Emitter } from 'app/utils/Emitter';
import type { NavigationEventPayloads as Payloads } from './NavigationEvents';

interface EventSubscription {
  /** The event's name may be given, but the handle knows it. */
  removeListener(name?: keyof Payloads): void;
}

class AppEventBus extends Emitter<Payloads> {
  addListener<Name extends keyof Payloads>(name: Name, listener: (payload: Payloads[Name]) => void): EventSubscription {
    return { removeListener: this.on(name, listener) };
  }

  once<Name extends keyof Payloads>(name: Name, listener: (payload: Payloads[Name]) => void): EventSubscription {
    const subscription = this.addListener(name, (payload) => {
      subscription.removeListener();
      listener(payload);
    });
    return subscription;
  }
}

/** Lets a flow tell another one, which it doesn't import, that something has happened. */
export const EventEmitterInstance = new AppEventBus();
