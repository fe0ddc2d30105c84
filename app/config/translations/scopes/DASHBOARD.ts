import { dashboardHeaderTexts } from 'app/config/translations/early/dashboardHeaderTexts';

export const DASHBOARD = {
  HEADER: dashboardHeaderTexts,
  OFFLINE: {
    TITLE: 'Você está sem conexão',
    MESSAGE: 'Suas sessões e seus conteúdos aparecem aqui assim que a internet voltar.',
  },
  FAILED: 'Não conseguimos atualizar seu início.',
  MODAL: {
    PAGE: 'Mensagem do Velmori',
  },
  WIDGETS: {
    ACTIVATE_RECURRENCE: {
      SUBTITLE: 'Toda semana com {{professionalName}}',
      TITLE: 'Garanta o seu horário',
    },
    CONTINUITY_PLAN: {
      SUBTITLE: 'Siga com quem já cuida de você, por um valor que cabe no seu mês.',
      TITLE: 'Seu cuidado pode continuar',
    },
    CREATE_JOURNEY: {
      BUTTON: 'Criar minha jornada',
      SUBTITLE: 'Pequenos passos, no seu ritmo.',
      TITLE: 'Uma jornada só sua',
    },
    DAILY_TIPS: {
      BUTTON_TEXT: 'Uma ideia simples para hoje',
      LINK_TITLE: 'Dica do dia',
      NAV_TITLE: 'Dica do dia',
    },
    FEEDBACK_BANNER: {
      DESCRIPTION: 'Responda em dois minutos e ajude a melhorar o app.',
      LINK_TITLE: 'Sua opinião conta',
      SURVEY: {
        NAV_TITLE: 'Sua opinião',
      },
    },
    GENERAL_BANNER: {
      ACCESSIBILITY_LABEL: 'Abrir o destaque',
    },
    ILLUSTRATION_CARD: {
      ACCESSIBILITY_LABEL: 'Ver {{title}}',
    },
    MOODTRACKER: {
      BUTTON_TEXT: 'Registrar emoção',
      LINK_TITLE: 'Como você está hoje?',
    },
    MOODTRACKER_HISTORY: {
      CHART: 'Gráfico das suas emoções nos últimos dias',
      LINK_TITLE: 'Começar meu diário',
      REGISTER_NOW: 'Registrar agora',
      SUBTITLE: 'Registre o que você sente e veja aqui como foi a sua semana.',
    },
    OMVI: {
      LINK_TITLE: 'Como vai o seu bem-estar?',
    },
    ONLINE_SESSION: {
      SUBTITLE: '{{count}} online neste momento',
      TITLE: 'Precisa conversar?\\nFale agora',
    },
    ORLIN: {
      VARIANT_A: {
        TITLE: 'O que dizem os seus sonhos?',
      },
      VARIANT_B: {
        TITLE: 'Qual terapia combina com você?',
      },
      VARIANT_C: {
        RIGHT_SUB_TITLE: 'e receba uma sugestão',
        TITLE: 'Quer uma meditação para agora?',
      },
      VARIANT_D: {
        TITLE: 'Dicas para lidar com a ansiedade',
      },
      VARIANT_DEFAULT: {
        SUB_TITLE: 'Converse a qualquer hora',
        TITLE: 'Orlin está aqui para ouvir você',
      },
      VARIANT_SUB_TITLE: {
        LEFT: 'Converse com ',
        MIDDLE: 'Orlin',
        RIGHT: 'e descubra',
      },
    },
    POPULATION_MAPPING: {
      FIRST_TITLE: 'Faça o seu\\ncheck-up emocional',
      NEXT_TITLE: 'Hora de refazer o\\ncheck-up emocional',
      SUBTITLE: 'Leva cerca de cinco minutos',
    },
    RECURRING_SCHEDULE: {
      DESCRIPTION: 'Conte o que você acha de ter um horário fixo.',
      LINK_TITLE: 'Toda semana?',
      SURVEY: {
        NAV_TITLE: 'Sessões recorrentes',
      },
    },
    SESSION_INVITE: {
      CTA: 'Ver e responder',
      GREETING: 'Olá, {{firstName}}!',
      GREETING_WITHOUT_NAME: 'Olá!',
      MESSAGE: 'Separei um horário para a gente conversar. Confirme se ele funciona para você.',
      SUBTITLE: 'De {{professionalName}}',
      TITLE: 'Convite para sessão',
      SEVERAL: {
        CTA: 'Ver os {{count}} convites',
        MESSAGE: 'Separei {{count}} horários para a gente conversar. Confirme se eles funcionam para você.',
        TITLE: '{{count}} convites para sessão',
      },
    },
    SHORTCUTS: {
      ACCESSIBILITY_LABEL: 'Atalho: {{title}}',
    },
  },
};
