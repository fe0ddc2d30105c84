export type BrokerConnectionState = 'idle' | 'connecting' | 'connected' | 'disconnected';

export interface BrokerConnection {
  /** The broker's WebSocket address. */
  server: string;
  login?: string;
  password?: string;
  virtualHost?: string;
}

interface ConnectionEvents {
  onStateChange: BrokerConnectionState;
  /** The body of an ERROR frame: parsed, or as text when it is not JSON. */
  onError: unknown;
  onConnect: undefined;
}

/** Any name but those of the three connection events is a topic, whose messages arrive parsed. */
export type BrokerListener<Name extends string> = (
  payload: Name extends keyof ConnectionEvents ? ConnectionEvents[Name] : unknown,
) => void;

/** The injection token of the client of a message broker. Each feature asks for an instance of its own. */
export abstract class StompService {
  protected debug = false;

  setDebug(debug: boolean): void {
    this.debug = debug;
  }

  /** Always makes a new connection: disconnect first. */
  abstract connect(config: BrokerConnection): void;
  /** Also forgets every listener. */
  abstract disconnect(): void;
  /** Gives the function that undoes it. A topic needs `connect` first. */
  abstract subscribe<Name extends string>(name: Name, listener: BrokerListener<Name>): () => void;
  abstract unsubscribe<Name extends string>(name: Name, listener: BrokerListener<Name>): void;
}
