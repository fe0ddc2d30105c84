import { ProfileRoutes } from 'app/navigation/routes/profile';

export const MySessionRoutes = {
  Main: ProfileRoutes.Sessions,
  NextSessions: 'mySessions_next',
  History: 'mySessions_history',
} as const;
