import type { AppointmentNextStepType } from 'app/config/tables/AppointmentNextStepType';
import type { AppointmentStatus } from 'app/config/tables/AppointmentStatuses';
import type { Identifier } from 'app/services/Identifier';
import type { Professional } from 'app/services/professionals/Professional';

export interface ProfessionalAddress {
  street?: string;
  number?: string;
  complement?: string;
  neighborhood?: string;
  city?: string;
  state?: string;
  postalCode?: string;
  latitude?: number;
  longitude?: number;
}

/** One booked session. Its date-times are ISO 8601 texts: read them with `parseInstant`. */
export interface Appointment {
  id: Identifier;
  status: AppointmentStatus;
  /** The start. */
  day: string;
  dayEnd: string;
  /** An unpaid booking holds its time for a while, counted from here. */
  createdAt?: string;

  professionalId: Identifier;
  professionalName?: string;
  /** The slug of the professional's profile. It can be empty: see `profileSlugOf`. */
  docSlug?: string;
  professional?: Professional;
  /** Only a session in person has one. */
  professionalAddress?: ProfessionalAddress;

  price?: number;
  /** What is charged for missing a session that a plan covers. */
  noShowPrice?: number;
  /** In minutes. */
  duration?: number;
  isHalfHourSession?: boolean;
  /** Booked to start at once, with a professional who was online. */
  isOnlinePayment?: boolean;

  rated?: boolean;
  canCancel?: boolean;
  canReschedule?: boolean;
  cantEmitReceipt?: boolean;
  cantEmitMedicalDeclarationB2B?: boolean;

  /** Until when an invitation can be accepted. */
  inviteExpirationDate?: string;
  recurringScheduleId?: Identifier;
  /** The new start that the professional proposes. */
  reschedule?: { rescheduleUtcStartDate?: string };
  /** The plan that it is booked under. */
  subscription?: { subscriptionId: Identifier; coordinatedCareType?: string | null };
}

export interface AppointmentPage {
  items: Appointment[];
  total: number;
}

/** What the server proposes after a session. */
export interface AppointmentNextStep {
  name: AppointmentNextStepType;
  /** The start of a next session. */
  suggestedTime?: string;
}
