import type { Appointment } from 'app/services/appointments/Appointment';
import type { IAppointmentRecord } from 'local-service/data/appointments';
import type { Service } from 'local-service/Service';
import { canCancel, canReschedule, endOf } from './appointments';
import { describeProfessional } from './describeProfessional';
import { findProfessional } from './findProfessional';
import { subscriptionsOf } from './subscriptionsOf';

/** The appointment as the app receives it. A company's session gets a declaration in place of a receipt. */
export function describeAppointment(service: Service, record: IAppointmentRecord): Appointment {
  const professional = findProfessional(record.professionalId);
  const subscription = subscriptionsOf(service, record.userId).find(({ id }) => id === record.subscriptionId);
  const isPaidByCompany = subscription?.plan.type === 'corporate_subscription';
  return {
    id: record.id,
    status: record.status,
    day: record.startsAt,
    dayEnd: endOf(record).toISOString(),
    createdAt: record.createdAt,
    professionalId: professional.id,
    professionalName: professional.displayName,
    docSlug: professional.slug,
    professional: describeProfessional(professional),
    professionalAddress: record.isInPerson ? professional.office : undefined,
    price: record.price,
    noShowPrice: record.noShowPrice,
    duration: record.minutes,
    isHalfHourSession: record.minutes === 30,
    isOnlinePayment: record.isRightNow ?? false,
    rated: record.rated ?? false,
    canCancel: canCancel(record, service.now()),
    canReschedule: canReschedule(record, service.now()),
    cantEmitReceipt: isPaidByCompany,
    cantEmitMedicalDeclarationB2B: !isPaidByCompany,
    inviteExpirationDate: record.inviteExpiresAt,
    recurringScheduleId: record.recurringScheduleId,
    reschedule: record.proposedStart ? { rescheduleUtcStartDate: record.proposedStart } : undefined,
    subscription: subscription && {
      subscriptionId: subscription.id,
      coordinatedCareType: subscription.plan.coordinatedCareType,
    },
  };
}
