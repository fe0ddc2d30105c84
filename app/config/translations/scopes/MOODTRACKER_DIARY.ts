import { moodReminderTexts } from 'app/config/translations/early/moodReminderTexts';

export const MOODTRACKER_DIARY = {
  ADD_RECORD_BTN: null,
  ANALYSIS: {
    ACTIVATE_NOTIFICATIONS: null,
    CHART_LABEL_NEGATIVE: null,
    CHART_LABEL_NEUTRAL: null,
    CHART_LABEL_POSITIVE: null,
    CURRENT_WEEK: null,
    DAYS_LABEL: null,
    DAY_LABEL: null,
    EMOTIONAL_CHART: null,
    FOOTER_MINIMUM_DAYS: null,
    FOOTER_REGISTER_DAYS: null,
    FOOTER_TOP_WEEK_EMOTIONS: null,
    LAST_WEEK: null,
    MODAL_WEEKLY: {
      BODY: null,
      BUTTON: null,
      TITLE: null,
    },
    NUMBERS: null,
    REASONS_CHART_LABEL_NEGATIVE: null,
    REASONS_CHART_LABEL_POSTIVE: null,
    REGISTER_YOUT_EMOTION: null,
    TOP_WEEK_EMOTIONS: null,
  },
  EMPTY_STATE: {
    ADD_RECORD_BTN: null,
    FUTURE_DATE_TEXT: null,
    TEXT: null,
  },
  MODAL_REMINDER: {
    BODY: null,
    BUTTON: null,
    TITLE: null,
  },
  RECOMMENDATION_MODAL: {
    BUTTON: null,
    TITLE: null,
  },
  RECORDS_MODAL_HEADER: null,
  RECORD_ITEM: null,
  RECORD_ITEM_RETROACTIVE: null,
  SETTINGS: {
    HEADER_TITLE: null,
    REMINDER: {
      CHANNEL_DESCRIPTION: 'Lembrete diário para registrar como você se sente',
      CHANNEL_PERMISSION_MODAL: {
        BODY: 'Para receber o lembrete, ative essas notificações nos ajustes do celular.',
        BUTTON: 'Abrir ajustes',
        TITLE: 'As notificações de {{name}} estão desativadas',
      },
      ERROR_MODAL: {
        BODY: null,
        BUTTON: null,
        TITLE: null,
      },
      EXACT_ALARM_ERROR: {
        BODY: null,
        BUTTON: null,
        TITLE: null,
      },
      NOTIFICATION: {
        ...moodReminderTexts,
      },
      ON_OFF_SWITCH: null,
      TIMEPICKER: {
        LABEL: null,
        PLACEHOLDER: null,
      },
      TITLE: null,
    },
  },
  TAB_BAR: {
    ANALYSIS: null,
    HOME: null,
    RECORDS: null,
  },
};
