export const InitialReceptionRoutes = {
  Main: 'RECEPTION_MAIN',
  Reception: 'RECEPTION_FORM',
  Success: 'RECEPTION_SUCCESS',
} as const;
