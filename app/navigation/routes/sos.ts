import type { Identifier } from 'app/services/Identifier';

export const SOSRoutes = {
  Main: 'sos_stack',
  Home: 'sos_home',
  Support: 'sos_support',
  CallModal: 'sos_call_modal',
} as const;

declare module 'app/navigation/RouteParams' {
  interface RouteParams {
    [SOSRoutes.Home]: { journeyId?: Identifier; from?: string; widget?: string };
    /** `phone` and `message` replace those of the remote configuration. */
    [SOSRoutes.Support]: { journeyId?: Identifier; phone?: string; message?: string };
    [SOSRoutes.CallModal]: { url: string; journeyId?: Identifier };
  }
}
