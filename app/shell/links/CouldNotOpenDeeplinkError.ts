export class CouldNotOpenDeeplinkError extends Error {
  override name = 'CouldNotOpenDeeplinkError';

  constructor() {
    super('The phone cannot open the address of this link');
  }
}
