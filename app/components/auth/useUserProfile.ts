import { catchRequestError } from 'app/components/forms/catchRequestError';
import { catchTransferError, type FiscalIdTransfer } from 'app/components/forms/catchTransferError';
import type { FiscalDuplicateErrors, FiscalTransferErrors } from 'app/components/forms/FiscalDuplicateError';
import { LoggerService } from 'app/config/logging/LoggerService';
import { useBusyFlag } from 'app/hooks/useBusyFlag';
import { AccountApi } from 'app/services/account/AccountApi';
import type { AccountProfile } from 'app/services/account/AccountProfile';
import { sessionSelector } from 'app/store/account/accountSelectors';
import { fetchProfile, updateProfile } from 'app/store/account/thunks/profileThunks';
import { useAppDispatch } from 'app/store/hooks/useAppDispatch';
import { useAppSelector } from 'app/store/hooks/useAppSelector';
import { useState } from 'react';

/** `source` tells the server where a phone number was entered. */
export type ProfileChanges = Partial<AccountProfile> & { source?: string };
export type UpdateProfile = (changes: ProfileChanges) => Promise<AccountProfile | false>;

/**
 * The session with the user's profile, and the ways to change it. No operation throws: a failure is logged and gives
 * `false`. Each keeps its identity for the life of the component.
 */
export function useUserProfile() {
  const dispatch = useAppDispatch();
  const session = useAppSelector(sessionSelector);
  const [loading, whileLoading] = useBusyFlag();
  const [updateErrors, setUpdateErrors] = useState<FiscalDuplicateErrors>({});
  const [transferErrors, setTransferErrors] = useState<FiscalTransferErrors>({});

  const [operations] = useState(() => ({
    onResetErrorsState: () => setUpdateErrors({}),
    onResetTransferErrorsState: () => setTransferErrors({}),

    fetchProfile(): Promise<AccountProfile | false> {
      setTransferErrors({});
      return whileLoading(() => dispatch(fetchProfile()).catch((error) => failed(error, 'fetchProfile')));
    },

    updateProfile(changes: ProfileChanges): Promise<AccountProfile | false> {
      setUpdateErrors({});
      return whileLoading(() =>
        dispatch(updateProfile(changes)).catch((error) => {
          setUpdateErrors((prevErrors) => catchRequestError({ prevErrors, error, requestData: changes }));
          return failed(error, 'updateProfile');
        }),
      );
    },

    /** Takes a CPF over from another account, then saves `changes`. */
    transferFiscalId: (transfer: FiscalIdTransfer, changes?: ProfileChanges): Promise<boolean> =>
      whileLoading(async () => {
        try {
          await AccountApi.transferFiscalId(transfer);
          if (changes) await dispatch(updateProfile(changes));
          setTransferErrors({});
          return true;
        } catch (error) {
          setTransferErrors(catchTransferError({ error, requestData: transfer }));
          return failed(error, 'transferFiscalId');
        }
      }),
  }));

  return { ...session, ...operations, loading, updateErrors, transferErrors };
}

function failed(error: unknown, operation: string): false {
  LoggerService.error(error, { scope: `useUserProfile.${operation}` });
  return false;
}
