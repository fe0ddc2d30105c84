/** The version in the paths of the customer service. */
export const ENDPOINT_VERSION = 'v1';
