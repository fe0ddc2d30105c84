interface IQueueEvent {
  destination: string;
  body: unknown;
}

export interface IBrokerConnection {
  /** Sends the event to each subscription of its destination on this connection. */
  deliver(event: IQueueEvent): void;
  drop(): void;
}

/** Hands each event to the subscribers of that moment. Like a real topic, it keeps nothing for later ones. */
export class Broker {
  readonly connections = new Set<IBrokerConnection>();

  publish(event: IQueueEvent): void {
    for (const connection of this.connections) connection.deliver(event);
  }

  dropConnections(): void {
    for (const connection of this.connections) connection.drop();
    this.connections.clear();
  }
}
