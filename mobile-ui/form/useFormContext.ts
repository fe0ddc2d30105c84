import { useContext } from 'react';
import { FormContext, type IFormContext } from './FormContext';

/** Nothing outside a `Form`. */
export function useFormContext(): IFormContext | undefined {
  return useContext(FormContext);
}
