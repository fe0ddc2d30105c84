import { Emitter } from 'app/utils/Emitter';

export const reportedActions = new Emitter<{ action: string }>();

/** Lets a story say what its component has called back. The catalogue shows it under the page. */
export function reportAction(name: string, detail: string): void {
  reportedActions.emit('action', `${name}: ${detail}`);
}
