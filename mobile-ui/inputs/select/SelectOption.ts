export interface SelectOption<Value = string> {
  value: Value;
  /** The text in the list. */
  label: string;
  /** The text in the field, when it should differ: "SP" for "São Paulo". */
  inputLabel?: string;
  key?: string | number;
  color?: string;
}

export interface SelectOptionProps<Value = string> extends Pick<SelectOption<Value>, 'value' | 'color'> {
  /** The label. */
  children: string;
}
