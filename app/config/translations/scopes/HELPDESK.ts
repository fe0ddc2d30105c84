export const HELPDESK = {
  DEVICE_INFO_TITLE: null,
  LBL_EMAIL: null,
  LBL_SUBSCRIPTIONS: null,
  TITLE: null,
};
