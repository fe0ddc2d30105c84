import { Emitter } from 'app/utils/Emitter';
import type { ReactNode } from 'react';

interface IPortalsState {
  /** The mounted hosts, oldest first. Only the last one draws, since a sheet's host covers the app's. */
  hosts: string[];
  contents: Record<string, ReactNode>;
}

let state: IPortalsState = { hosts: [], contents: {} };
const events = new Emitter<{ change: undefined }>();

function change(changed: Partial<IPortalsState>) {
  state = { ...state, ...changed };
  events.emit('change');
}

export const portals = {
  getState: () => state,
  subscribe: (listener: () => void) => events.on('change', listener),
  addHost(id: string) {
    change({ hosts: [...state.hosts, id] });
    return () => change({ hosts: state.hosts.filter((host) => host !== id) });
  },
  show(id: string, content: ReactNode) {
    change({ contents: { ...state.contents, [id]: content } });
  },
  remove(id: string) {
    const { [id]: _removed, ...contents } = state.contents;
    change({ contents });
  },
};
