import { createContext } from 'react';

export interface IRadioGroupContext {
  selected?: unknown;
  disableAll?: boolean;
  onValueChange?(value: unknown): void;
}

export const RadioGroupContext = createContext<IRadioGroupContext | undefined>(undefined);
