import { Children, isValidElement, type ReactNode } from 'react';
import type { SelectOption, SelectOptionProps } from './SelectOption';

export function optionsOfChildren<Value>(children: ReactNode): SelectOption<Value>[] {
  return Children.toArray(children)
    .filter((child) => isValidElement<SelectOptionProps<Value>>(child))
    .map(({ props: { value, color, children: label } }) => ({ value, label, color, key: `${value}-${label}` }));
}
