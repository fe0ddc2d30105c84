import { ChatRoutes } from './chat';
import { DashboardRoutes } from './dashboard';
import { ProfileRoutes } from './profile';
import { SearchProfessionalsRoutes } from './search';

/** Names two routes: the signed-in stack in the root stack and, inside it, the bottom tabs. */
export const MAIN_SCREEN = 'mainNav';

export const MainNavigationTab = {
  Dashboard: DashboardRoutes.Home,
  Chat: ChatRoutes.Conversations,
  Orlin: 'orlin',
  SearchProfessionals: SearchProfessionalsRoutes.Root,
  Profile: ProfileRoutes.Home,
} as const;
