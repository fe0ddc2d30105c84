import type { ReactNode } from 'react';

interface IPortalsState {
  /** The mounted hosts, oldest first. Only the last one draws, since a sheet's host covers the app's. */
  hosts: string[];
  contents: Record<string, ReactNode>;
}

let state: IPortalsState = { hosts: [], contents: {} };
const listeners = new Set<() => void>();

function change(changed: Partial<IPortalsState>) {
  state = { ...state, ...changed };
  for (const listener of listeners) listener();
}

export const portals = {
  getState: () => state,
  subscribe(listener: () => void) {
    listeners.add(listener);
    return () => listeners.delete(listener);
  },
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
