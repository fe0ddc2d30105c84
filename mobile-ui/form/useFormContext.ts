import { useContext } from 'react';
import { FormContext, type IFormContext } from './FormContext';

/** The surrounding `Form`; `undefined` outside one. */
export function useFormContext(): IFormContext | undefined {
  return useContext(FormContext);
}
