import type { TextInputProps } from 'react-native';

type Hints = Pick<TextInputProps, 'autoComplete' | 'textContentType'>;

const AUTO_COMPLETE: Partial<Record<NonNullable<Hints['textContentType']>, Hints['autoComplete']>> = {
  addressCity: 'postal-address-locality',
  emailAddress: 'email',
  familyName: 'family-name',
  givenName: 'given-name',
  name: 'name',
  newPassword: 'new-password',
  oneTimeCode: 'one-time-code',
  password: 'current-password',
  postalCode: 'postal-code',
  streetAddressLine1: 'address-line1',
  streetAddressLine2: 'address-line2',
  telephoneNumber: 'tel',
  username: 'username',
};

/** iOS fills fields by `textContentType`, Android and browsers by `autoComplete`: naming one of them serves all. */
export function autofillHints({ autoComplete, textContentType }: Hints): Hints {
  if (textContentType) return { textContentType, autoComplete: autoComplete ?? AUTO_COMPLETE[textContentType] };
  // React Native derives the content type itself, unless one is given.
  return autoComplete ? { autoComplete } : { textContentType: 'none' };
}
