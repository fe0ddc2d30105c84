import type { FormErrors } from 'app/components/forms/FormErrors';
import { useInputRefs } from 'app/components/forms/useInputRefs';
import { useInputTools } from 'app/components/forms/useInputTools';
import isEqual from 'fast-deep-equal';
import { useState } from 'react';
import type { B2bCodes, B2bField } from './B2bCodes';
import { type CodeAnswer, RADIAL_CODE_OPTIONS } from './RADIAL_CODE_OPTIONS';
import { useRouteB2bParams } from './useRouteB2bParams';

/** What has been typed and chosen on both pages. Kept outside them: skeletons replace the pages whenever plans load. */
export function useB2bEntries() {
  const prefilled = useRouteB2bParams();
  const [codes, setInputState] = useState<B2bCodes>({ activationCode: '', validationCode: '' });
  const [lastPrefilled, setLastPrefilled] = useState(codes);
  const [answers, setAnswers] = useState<Partial<Record<B2bField, CodeAnswer>>>({});
  const [errors, setErrors] = useState<FormErrors<B2bField>>({});
  const [lastErrors, setLastErrors] = useState<Partial<Record<B2bField, string>>>({});
  const refs = useInputRefs(['activationCode', 'validationCode']);
  // Only the server can judge these fields, so validating one clears its error.
  const { onChangeText, focusInput } = useInputTools({
    state: codes,
    setInputState,
    setErrors,
    refs,
    validateOnChange: true,
  });

  const setAnswer = (field: B2bField, answer?: CodeAnswer) => setAnswers((former) => ({ ...former, [field]: answer }));

  if (!isEqual(prefilled, lastPrefilled)) {
    setLastPrefilled(prefilled);
    setInputState({
      activationCode: prefilled.activationCode || codes.activationCode,
      validationCode: prefilled.validationCode || codes.validationCode,
    });
    if (prefilled.activationCode) setAnswer('activationCode', RADIAL_CODE_OPTIONS.Yes);
  }

  return {
    ...codes,
    answers,
    errors,
    /** Remembered after the field is changed, to learn why people give up. */
    lastErrors,
    refs,
    onChangeText,
    focusInput,
    setAnswer,
    clearErrors: () => setErrors({}),
    showError(field: B2bField, code: string) {
      setErrors({ [field]: code });
      setLastErrors((former) => ({ ...former, [field]: code }));
      focusInput(field);
    },
  };
}
