import { Emitter } from 'app/utils/Emitter';
import type { ReactNode } from 'react';

interface IPortalsState {
  /** The ranks of the mounted hosts. Only the highest draws, since a sheet's host covers the app's. */
  hosts: number[];
  contents: Record<string, ReactNode>;
}

let state: IPortalsState = { hosts: [], contents: {} };
let lastRank = 0;
const events = new Emitter<{ change: undefined }>();

function change(changed: Partial<IPortalsState>) {
  state = { ...state, ...changed };
  events.emit('change');
}

export const portals = {
  getState: () => state,
  subscribe: (listener: () => void) => events.on('change', listener),
  nextRank: () => ++lastRank,
  addHost(rank: number) {
    change({ hosts: [...state.hosts, rank] });
    return () => change({ hosts: state.hosts.filter((host) => host !== rank) });
  },
  show(id: string, content: ReactNode) {
    change({ contents: { ...state.contents, [id]: content } });
  },
  remove(id: string) {
    const { [id]: _removed, ...contents } = state.contents;
    change({ contents });
  },
};
