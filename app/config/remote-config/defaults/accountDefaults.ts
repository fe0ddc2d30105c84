import { Environment } from 'app/config/environment/Environment';
import { ClausesList } from 'app/config/tables/ClausesList';
import type { SupportPageConfig } from 'app/config/tables/SupportPageConfig';
import { TalkChatRemoteConfig } from 'app/config/tables/TalkChatRemoteConfig';

const supportPage: SupportPageConfig = {
  title: 'Ajuda',
  baseUrl: `${Environment.APP_URL_WEB}/chat-help/?webview=true`,
  themeColor: 'light',
};

export const accountDefaults = {
  /** Seconds. */
  CONTEXT_MIN_UPDATE_INTERVAL: 10,
  /** Seconds. */
  CONTEXT_PING_BACK_TIMEOUT: 2,
  TALK_CHAT_CONFIG: TalkChatRemoteConfig,
  /** Minutes. */
  CHAT_UNREAD_MESSAGES_CHECK_INTERVAL: 5,
  ORLIN_DIALOG_URL: `${Environment.APP_URL_WEB}/orlin`,
  ORLIN_APPLY_LANDING_URL: `${Environment.APP_URL_WEB}/site/orlin`,
  SUPPORT_PAGE_CONFIG: supportPage,
  DATA_SHARING_FAQ_URL: `${Environment.HELP_CENTER_URL}/faq/compartilhando-meus-registros-com-os-especialistas`,
  DELETE_ACCOUNT_INFO_CLAUSES: ClausesList,
  COMPLETE_PROFILE_CTA_ENABLED: false,
  REFERRAL_EXPLANATION_TITLE: 'SEUS AMIGOS GANHAM \nR$ 50,00 E VOCÊ TAMBÉM!',
  REFERRAL_EXPLANATION_MESSAGE_PREFIX:
    'Eles ganham R$ 50,00 na primeira sessão e você ganha R$ 50,00 para a sua próxima sessão 💃🕺\n\nBasta seus amigos colocarem',
  REFERRAL_EXPLANATION_MESSAGE_SUFFIX: 'no campo "adicionar código" no cadastro e automaticamente ganham R$ 50,00',
  REFERRAL_EXPLANATION_CTA_BUTTON: 'Compartilhar agora',
};
