import { NavigationService } from 'app/navigation/NavigationService';
import { ProfileRoutes } from 'app/navigation/routes/profile';
import { refreshAppointments } from 'app/store/appointments/appointmentThunks';
import { useAppDispatch } from 'app/store/hooks/useAppDispatch';

/** Replaces the screen with the user's sessions, which may lie beneath and show how things stood before. */
export function useLeaveToSessions(): () => void {
  const dispatch = useAppDispatch();
  return () => {
    dispatch(refreshAppointments());
    NavigationService.replaceNested(ProfileRoutes.ProfileModule, ProfileRoutes.Sessions);
  };
}
