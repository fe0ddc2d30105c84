import { systemAlert } from 'app/platform/systemAlert';
import { Select } from 'mobile-ui/corvel/Select';
import { TextInput } from 'mobile-ui/corvel/TextInput';
import { useState } from 'react';
import { OnBothGrounds } from './OnBothGrounds';

const SESSION = { alignItems: undefined, paddingX: 16, paddingY: 16, space: 16 };
const FIELD = { helperText: 'Helper text', placeholder: 'Placeholder' };
const OPTIONS = [1, 2, 3, 4, 5].map((number) => ({ label: `Option ${number}`, value: `option${number}` }));

const INPUTS = [
  { name: 'normal', label: 'Normal' },
  { name: 'error', label: 'With error', error: 'Some error' },
  { name: 'disabled', label: 'Normal disbabled', disabled: true },
  { name: 'errorDisabled', label: 'With error disbabled', error: 'Some error', disabled: true },
];
const SELECTS = [
  { name: 'normal', id: 'select-normal', label: 'Normal' },
  { name: 'error', id: 'select-error', label: 'With error', error: 'Some error' },
  { name: 'disabled', id: 'select-disabled', label: 'Normal disabled', disabled: true },
  {
    name: 'errorDisabled',
    id: 'select-error-disabled',
    label: 'With error disabled',
    error: 'Some error',
    disabled: true,
  },
];

const keyOf = (name: string, inverted: boolean) => (inverted ? `${name}Inverted` : name);
const onIconPressHandler = (key: string) => () => systemAlert.show(`Icon pressed for ${key}`);

function useValuesByKey() {
  const [values, setValues] = useState<Record<string, string>>({});
  const setValue = (key: string) => (value: string) => setValues((former) => ({ ...former, [key]: value }));
  return [values, setValue] as const;
}

export function InputTextStory() {
  const [values, setValue] = useValuesByKey();
  return (
    <OnBothGrounds title="Forms | InputText" {...SESSION}>
      {(inverted) =>
        INPUTS.map(({ name, ...input }) => {
          const key = keyOf(name, inverted);
          return (
            <TextInput
              key={key}
              {...FIELD}
              {...input}
              inverted={inverted}
              iconName="bookmark"
              iconLabel="Bookmark"
              value={values[key] ?? ''}
              onChangeText={setValue(key)}
              onIconPress={onIconPressHandler(key)}
            />
          );
        })
      }
    </OnBothGrounds>
  );
}

export function SelectStory() {
  const [values, setValue] = useValuesByKey();
  return (
    <OnBothGrounds title="Forms | Select" {...SESSION}>
      {(inverted) =>
        SELECTS.map(({ name, id, ...select }) => {
          const key = keyOf(name, inverted);
          return (
            <Select
              key={key}
              {...FIELD}
              {...select}
              inverted={inverted}
              nativeID={inverted ? `${id}-inverted` : id}
              options={OPTIONS}
              selected={values[key]}
              onSelectedValueChange={setValue(key)}
            />
          );
        })
      }
    </OnBothGrounds>
  );
}
