import type { AlertCondition } from 'app/components/alerts/ScheduledAlert';
import { DashboardRoutes } from 'app/navigation/routes/dashboard';
import { LibraryRoutes } from 'app/navigation/routes/library';
import { MAIN_SCREEN } from 'app/navigation/routes/main';

/** The screens on which a prompt interrupts nothing. */
export const ON_MAIN_SCREENS: AlertCondition = {
  type: 'screens',
  screens: [MAIN_SCREEN, DashboardRoutes.Home, LibraryRoutes.Home],
};
