export const MyBenefitsRoutes = {
  Main: 'MyBenefits::main',
} as const;

declare module 'app/navigation/RouteParams' {
  interface RouteParams {
    [MyBenefitsRoutes.Main]: {
      /** Whether plans with coordinated care can be cancelled. It overrides the remote configuration. */
      showAllOptions?: boolean;
      from?: string;
    };
  }
}
