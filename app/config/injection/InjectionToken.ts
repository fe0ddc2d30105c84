/** Names a service and carries its type: `export const Navigator = new InjectionToken<INavigator>('Navigator')`. */
export class InjectionToken<Service> {
  /** Never set: it ties the token to the type of its service. */
  readonly service?: Service;

  constructor(readonly name: string) {}
}
