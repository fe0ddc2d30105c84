import { createContext } from 'react';

/** The id of the bar that belongs to the focused input, and its setter. */
export type ActiveAccessory = readonly [id: string | undefined, setId: (id?: string) => void];

export const AccessoryContext = createContext<ActiveAccessory>([undefined, () => {}]);
