/** Stands for the service's address in demo data, which differs for a browser, a phone and each test worker. */
export const OWN_ADDRESS = 'http://local-service.invalid';
