import { useContext } from 'react';
import { NotificationPermissionContext, type NotificationPermissionState } from './NotificationPermissionContext';

export function useNotificationPermission(): NotificationPermissionState {
  const permission = useContext(NotificationPermissionContext);
  if (!permission) {
    throw new Error(
      'NotificationPermissionContext is not provided. Make sure you have NotificationPermissionProvider in your component tree.',
    );
  }
  return permission;
}
