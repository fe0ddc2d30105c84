import { Emitter } from 'app/utils/Emitter';
import { exposeControl, record } from './recorder';

/** A tag's wish to run one of the app's functions; every other entry is an argument. */
export interface GtmTrigger {
  functionName?: string;
  [argument: string]: unknown;
}

interface TagManagerBridge {
  setGtmVariable(name: string, value: string): Promise<void>;
  onFunctionTrigger(listener: (trigger: GtmTrigger) => void): () => void;
}

const DOOR = 'GTMBridge';

const variables = new Map<string, string>();
const events = new Emitter<{ 'gtm-function-trigger': GtmTrigger }>();

/** The local version has no container of tags: it keeps the variables, and a function runs when `trigger` says so. */
export const GTMBridge: TagManagerBridge = {
  async setGtmVariable(name, value) {
    // Every screen view sets all variables again: recording the unchanged ones would drown the rest.
    if (variables.get(name) !== value) record(DOOR, 'setGtmVariable', name, value);
    variables.set(name, value);
  },
  onFunctionTrigger: (listener) => events.on('gtm-function-trigger', listener),
};

export const GTMBridgeControl = {
  variables: () => Object.fromEntries(variables),
  trigger: (trigger: GtmTrigger) => events.emit('gtm-function-trigger', trigger),
};
exposeControl(DOOR, GTMBridgeControl);
