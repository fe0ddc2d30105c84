type Listener<Payload> = (payload: Payload) => void;

/** Named events with one payload each: `new Emitter<{ change: string; close: undefined }>()`. */
export class Emitter<Events> {
  private readonly listeners: { [Name in keyof Events]?: Listener<Events[Name]>[] } = {};

  /** Returns the function that ends the subscription. */
  on<Name extends keyof Events>(name: Name, listener: Listener<Events[Name]>): () => void {
    this.listeners[name] = [...(this.listeners[name] ?? []), listener];
    return () => this.off(name, listener);
  }

  off<Name extends keyof Events>(name: Name, listener: Listener<Events[Name]>): void {
    this.listeners[name] = this.listeners[name]?.filter((other) => other !== listener);
  }

  /** Calls the listeners that are there at this moment, oldest first. */
  emit<Name extends keyof Events>(
    name: Name,
    ...[payload]: undefined extends Events[Name] ? [payload?: Events[Name]] : [payload: Events[Name]]
  ): void {
    for (const listener of this.listeners[name] ?? []) listener(payload as Events[Name]);
  }
}
