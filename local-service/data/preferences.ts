import type { NotificationPreferences } from 'app/services/notifications/NotificationPreferences';

const BOTH = { push: true, email: true };

export const DEFAULT_PREFERENCES: NotificationPreferences = {
  general: BOTH,
  categories: [
    {
      id: 'sessions',
      name: 'Sessões',
      subTitle: 'Lembretes e mudanças nos seus horários',
      channels: BOTH,
      subCategories: [
        { id: 'reminders', name: 'Lembretes', subTitle: 'Um dia antes e perto do início', channels: BOTH },
        { id: 'changes', name: 'Mudanças de horário', subTitle: 'Remarcações e cancelamentos', channels: BOTH },
        { id: 'receipts', name: 'Pagamentos e recibos', channels: { push: false, email: true } },
      ],
    },
    { id: 'messages', name: 'Mensagens', subTitle: 'Quando quem cuida de você escrever', channels: BOTH },
    {
      id: 'self-care',
      name: 'Autocuidado',
      subTitle: 'Para os dias entre as sessões',
      channels: BOTH,
      subCategories: [
        { id: 'contents', name: 'Conteúdos para você', channels: BOTH },
        { id: 'diary', name: 'Resumo semanal do diário', channels: { push: true, email: false } },
      ],
    },
    { id: 'news', name: 'Novidades', subTitle: 'Novos recursos e ofertas', channels: { push: false, email: true } },
  ],
};
