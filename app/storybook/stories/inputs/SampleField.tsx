import { type IVelmoriTextInputProps, VelmoriTextInput } from 'mobile-ui/inputs/VelmoriTextInput';
import { useState } from 'react';

/** A text field that keeps its own text. */
export function SampleField({ defaultValue, ...props }: IVelmoriTextInputProps) {
  const [value, setValue] = useState(defaultValue);
  return <VelmoriTextInput {...props} value={value} onChangeText={setValue} />;
}
