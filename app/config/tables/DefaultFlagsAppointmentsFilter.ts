/** Query parameters of every request for a list of appointments. */
export const DefaultFlagsAppointmentsFilter = {
  includeReschedule: true,
  includeCompensation: false,
  includePermissions: true,
  includeProfessional: true,
  ignoreMultipleCheckout: true,
};
