import { I18n } from 'app/config/translations/I18n';

// The English labels are the names by which the support team knows these values.

export type Row = readonly [label: string, value: string | undefined];

export interface Diagnostics {
  isProduction: boolean;
  releaseNotes?: string;
  version?: string;
  installVersion?: string;
  profileId?: string;
  userId?: string;
  email?: string;
  plans?: string;
  hasProfileToken?: string;
  hasIdentityToken?: string;
  deviceToken?: string;
  pushServiceToken?: string;
  pushSubscriptionId?: string;
  permission: string;
  environment?: string;
  apiUrl?: string;
  /** One fact a line, after a line break. */
  deviceInfo?: string;
  /** Absent while they load. */
  flags?: Row[];
  experiments?: Row[];
}

export const MISSING = '—';
export const RELEASE_NOTES_LABEL = 'About this version:';
const SEPARATOR = `\n\n${'-'.repeat(53)}\n\n`;

export const boolText = (value: unknown) => (value ? 'yes' : 'no');
export const line = ([label, value]: Row) => `${label} ${value || MISSING}`;

const forDevelopers = <Item>(facts: Diagnostics, items: Item[]) => (facts.isProduction ? [] : items);

function accountRows(facts: Diagnostics): Row[] {
  return [
    ['Version:', facts.version],
    ['Install version:', facts.installVersion],
    ['Profile ID:', facts.profileId],
    ['User ID:', facts.userId],
    [I18n.t('HELPDESK.LBL_EMAIL'), facts.email],
    [I18n.t('HELPDESK.LBL_SUBSCRIPTIONS'), facts.plans],
  ];
}

export function shownRows(facts: Diagnostics): Row[] {
  return [
    ...accountRows(facts),
    ...forDevelopers<Row>(facts, [
      ['Profile Token:', facts.hasProfileToken],
      ['Firebase Device Token:', facts.deviceToken],
      ['OneSignal - Push Token:', facts.pushServiceToken],
    ]),
    ['OneSignal - User Id:', facts.pushSubscriptionId],
    ['Permissão de push notification:', facts.permission],
    ['Environment:', facts.environment],
    ['API URL:', facts.apiUrl],
  ];
}

export function reportText(facts: Diagnostics): string {
  const block = (title: string, rows: Row[]) => [`> ${title}`, ...rows.map(line)].join('\n');
  const keyed = (rows: Row[] = []) => rows.map(([key, value]): Row => [`${key}:`, value]);
  const deviceTitle = I18n.t('HELPDESK.DEVICE_INFO_TITLE').toUpperCase();

  return [
    block('INFORMAÇÕES GERAIS:', [
      [RELEASE_NOTES_LABEL, facts.releaseNotes],
      ...accountRows(facts),
      ...forDevelopers<Row>(facts, [
        ['Firebase token:', facts.hasIdentityToken],
        ['Firebase Device Token:', facts.deviceToken],
        ['Profile Token:', facts.hasProfileToken],
      ]),
      ['API URL:', facts.apiUrl],
    ]),
    ...(facts.deviceInfo ? [`> ${deviceTitle} ${facts.deviceInfo}`] : []),
    block('PUSH NOTIFICATION:', [
      ['OneSignal - User Id:', facts.pushSubscriptionId],
      ['Notification Permission State:', facts.permission],
    ]),
    ...forDevelopers(facts, [block('REMOTE CONFIG AB TESTS:', keyed(facts.experiments))]),
    block('FEATURE FLAGS STATE:', keyed(facts.flags)),
  ].join(SEPARATOR);
}
