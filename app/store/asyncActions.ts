/**
 * The creators of NAME_REQUEST, NAME_SUCCESS and NAME_FAILURE.
 * The failure has its error beside the payload, so the user is told of it (see `crashReportMiddleware`).
 */
export function asyncActions<Name extends string, Args extends unknown[], Payload>(
  name: Name,
  toPayload: (...args: Args) => Payload,
) {
  return {
    request: () => ({ type: `${name}_REQUEST` as const, payload: {} }),
    success: (...args: Args) => ({ type: `${name}_SUCCESS` as const, payload: toPayload(...args) }),
    failure: (error?: unknown) => ({ type: `${name}_FAILURE` as const, payload: {}, error }),
  };
}
