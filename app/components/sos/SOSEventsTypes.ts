/** The `type` of each event that the queue sends over the broker. */
export const SOSEventsTypes = {
  PatientAddedToQueue: 'patient-added-to-queue',
  PatientRemovedFromQueue: 'patient-removed-from-queue',
  PatientEnteredCall: 'patient-entered-call',
  ProfessionalEnteredCall: 'professional-entered-call',
  CallAccepted: 'call-accepted',
  CallCompleted: 'call-completed',
  CallCanceled: 'call-canceled',
  ServiceDone: 'service-done',
} as const;
