import type { Identifier } from 'app/services/Identifier';

export const InitialReceptionRoutes = {
  Main: 'RECEPTION_MAIN',
  Reception: 'RECEPTION_FORM',
  Success: 'RECEPTION_SUCCESS',
} as const;

declare module 'app/navigation/RouteParams' {
  interface RouteParams {
    [InitialReceptionRoutes.Reception]: {
      appointmentId?: Identifier;
      professionalId?: Identifier;
      professionalName?: string;
    };
  }
}
