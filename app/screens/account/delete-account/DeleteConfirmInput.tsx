import { getErrorMessage } from 'app/components/forms/getErrorMessage';
import { type ValidationResult, validatePassword } from 'app/components/forms/validators';
import { I18n } from 'app/config/translations/I18n';
import { os } from 'app/platform/os';
import { unit } from 'mobile-ui/grid/unit';
import { VelmoriPasswordInput } from 'mobile-ui/inputs/VelmoriPasswordInput';
import { Text } from 'mobile-ui/typography/Text';
import { type Ref, useEffect, useEffectEvent, useImperativeHandle, useRef, useState } from 'react';
import { Keyboard, StyleSheet, type TextInput } from 'react-native';

export interface DeleteConfirmInputHandle {
  /** Checks the typed password, as the keyboard's send key does. */
  submit(): void;
}

interface IDeleteConfirmInputProps {
  /** Gets only a password that has passed the check. */
  onSubmit: (password: string) => unknown;
  testID: string;
  ref?: Ref<DeleteConfirmInputHandle>;
}

/** The sheet must have come to rest before the keyboard opens and pushes it up. */
const FOCUS_DELAY_MS = { ios: 500, android: 1500 };

/** The password field of the confirmation sheet. It keeps the typed text itself: an open sheet gets no new props. */
export function DeleteConfirmInput({ onSubmit, testID, ref }: IDeleteConfirmInputProps) {
  const field = useRef<TextInput>(null);
  const [password, setPassword] = useState('');
  const [error, setError] = useState<ValidationResult>(false);

  function submit() {
    const found = validatePassword(password);
    setError(found);
    if (!found) onSubmit(password);
  }
  useImperativeHandle(ref, () => ({ submit }));

  const validate = useEffectEvent(() => setError(validatePassword(password)));
  useEffect(() => {
    const timer = setTimeout(() => field.current?.focus(), FOCUS_DELAY_MS[os.name]);
    const keyboard = Keyboard.addListener('keyboardDidHide', () => validate());
    return () => {
      clearTimeout(timer);
      keyboard.remove();
    };
  }, []);

  return (
    <>
      <Text.Body2 height={20}>{I18n.t('MY_ACCOUNT.DELETE_ACCOUNT.DELETE_ACCOUNT_MODAL.SUBTITLE')}</Text.Body2>
      <VelmoriPasswordInput
        ref={field}
        value={password}
        onChangeText={(text) => {
          setPassword(text);
          setError(false);
        }}
        label={I18n.t('AUTH.FORM_FIELDS.PASSWORD')}
        error={getErrorMessage('login', { password: error }, 'password')}
        showErrorOnFocus
        autoComplete="current-password"
        returnKeyType="send"
        onSubmitEditing={submit}
        containerStyle={styles.field}
        testID={testID}
      />
    </>
  );
}

const styles = StyleSheet.create({ field: { marginTop: unit(4) } });
