import { secretStorage } from 'app/platform/secretStorage';
import { emulatorProject } from './emulatorProject';

export async function hasStoredUser(): Promise<boolean> {
  return (await secretStorage.get(emulatorProject.storedUserKey)) !== null;
}
