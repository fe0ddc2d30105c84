interface IQueueEvent {
  destination: string;
  body: unknown;
}

export interface IBrokerConnection {
  /** To each subscription of the destination on this connection. */
  deliver(event: IQueueEvent): void;
  drop(): void;
}

/** Hands each event to those who listen at that moment. Like any topic it keeps nothing for later. */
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
