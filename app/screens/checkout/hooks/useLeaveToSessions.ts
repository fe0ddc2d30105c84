import { NavigationService } from 'app/navigation/NavigationService';
import { ProfileRoutes } from 'app/navigation/routes/profile';
import { refreshAppointments } from 'app/store/appointments/appointmentThunks';
import { useAppDispatch } from 'app/store/hooks/useAppDispatch';

/** Replaces the checkout with the user's sessions. That screen may lie beneath, still offering to pay what was paid. */
export function useLeaveToSessions(): () => void {
  const dispatch = useAppDispatch();
  return () => {
    dispatch(refreshAppointments());
    NavigationService.replaceNested(ProfileRoutes.ProfileModule, ProfileRoutes.Sessions);
  };
}
