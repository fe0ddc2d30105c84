interface IQueueEvent {
  destination: string;
  body: unknown;
}

export interface IBrokerConnection {
  /** Gives whether somebody on this connection has subscribed to the destination. */
  deliver(event: IQueueEvent): boolean;
  drop(): void;
}

/** Hands each event to its subscribers. Unlike a real topic it keeps an event that nobody hears for the next one. */
export class Broker {
  readonly connections = new Set<IBrokerConnection>();
  private unheard: IQueueEvent[] = [];

  publish(event: IQueueEvent): void {
    const hearers = [...this.connections].filter((connection) => connection.deliver(event));
    if (hearers.length === 0) this.unheard.push(event);
  }

  /** After a new subscription. */
  offerUnheard(): void {
    for (const event of this.unheard.splice(0)) this.publish(event);
  }

  forget(destination: string): void {
    this.unheard = this.unheard.filter((event) => event.destination !== destination);
  }

  dropConnections(): void {
    for (const connection of this.connections) connection.drop();
    this.connections.clear();
  }
}
