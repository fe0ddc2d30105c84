import { useUserProfile } from 'app/components/auth/useUserProfile';
import { LoggerService } from 'app/config/logging/LoggerService';
import { ZIPCodeService } from 'app/services/locale/zip-code/ZIPCodeService';
import { useEffect, useEffectEvent } from 'react';

/** Invoices need the municipality's code, which older profiles lack. It is looked up while the checkout goes on. */
export function usePostalCodeCompletion(): void {
  const { profile, updateProfile } = useUserProfile();
  const incompleteCode = profile?.ibgeCode ? undefined : profile?.postalCode;

  const complete = useEffectEvent(async (postalCode: string, signal: AbortSignal) => {
    const address = await ZIPCodeService.getDataForCode(postalCode, profile?.country?.toLowerCase());
    // Another address may have been saved meanwhile.
    if (address?.refCode && !signal.aborted) await updateProfile({ ibgeCode: address.refCode });
  });

  useEffect(() => {
    if (!incompleteCode) return;
    const lookup = new AbortController();
    complete(incompleteCode, lookup.signal).catch((error) => LoggerService.debug(error));
    return () => lookup.abort();
  }, [incompleteCode]);
}
