export interface SelectOption<Value = string> {
  value: Value;
  /** In the list. */
  label: string;
  /** In the field, when that should differ: "SP" for "São Paulo". */
  inputLabel?: string;
  key?: string | number;
  color?: string;
}

export interface SelectOptionProps<Value = string> extends Pick<SelectOption<Value>, 'value' | 'color'> {
  /** The label. */
  children: string;
}
