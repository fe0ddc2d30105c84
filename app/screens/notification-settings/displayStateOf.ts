export type DisplayState = 'ENABLED' | 'PARTIAL' | 'DISABLED';

/** A push needs both the phone's permission and the user's own switch. */
export function displayStateOf(isGranted: boolean, isPushOn: boolean): DisplayState {
  if (!isGranted) return 'DISABLED';
  return isPushOn ? 'ENABLED' : 'PARTIAL';
}
