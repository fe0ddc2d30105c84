import { moodReminderTexts } from 'app/config/translations/early/moodReminderTexts';

export const MOODTRACKER_DIARY = {
  ADD_RECORD_BTN: 'Adicionar registro',
  ANALYSIS: {
    ACTIVATE_NOTIFICATIONS: 'Ativar lembrete diário',
    CHART_LABEL_NEGATIVE: 'Difíceis',
    CHART_LABEL_NEUTRAL: 'Neutras',
    CHART_LABEL_POSITIVE: 'Agradáveis',
    CURRENT_WEEK: 'Semana atual',
    DAYS_LABEL: 'dias',
    DAY_LABEL: 'dia',
    EMOTIONAL_CHART: 'Suas emoções, semana a semana',
    FOOTER_MINIMUM_DAYS: 'Registre como você se sente em mais {{days}} {{labelDay}} da semana para ver sua análise.',
    FOOTER_MINIMUM_DAYS_PER_WEEK:
      'Registre como você se sentiu em {{days}} {{labelDay}} da {{week}} para comparar as duas.',
    FOOTER_REGISTER_MORE_DAYS: 'Registre mais {{days}} {{labelDay}} da {{week}} para comparar as duas.',
    FOOTER_REGISTER_DAYS: 'Você registrou suas emoções em {{days}} {{labelDay}} desta semana. Continue no seu ritmo.',
    FOOTER_TOP_WEEK_EMOTIONS: 'As emoções da {{week}} aparecem quando ela tiver dois dias com registro.',
    LAST_WEEK: 'Semana passada',
    MODAL_WEEKLY: {
      BODY: 'Com os registros desta semana, já dá para ver quais emoções mais apareceram e por quê.',
      BUTTON: 'Ver análise',
      TITLE: 'Sua análise da semana está pronta',
    },
    NUMBERS: { 1: 'um', 2: 'dois', 3: 'três', 4: 'quatro', 5: 'cinco', 6: 'seis', 7: 'sete' },
    SPOKEN_BAR: '{{label}}: {{value}}%',
    REASONS_CHART_LABEL_NEGATIVE: 'O que pesou nesta semana',
    REASONS_CHART_LABEL_POSTIVE: 'O que fez bem nesta semana',
    REGISTER_YOUT_EMOTION: 'Registrar emoção',
    TOP_WEEK_EMOTIONS: 'Emoções mais frequentes',
  },
  EMPTY_STATE: {
    ADD_RECORD_BTN: 'Registrar emoção',
    FUTURE_DATE_TEXT: 'Este dia ainda não chegou. Um dia de cada vez.',
    TEXT: 'Ainda não há registros neste dia.',
  },
  MODAL_REMINDER: {
    BODY: 'Escolha um horário e a gente lembra você de registrar como se sente.',
    BUTTON: 'Criar lembrete',
    TITLE: 'Quer um lembrete diário?',
  },
  RECOMMENDATION_MODAL: {
    BUTTON: 'Ver mais profissionais',
    TITLE: 'Conversar pode ajudar a lidar com',
  },
  RECORDS_MODAL_HEADER: '{{week}}, {{day}} de {{month}}',
  NOTE_TITLE: 'Anotações',
  SPOKEN: {
    ONE_RECORD: '1 registro',
    RECORDS: '{{count}} registros',
    RECORDS_SHEET: 'Registros do dia',
    LOADING: 'Carregando registros',
  },
  RECORD_ITEM: '{{emotion}}, às {{time}}',
  RECORD_ITEM_RETROACTIVE: '{{emotion}}, registro feito em {{formattedDate}}',
  SETTINGS: {
    HEADER_TITLE: 'Lembrete diário',
    REMINDER: {
      CHANNEL_DESCRIPTION: 'Lembrete diário para registrar como você se sente',
      CHANNEL_PERMISSION_MODAL: {
        BODY: 'Para receber o lembrete, ative essas notificações nos ajustes do celular.',
        BUTTON: 'Abrir ajustes',
        TITLE: 'As notificações de {{name}} estão desativadas',
      },
      ERROR_MODAL: {
        BODY: 'Algo deu errado ao salvar o horário. Tente de novo.',
        BUTTON: 'Tentar de novo',
        TITLE: 'Não conseguimos criar o lembrete',
      },
      EXACT_ALARM_ERROR: {
        BODY: 'Para avisar na hora certa, permita “Alarmes e lembretes” para o Velmori nos ajustes do celular.',
        BUTTON: 'Tentar de novo',
        TITLE: 'Falta uma permissão',
      },
      NOTIFICATION: {
        ...moodReminderTexts,
      },
      ON_OFF_SWITCH: 'Lembrar todos os dias',
      TIMEPICKER: {
        LABEL: 'Horário',
        PLACEHOLDER: 'Escolha um horário',
      },
      TITLE: 'Escolha um momento tranquilo do dia para registrar como você se sente.',
    },
  },
  TAB_BAR: {
    ANALYSIS: 'Análise',
    HOME: 'Diário de emoções',
    RECORDS: 'Registros',
  },
};
