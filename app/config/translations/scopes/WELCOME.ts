import { Environment } from 'app/config/environment/Environment';

export const WELCOME = {
  B2B_ACTIVATION: {
    ACTIVATION_CODE: {
      ALREADY_ADDED: 'Esse benefício já está na sua conta.',
      EMPTY: 'Digite o código da sua empresa.',
      INVALID: 'Esse código não parece certo. Confira e tente de novo.',
      WRONG: 'Não encontramos esse código. Confira com a sua empresa e tente de novo.',
      LABEL: null,
      PLACEHOLDER_INPUT: null,
      TITLE: null,
    },
    MESSAGE_INPUT: null,
    TOAST_BODY_MESSAGE: null,
    VALIDATION_CODE: {
      CODE_USED: 'Esse dado já foi usado em outra conta. Fale com a sua empresa.',
      EMPTY: 'Preencha este campo para ativar o benefício.',
      INVALID: 'Esse dado não parece certo. Confira e tente de novo.',
      WRONG: 'Não encontramos esse dado no cadastro da sua empresa. Confira e tente de novo.',
      LABEL: null,
    },
  },
  FISCAL: {
    ACTION_AFTER_DUPLICATE_FISCAL_ID_ERROR: {
      CREATE_NEW_ACCOUNT: null,
      CREATE_NEW_ACCOUNT_POINTS: {
        TEXT_1: null,
        TEXT_2: null,
      },
      NOT_HAVE_ACCESS: null,
      OR: null,
      RETRIEVE_ACCOUNT: null,
      RETRIEVE_ACCOUNT_HELPER: null,
    },
    DUPLICATE_FEEDBACK: {
      BUTTON: null,
      DESCRIPTION: null,
      TITLE: null,
    },
    FISCAL_ID: {
      SUBTITLE: null,
      TITLE: null,
    },
    FOREIGN_FISCAL_ID: {
      SUBTITLE: null,
      TITLE: null,
    },
    FORM_FIELDS: {
      COUNTRY: null,
      CPF: null,
      FOREIGN: null,
      FOREIGN_ID: null,
      NATIONALITY: null,
      SEARCH_INPUT_COUNTRY: null,
    },
  },
  HOME: {
    BENEFIT_ACTIVATION: 'Ativar benefício',
    CREATE_ACCOUNT: 'Criar conta',
    LOGIN: 'Já tenho conta',
    LOGO: 'Velmori',
    SLIDER: {
      SUBTITLE_1: 'Terapia, conteúdos e exercícios em um só lugar, para você usar no seu ritmo.',
      SUBTITLE_2: 'Escolha quem vai cuidar de você e converse por vídeo, de onde estiver.',
      SUBTITLE_3: 'Registre como você está, dia a dia, e perceba aos poucos o que faz bem.',
      TITLE_1: 'Um espaço só seu',
      TITLE_2: 'Alguém para ouvir você',
      TITLE_3: 'Todo sentimento cabe aqui',
    },
    SUBTITLE: 'Encontre escuta e cuidado para a sua saúde emocional, no seu tempo.',
    TERMS: {
      AND: 'e a',
      PRIVACY_POLICY: 'Política de Privacidade',
      PRIVACY_POLICY_URL: Environment.PRIVACY_POLICY_URL,
      TERMS_AND_SERVICES: null,
      TERMS_OF_USE: 'Termos de Uso',
      TERMS_URL: Environment.TERMS_URL,
      YOUR_COMPANY: null,
      YOU_AGREE_TEXT: 'Ao continuar, você aceita os',
    },
    TITLE: 'Um passo de cada vez',
  },
  NEXT: null,
  PERSONAL_DATA: {
    BIRTHDATE: {
      SUBTITLE: null,
      TITLE: null,
    },
    GENDER: {
      CISGENDER_MAN: null,
      CISGENDER_WOMAN: null,
      FLUID_GENDER: null,
      NON_BINARY: null,
      OTHERS: null,
      PREFER_NOT_INFORM: null,
      SUBTITLE: null,
      TITLE: null,
      TRANS_MAN: null,
      TRANS_WOMAN: null,
    },
  },
  PHONE: {
    PHONE: {
      COMPLEMENT: null,
      INCOMPLETE_ERROR_MESSAGES: null,
      INPUT_MESSAGE: null,
      INPUT_NAME: null,
      SEARCH_INPUT_PLACEHOLDER: null,
      SUBTITLE: null,
      TITLE: null,
    },
    PHONE_CODE: {
      RESEND_BTN: null,
      SUBTITLE: null,
      SUBTITLE_PHONE: null,
      TITLE: null,
    },
  },
  PRIVACY_TERMS_POLICY: null,
  READ_AND_AGREE: null,
  REASONS_PROFESSIONAL: {
    REASONS: {
      ANOTHER_OPTION: null,
      NOT_SURE: null,
      SUBTITLE: null,
      TITLE: null,
    },
  },
  SIGNUP: {
    EMAIL: {
      SUBTITLE: null,
      TITLE: null,
    },
    ERRORS: {
      UPDATE_PROFILE: null,
    },
    FORM_FIELDS: {
      NAME: null,
    },
    NAME: {
      SUBTITLE: null,
      TITLE: null,
    },
    PASSWORD: {
      SUBTITLE: null,
      TITLE: null,
    },
  },
  TERMS_TITLE: null,
};
