export const SUPPORT_PAGE = 'SUPPORT_PAGE';
export const HELPDESK_INFO_SCREEN = 'helpdesk-info';
