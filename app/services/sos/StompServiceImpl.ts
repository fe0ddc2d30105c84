import { LoggerService } from 'app/config/logging/LoggerService';
import type { BrokerActivation, BrokerClient } from 'app/platform/broker';
import { loadedLatePart } from 'app/platform/latePart';
import { parseJson } from 'app/utils/parseJson';
import { type BrokerConnection, type BrokerConnectionState, type BrokerListener, StompService } from './StompService';

type Listener = (payload: never) => void;

const CONNECTION_EVENTS = ['onStateChange', 'onError', 'onConnect'];
const isTopic = (name: string) => !CONNECTION_EVENTS.includes(name);

export class StompServiceImpl extends StompService {
  private readonly listeners = new Map<string, Listener[]>();
  private readonly subscriptionEnds = new Map<string, (() => void) | undefined>();
  private client?: BrokerClient;
  private currentState: BrokerConnectionState = 'idle';

  connect({ server, login = '', password = '', virtualHost = '' }: BrokerConnection): void {
    const door = loadedLatePart()?.modules.broker();
    if (!door) throw new Error('The broker client comes with the late part');

    // A client that was dropped goes on reporting while it closes.
    const isCurrent = () => this.client === client;
    const client = door.createBrokerClient({
      url: server,
      connectHeaders: { login, passcode: password, host: virtualHost },
      onDebug: (line) => this.debugLog('StompService::debug', line.replace(/^passcode:.*$/gm, 'passcode:***')),
      onConnect: () => isCurrent() && this.onConnect(),
      onActivation: (activation) => isCurrent() && this.onActivation(activation),
      onErrorFrame: (body) => {
        if (isCurrent()) this.dispatch('onError', parseJson(body) ?? body);
        this.debugLog('StompService::onStompError', body);
      },
    });
    this.client = client;
    client.activate();
  }

  disconnect(): void {
    this.client?.deactivate();
    this.client = undefined;
    this.listeners.clear();
    this.subscriptionEnds.clear();
    this.debugLog('StompService::disconnect');
  }

  subscribe<Name extends string>(name: Name, listener: BrokerListener<Name>): () => void {
    if (isTopic(name) && !this.client) throw new Error('Client does not exist, call connect first');
    if (isTopic(name) && !this.listeners.has(name)) this.subscribeClient(name);
    this.listeners.set(name, [...(this.listeners.get(name) ?? []), listener]);
    return () => this.unsubscribe(name, listener);
  }

  unsubscribe<Name extends string>(name: Name, listener: BrokerListener<Name>): void {
    const others = this.listeners.get(name)?.filter((other) => other !== listener) ?? [];
    if (others.length > 0) {
      this.listeners.set(name, others);
      return;
    }
    this.listeners.delete(name);
    this.unsubscribeFromClient(name);
  }

  private onConnect(): void {
    for (const topic of [...this.listeners.keys()].filter(isTopic)) this.subscribeClient(topic);
    this.setState('connected');
    this.debugLog('StompService::onConnect');
  }

  private onActivation(activation: BrokerActivation): void {
    this.setState(mapStateChange(activation, this.currentState));
    this.debugLog('StompService::onStateChange', activation);
  }

  private setState(state: BrokerConnectionState): void {
    this.currentState = state;
    this.dispatch('onStateChange', state);
    if (state === 'connected') this.dispatch('onConnect');
  }

  private subscribeClient(topic: string): void {
    const end = this.client?.subscribe(`/topic/${topic}`, (body) => {
      const message = parseJson(body);
      if (message !== undefined) this.dispatch(topic, message);
      else LoggerService.warning(new Error('A broker message is not JSON'), { scope: 'StompService' });
    });
    this.subscriptionEnds.set(topic, end);
  }

  private unsubscribeFromClient(topic: string): void {
    try {
      this.subscriptionEnds.get(topic)?.();
    } catch (error) {
      // The connection is gone, and the subscription with it.
      this.debugLog('StompService::unsubscribe', error);
    }
    this.subscriptionEnds.delete(topic);
  }

  private dispatch(event: string, payload?: unknown): void {
    for (const listener of this.listeners.get(event) ?? []) listener(payload as never);
    this.debugLog('StompService::dispatch', { event, payload });
  }

  private debugLog(message: string, ...details: unknown[]): void {
    if (this.debug) LoggerService.debug(message, ...details);
  }
}

function mapStateChange(activation: BrokerActivation, current: BrokerConnectionState): BrokerConnectionState {
  if (activation !== 'active') return 'disconnected';
  return current === 'connected' ? 'connected' : 'connecting';
}
