import { emulatorProject } from './emulatorProject';

export async function hasStoredUser(): Promise<boolean> {
  return localStorage.getItem(emulatorProject.storedUserKey) !== null;
}
