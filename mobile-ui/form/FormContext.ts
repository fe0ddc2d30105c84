import { createContext } from 'react';

/** What a form needs of a field. */
export interface FormInputRefConformTypes {
  focus(): void;
}

export interface IFormContext {
  currentFocusedIndex: number | undefined;
  /** Registers a field under its tab index; `null` takes it out. */
  onRef(tabIndex: number, field: FormInputRefConformTypes | null): void;
  setFocused(tabIndex: number): void;
  setBlurred(tabIndex: number): void;
  jumpPrevious(): void;
  jumpNext(): void;
}

export const FormContext = createContext<IFormContext | undefined>(undefined);
