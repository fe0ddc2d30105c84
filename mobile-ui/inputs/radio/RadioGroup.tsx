import { View, type ViewProps } from 'react-native';
import { RadioGroupContext } from './RadioGroupContext';

export interface RadioGroupProps<Value = string> extends ViewProps {
  selected?: Value | null;
  onValueChange?: (value: Value) => void;
  /** No option can be chosen, for instance while a request runs. */
  disableAll?: boolean;
}

/** Its buttons may stand at any depth, mixed with other elements. */
export function RadioGroup<Value>({ selected, onValueChange, disableAll, ...viewProps }: RadioGroupProps<Value>) {
  return (
    <RadioGroupContext value={{ selected, onValueChange, disableAll }}>
      <View role="radiogroup" {...viewProps} />
    </RadioGroupContext>
  );
}
