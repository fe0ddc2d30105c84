import { PermissionsAndroid } from 'react-native';
import type { AskForCallPermissions } from './callPermissions';

export const askForCallPermissions: AskForCallPermissions = async () => {
  const needed = [PermissionsAndroid.PERMISSIONS.CAMERA, PermissionsAndroid.PERMISSIONS.RECORD_AUDIO];
  const granted = await Promise.all(needed.map((permission) => PermissionsAndroid.check(permission)));
  if (granted.includes(false)) await PermissionsAndroid.requestMultiple(needed);
};
