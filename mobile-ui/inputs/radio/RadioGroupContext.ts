import { createContext } from 'react';

interface IRadioGroupContext {
  selected?: unknown;
  disableAll?: boolean;
  onValueChange?(value: unknown): void;
}

export const RadioGroupContext = createContext<IRadioGroupContext | undefined>(undefined);
