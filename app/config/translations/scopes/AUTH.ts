import { Environment } from 'app/config/environment/Environment';

export const AUTH = {
  NAV_TITLE: 'Sua conta',
  FORM_FIELDS: {
    NAME: 'Nome',
    EMAIL: 'E-mail',
    PASSWORD: 'Senha',
    INVITE: 'Código de convite (opcional)',
  },
  TERMS: {
    YOU_AGREE_TEXT: 'Eu li e concordo com os ',
    TERMS_OF_USE: 'Termos e Condições',
    AND: ' e ',
    PRIVACY_POLICY: 'Política de Privacidade.',
    PRIVACY_POLICY_URL: Environment.PRIVACY_POLICY_URL,
    TERMS_URL: Environment.TERMS_URL,
  },
  SIGNUP: {
    TITLE: 'Que bom que você está aqui!',
    SUBTITLE: 'Cadastre-se e comece sua jornada de autoconhecimento e desenvolvimento pessoal.',
    SIGNUP_INVITE: 'Ainda não tem uma conta?',
    SUBMIT_BTN: 'CRIAR CONTA',
    PROFESSIONAL: {
      INVITE: 'É profissional de saúde?',
      INVITE_CTA: 'Atender pelo Velmori',
    },
    ADD_INVITE_CODE: 'Adicionar código',
    CLEAR_INVITE_CODE: 'Remover código',
  },
  LOGIN: {
    TITLE: 'Que bom que você está aqui!',
    SUBTITLE: 'Informe seu e-mail e senha abaixo:',
    FORGOT_PASSWORD: 'Esqueceu a Senha?',
    SUBMIT_INVITE: 'Já tem uma conta?',
    SUBMIT_BTN: 'Entrar',
    SUBMIT_BTN2: 'ENTRAR',
  },
  INVITE: {
    SOMEBODY: 'Alguém',
    YOUR_COMPANY: 'Sua empresa',
    SIGNUP_SUBMIT_BTN: 'Criar conta',
    LOGIN_SUBMIT_BTN: 'Entrar',
    CONTINUE_SUBMIT_BTN: 'Continuar',
    B2C: {
      PROFESSIONAL: {
        CALLOUT: '{{name}} te convidou para o Velmori!',
      },
      USER: {
        CALLOUT: '{{name}} ofereceu R$50 para você usar na sua primeira sessão!',
        SUB_CALLOUT: 'Faça seu cadastro e inicie sua jornada!',
      },
    },
    B2B: {
      CALLOUT: '{{name}}',
    },
  },
  PROTECTED_ROUTES: {
    ALERT_LOGIN_FAILS: {
      TITLE: 'Falha ao autenticar',
      BODY: 'Esta tela só é acessível para usuários autenticados',
    },
  },
};
