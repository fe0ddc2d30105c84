/** The test ids of the alerts about a running service. They are hidden when the service ends. */
export const SOSAlertIDs = {
  Started: 'sos-service-started-alert',
  InProgress: 'sos-service-in-progress-alert',
  Leave: 'sos-leave-call-alert',
};
