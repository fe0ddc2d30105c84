import { publishControls } from './publishControls';
import { withoutSecrets } from './withoutSecrets';

export interface RecordedCall {
  door: string;
  call: string;
  args: unknown[];
}

const MAX_CALLS = 1000;
const calls: RecordedCall[] = [];
const controls: Record<string, unknown> = { recorded, clearRecorded };

publishControls(controls);

/** Notes, in memory, what the local version of a door was told. Only the latest calls are kept, and no secrets. */
export function record(door: string, call: string, ...args: unknown[]): void {
  calls.push({ door, call, args: args.map((value) => withoutSecrets(value)) });
  if (calls.length > MAX_CALLS) calls.shift();
}

/** The calls to one door or to all, oldest first. */
export function recorded(door?: string): RecordedCall[] {
  return calls.filter((call) => door === undefined || call.door === door);
}

export function clearRecorded(): void {
  calls.length = 0;
}

/** Publishes the switches of a local door as `velmori.<name>`. */
export function exposeControl(name: string, control: object): void {
  controls[name] = control;
}
