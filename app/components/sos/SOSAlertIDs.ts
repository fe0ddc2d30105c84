/** The test ids of the alerts that speak of a service in progress. They are taken away when it ends. */
export const SOSAlertIDs = {
  Started: 'sos-service-started-alert',
  InProgress: 'sos-service-in-progress-alert',
  Leave: 'sos-leave-call-alert',
};
