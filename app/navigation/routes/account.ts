import type { Appointment } from 'app/services/appointments/Appointment';
import type { DataSharingPermissions } from 'app/services/data-sharing/dataSharingApi';
import type { Identifier } from 'app/services/Identifier';
import type { Professional } from 'app/services/professionals/Professional';

export const AccountRoutes = {
  AccountMain: '@AccountRoutes/AccountMain',
  Account: '@AccountRoutes/Account',
  DeleteAccount: '@AccountRoutes/DeleteAccount',
} as const;

export const ModalsRoutes = {
  CompleteProfileScreen: 'modals_CompleteProfileScreen',
} as const;

export const DataSharingRoutes = {
  Settings: 'dataSharingSettings',
} as const;

export interface DataSharingParams {
  professionalId?: Identifier;
  /** The screen loads each of these three that the caller doesn't have. */
  propsPermissions?: DataSharingPermissions;
  propsAppointment?: Appointment;
  propsProfessional?: Professional;
}

declare module 'app/navigation/RouteParams' {
  interface RouteParams {
    [DataSharingRoutes.Settings]: DataSharingParams;
  }
}
