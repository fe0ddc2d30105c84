import { Environment } from 'app/config/environment/Environment';

export const WELCOME = {
  B2B_ACTIVATION: {
    ACTIVATION_CODE: {
      TITLE: 'Você tem um código de benefício da sua empresa?',
      LABEL: 'Código da empresa',
      PLACEHOLDER_INPUT: 'Digite o código',
      EMPTY: 'Digite o código que sua empresa enviou.',
      INVALID: 'Esse código não parece certo. Confira e tente de novo.',
      WRONG: 'Não encontramos esse código. Confira e tente de novo.',
      ALREADY_ADDED: 'Esse benefício já está na sua conta.',
    },
    VALIDATION_CODE: {
      TITLE: {
        any: 'Qual é o seu código de validação?',
        email: 'Qual é o seu e-mail da empresa?',
        fiscalId: 'Qual é o CPF que você informou à empresa?',
      },
      SUBTITLE: 'É só para confirmar que o benefício é seu.',
      LABEL: 'Seu {{field}}',
      FIELD_LABEL: {
        any: 'código de validação',
        email: 'e-mail da empresa',
        fiscalId: 'CPF',
      },
      EMPTY: 'Preencha este campo para ativar o benefício.',
      INVALID: 'Esse dado não parece certo. Confira e tente de novo.',
      WRONG: 'Não encontramos esse dado na sua empresa. Confira e tente de novo.',
      CODE_USED: 'Esse dado já ativou o benefício em outra conta. Fale com o RH da sua empresa.',
    },
    MESSAGE_INPUT: 'Quem envia o código é o RH da sua empresa.',
    TOAST_BODY_MESSAGE: 'Tudo bem. Pergunte ao RH e ative depois, no seu perfil.',
  },
  FISCAL: {
    FISCAL_ID: {
      TITLE: 'Para começar, qual é o seu CPF?',
      SUBTITLE: 'Ele protege sua conta e vai nos recibos das suas sessões.',
    },
    FOREIGN_FISCAL_ID: {
      TITLE: 'Para começar, qual é o seu documento?',
      SUBTITLE: 'Escolha seu país e digite o número de identificação fiscal que você usa lá.',
    },
    FORM_FIELDS: {
      CPF: 'CPF',
      CPF_INVALID: 'Este CPF não parece certo. Confira os números.',
      FOREIGN: 'Sou de outro país e não tenho CPF',
      NATIONALITY: 'Nacionalidade',
      COUNTRY: 'Escolha o país',
      SEARCH_INPUT_COUNTRY: 'Buscar país',
      FOREIGN_ID: 'Documento fiscal',
    },
    DUPLICATE_FEEDBACK: {
      TITLE: 'Parece que você já tem uma conta',
      DESCRIPTION: 'Se ela é sua, não precisa criar outra.',
      BUTTON: 'Entrar nessa conta',
    },
    ACTION_AFTER_DUPLICATE_FISCAL_ID_ERROR: {
      NOT_HAVE_ACCESS: 'Não consegue entrar nela?',
      RETRIEVE_ACCOUNT: 'Recuperar minha conta',
      RETRIEVE_ACCOUNT_HELPER: 'Suas sessões e seu histórico continuam lá.',
      OR: 'ou',
      CREATE_NEW_ACCOUNT: 'Criar uma conta nova',
      CREATE_NEW_ACCOUNT_POINTS: {
        TEXT_1: 'Nela, o campo “{{fiscalType}}” fica em branco.',
        TEXT_2: 'O histórico da conta antiga não vem junto.',
      },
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
    SUBTITLE: 'Encontre escuta e cuidado para sua saúde emocional, no seu tempo.',
    TERMS: {
      AND: 'e a',
      PRIVACY_POLICY: 'Política de Privacidade',
      PRIVACY_POLICY_URL: Environment.PRIVACY_POLICY_URL,
      TERMS_AND_SERVICES: 'termos do benefício',
      TERMS_OF_USE: 'Termos de Uso',
      TERMS_URL: Environment.TERMS_URL,
      YOUR_COMPANY: 'da empresa.',
      YOU_AGREE_TEXT: 'Ao continuar, você aceita os',
    },
    TITLE: 'Um passo de cada vez',
  },
  NEXT: 'Continuar',
  PERSONAL_DATA: {
    BIRTHDATE: {
      SUBTITLE: 'Cada fase da vida pede um cuidado diferente.',
      TITLE: 'Quando você nasceu?',
    },
    GENDER: {
      CISGENDER_MAN: 'Homem cisgênero',
      CISGENDER_WOMAN: 'Mulher cisgênero',
      FLUID_GENDER: 'Gênero fluido',
      NON_BINARY: 'Pessoa não binária',
      OTHERS: 'Outra identidade',
      PREFER_NOT_INFORM: 'Prefiro não informar',
      SUBTITLE: 'Cisgênero é quem se identifica com o gênero atribuído ao nascer. Tudo bem não dizer.',
      TITLE: 'Com qual gênero você se identifica?',
      TRANS_MAN: 'Homem trans',
      TRANS_WOMAN: 'Mulher trans',
    },
  },
  PHONE: {
    PHONE: {
      COMPLEMENT: ' Vamos enviar um código por SMS para confirmar que ele é seu.',
      INCOMPLETE_ERROR_MESSAGES: 'Parece que faltam números. Confira o DDD e o celular.',
      INPUT_LABEL: 'Número de telefone',
      INPUT_MESSAGE: 'Use um número que receba SMS.',
      INPUT_NAME: 'Celular com DDD',
      SEARCH_INPUT_PLACEHOLDER: 'Buscar país',
      SUBTITLE: 'É por ele que falamos com você sobre suas sessões.',
      TITLE: 'Qual é o seu celular?',
    },
    PHONE_CODE: {
      RESEND_BTN: 'Enviar outro código',
      SUBTITLE: 'Enviamos 6 números por SMS para\n',
      SUBTITLE_PHONE: '{{countryIdd}} {{phoneNumber}}',
      TITLE: 'Qual código você recebeu?',
    },
  },
  PRIVACY_TERMS_POLICY: 'Termos e privacidade',
  PROGRESS: 'Progresso',
  READ_AND_AGREE: 'Li e aceito os termos',
  REASONS_PROFESSIONAL: {
    REASONS: {
      ANOTHER_OPTION: 'Outro assunto',
      LATER: 'Responder depois',
      NOT_SURE: 'Ainda não sei',
      SUBTITLE: 'Escolha quantos assuntos quiser.',
      TITLE: 'Sobre o que você quer conversar?',
    },
  },
  SIGNUP: {
    NAME: {
      TITLE: 'Como você se chama?',
      SUBTITLE: 'Pode ser seu nome social. É assim que vamos falar com você.',
    },
    EMAIL: {
      TITLE: 'Qual é o seu e-mail?',
      SUBTITLE: 'É com ele que você vai entrar no app. Prefira um endereço pessoal, que só você lê.',
    },
    PASSWORD: {
      TITLE: 'Agora, crie uma senha',
      SUBTITLE: 'Use 8 caracteres ou mais, com letra maiúscula, minúscula, número e símbolo.',
    },
    FORM_FIELDS: {
      NAME: 'Nome',
    },
    ERRORS: {
      UPDATE_PROFILE: 'Não conseguimos salvar seu nome. Tente de novo.',
    },
  },
  TERMS_TITLE: 'Termos do benefício',
};
