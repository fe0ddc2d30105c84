import { RadioButton } from './radio/RadioButton';
import { RadioGroup } from './radio/RadioGroup';

export type { RadioButtonProps } from './radio/RadioButton';
export type { RadioGroupProps } from './radio/RadioGroup';

export const Radio = { Group: RadioGroup, Button: RadioButton };
