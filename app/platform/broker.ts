import { ActivationState, Client } from '@stomp/stompjs';

export type BrokerActivation = 'active' | 'deactivating' | 'inactive';

export interface BrokerSettings {
  url: string;
  connectHeaders: Record<string, string>;
  /** Called at every connection, also when the client reconnects by itself. Earlier subscriptions are gone by then. */
  onConnect(): void;
  onActivation(activation: BrokerActivation): void;
  onErrorFrame(body: string): void;
  onDebug(line: string): void;
}

export interface BrokerClient {
  activate(): void;
  deactivate(): void;
  /** Gives the function that ends the subscription. While the connection is down it does and gives nothing. */
  subscribe(destination: string, onMessage: (body: string) => void): (() => void) | undefined;
}

const ACTIVATIONS = {
  [ActivationState.ACTIVE]: 'active',
  [ActivationState.DEACTIVATING]: 'deactivating',
  [ActivationState.INACTIVE]: 'inactive',
} as const;

/** A STOMP client over WebSocket, the same for every build. It comes with the late part. */
export function createBrokerClient(settings: BrokerSettings): BrokerClient {
  const client = new Client({
    brokerURL: settings.url,
    connectHeaders: settings.connectHeaders,
    reconnectDelay: 200,
    heartbeatIncoming: 0,
    heartbeatOutgoing: 20_000,
    // React Native's WebSocket drops the NULL that ends a text frame, in both directions.
    forceBinaryWSFrames: true,
    appendMissingNULLonIncoming: true,
    debug: settings.onDebug,
    onConnect: settings.onConnect,
    onChangeState: (state) => settings.onActivation(ACTIVATIONS[state]),
    onStompError: ({ body }) => settings.onErrorFrame(body),
  });

  return {
    activate: () => client.activate(),
    deactivate: () => void client.deactivate(),
    subscribe(destination, onMessage) {
      if (!client.connected) return undefined;
      return client.subscribe(destination, ({ body }) => onMessage(body)).unsubscribe;
    },
  };
}
