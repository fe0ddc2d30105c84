import { useIsFocused } from '@react-navigation/native';
import { useRequest } from 'app/components/requests/useRequest';
import { LoggerService } from 'app/config/logging/LoggerService';
import { useTranslation } from 'app/config/translations/useTranslation';
import { useSingleFlight } from 'app/hooks/useSingleFlight';
import { NavigationService } from 'app/navigation/NavigationService';
import { DataSharingRoutes } from 'app/navigation/routes/account';
import type { Appointment } from 'app/services/appointments/Appointment';
import { type DataSharingPermissions, dataSharingApi } from 'app/services/data-sharing/dataSharingApi';
import type { Identifier } from 'app/services/Identifier';
import type { Professional } from 'app/services/professionals/Professional';
import { useState } from 'react';
import { DataSharingAT } from './DataSharingAT';
import { navigateToFAQPage } from './navigateToFAQPage';
import { sharingReminder } from './sharingReminder';
import { sessionToMention, withAll } from './sharingRules';

const STATUSES = {
  true: { status: 'WITH_PERMISSION', icon: { name: 'clipboard-check', isMuted: false } },
  false: { status: 'WITHOUT_PERMISSION', icon: { name: 'clipboard-x', isMuted: true } },
  null: { status: 'NULL_PERMISSION', icon: { name: 'clipboard-x', isMuted: false } },
} as const;

/** For a card that tells what one professional may see, and asks somebody who has not decided yet. */
export function useDataSharingCard(professionalId?: Identifier, sessions?: Appointment[], professional?: Professional) {
  const t = useTranslation('DATA_SHARING');
  const isFocused = useIsFocused();
  const loaded = useRequest(() => dataSharingApi.getPermissionsByProfessional(professionalId ?? ''), [professionalId], {
    scope: 'useDataSharingCard',
    enabled: isFocused && professionalId !== undefined,
  });
  // The permissions with which the server answered a grant. They count until the next load.
  const [granted, setGranted] = useState<{ after: DataSharingPermissions; answer: DataSharingPermissions }>();
  const [grant, setGrant] = useState<'idle' | 'sending' | 'failed'>('idle');
  const permissions = granted && granted.after === loaded.data ? granted.answer : loaded.data;
  const { status, icon } = STATUSES[`${permissions?.hasPermission ?? null}`];

  const grantAll = useSingleFlight(async (cta: 'card' | 'modal') => {
    if (professionalId === undefined || !loaded.data) return;
    const kinds = withAll(loaded.data, true).sharedPermissions;
    setGrant('sending');
    try {
      const answer = await dataSharingApi.updatePermissionsByProfessional(professionalId, kinds);
      DataSharingAT.profile.successAcceptedDataSharing({ professionalId, cta });
      setGranted({ after: loaded.data, answer });
      setGrant('idle');
      await sharingReminder.end();
    } catch (error) {
      LoggerService.error(error, { scope: 'useDataSharingCard.grant', professionalId });
      DataSharingAT.profile.errorAcceptedDataSharing({ professionalId, cta });
      setGrant('failed');
    }
  });

  return {
    permissions,
    permissionsStatus: status,
    permissionsLoading: loaded.isLoading || grant === 'sending',
    permissionsError: Boolean(loaded.error) || grant === 'failed',
    shareInfoStatusLabel: t(`PROFESSIONAL_${status}`, {
      professionalName: professional?.displayName || t('UNNAMED_PROFESSIONAL'),
    }),
    icon,
    checkPermissions: loaded.reload,
    grantAccess: () => grantAll('card'),
    modalHandlePermissionGiven: () => grantAll('modal'),
    shouldShowModal: async () => permissions?.hasPermission === null && (await sharingReminder.isDue()),
    async setLastSeenDay() {
      await sharingReminder.putOff();
      DataSharingAT.profile.rememberLater({ professionalId, cta: 'modal' });
    },
    goToDataSharingScreen: () =>
      NavigationService.navigate(DataSharingRoutes.Settings, {
        professionalId,
        propsPermissions: permissions,
        propsAppointment: sessions && sessionToMention(sessions, new Date()),
        propsProfessional: professional,
      }),
    navigateToFAQPage,
  };
}
