import { useUserProfile } from 'app/components/auth/useUserProfile';
import { LoggerService } from 'app/config/logging/LoggerService';
import { useBusyFlag } from 'app/hooks/useBusyFlag';
import { ZIPCodeService } from 'app/services/locale/zip-code/ZIPCodeService';
import { useEffect, useEffectEvent } from 'react';

/** Invoices need the municipality's code, which older profiles lack. Tells whether it is being looked up. */
export function usePostalCodeCompletion(): boolean {
  const { profile, updateProfile } = useUserProfile();
  const [isBusy, whileBusy] = useBusyFlag();
  const incompleteCode = profile?.ibgeCode ? undefined : profile?.postalCode;

  const lookUpIbgeCode = useEffectEvent(async (postalCode: string) => {
    const address = await ZIPCodeService.getDataForCode(postalCode, profile?.country?.toLowerCase());
    if (address?.refCode) await updateProfile({ ibgeCode: address.refCode });
  });

  useEffect(() => {
    if (incompleteCode) whileBusy(() => lookUpIbgeCode(incompleteCode)).catch((error) => LoggerService.debug(error));
  }, [incompleteCode, whileBusy]);

  return isBusy;
}
