import type { SurveyConfig } from 'app/config/tables/SurveyConfig';
import { useAppSelector } from 'app/store/hooks/useAppSelector';
import { useEffect, useState } from 'react';
import { hasCome, type StoreValues, useSelectorWithPaths } from './useSelectorWithPaths';

/** After a start by a link, the profile and the plans are still on their way. */
const STORE_TIME_LIMIT_MS = 10_000;

/**
 * The store's values for a form's address, taken once: another address would begin the form anew. Those that don't
 * come in time are left out, but for the one that says whose answers they are: without it, `isLate`.
 */
export function useFormValues(storeParameters: SurveyConfig['storeParameters']) {
  const paths = storeParameters ?? {};
  const current = useSelectorWithPaths(paths);
  const isComplete = useAppSelector((state) => Object.values(paths).every((path) => hasCome(state, path)));
  const [isLate, setIsLate] = useState(false);
  const [values, setValues] = useState<StoreValues>();

  const isAnonymous = 'user_id' in paths && current.user_id === undefined;
  if (!values && (isComplete || isLate) && !isAnonymous) setValues(current);

  useEffect(() => {
    if (isLate) return;
    const timer = setTimeout(() => setIsLate(true), STORE_TIME_LIMIT_MS);
    return () => clearTimeout(timer);
  }, [isLate]);

  return { values, isLate: isLate && !values, wait: () => setIsLate(false) };
}
