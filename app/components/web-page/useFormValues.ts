import type { SurveyConfig } from 'app/config/tables/SurveyConfig';
import { useAppSelector } from 'app/store/hooks/useAppSelector';
import { useEffect, useState } from 'react';
import { hasCome, type StoreValues, useSelectorWithPaths } from './useSelectorWithPaths';

/** What may still be loading after a start by a link. Anything else that the store lacks may never come. */
const LOADED_AT_START = [
  'account.session.profile',
  'account.subscriptions.data',
  'account.corporateSubscriptions.data',
];
const STORE_TIME_LIMIT_MS = 10_000;

/**
 * The store's values for a form's address, read once, since another address would restart the form. Values that don't
 * come in time are left out. Only without `user_id`, which tells whose answers they are, is the form `isLate` instead.
 */
export function useFormValues(storeParameters: SurveyConfig['storeParameters']) {
  const paths = storeParameters ?? {};
  const current = useSelectorWithPaths(paths);
  const awaited = LOADED_AT_START.filter((load) => Object.values(paths).some((path) => path.startsWith(load)));
  const isComplete = useAppSelector((state) => awaited.every((load) => hasCome(state, load)));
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
