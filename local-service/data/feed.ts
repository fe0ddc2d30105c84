import type { NotificationFeedItem } from 'app/services/notification-feed/NotificationFeedItem';
import { OWN_ADDRESS } from 'local-service/http/OWN_ADDRESS';
import { MINUTE_MS } from 'local-service/rules/durations';
import { type PictureName, pictures } from './pictures';
import { PROFESSIONALS } from './professionals';

type FeedMessage = Omit<NotificationFeedItem, 'id' | 'createdAt' | 'seen' | 'interacted'>;

interface IFeedRecord {
  userId: string;
  item: NotificationFeedItem;
}

const { helena, rafael, luana, otavio } = PROFESSIONALS;
const HOUR = 60;
const DAY = 24 * HOUR;

function message(actionTracker: string, picture: PictureName, path: string, title: string, description: string) {
  const link = `velmori://${path}`;
  return { actionTracker, title, description, link, image: pictures.url(picture), openType: { app: 'deeplink' } };
}

function recommendation(professional: typeof luana, title: string, description: string): FeedMessage {
  const { slug, mainType, displayName, imageUrl } = professional;
  return {
    ...message('cross_utilization', 'heart', `professional/${slug}`, title, description),
    image: imageUrl,
    parameters: { professionalTypeRecommendation: mainType, professionalName: displayName, image: imageUrl },
  };
}

const booked = (name: string) =>
  message(
    'session_booked',
    'calendar',
    'my-profile/my-sessions',
    'Sessão confirmada',
    `Seu horário com ${name} está reservado.`,
  );
const afterSession = (appointmentId: number) =>
  message(
    'session_insights',
    'sparkles',
    `session-insights?appointmentId=${appointmentId}`,
    'Como foi sua sessão?',
    'Anote o que ficou da conversa enquanto ainda está na memória.',
  );
const mood = message(
  'mood_reminder',
  'calm',
  'moodtracker',
  'Como você está hoje?',
  'Registrar seu humor leva menos de um minuto.',
);
const weekly = message(
  'mood_analysis',
  'sun',
  'diary/analysis',
  'Sua semana em resumo',
  'Veja o que mais apareceu no seu diário.',
);
const sleep = message(
  'content',
  'moon',
  'content/3/noites-mais-tranquilas',
  'Noites mais tranquilas',
  'Pequenos hábitos que avisam ao corpo que o dia acabou.',
);
const breathe = message(
  'content',
  'leaf',
  'content/2/pausa-para-respirar',
  'Uma pausa para respirar',
  'Um exercício simples para quando os pensamentos aceleram.',
);
const lighterDays = message(
  'journey',
  'seedling',
  'journey/20',
  'Dias mais leves',
  'Três leituras curtas para fazer no seu ritmo.',
);
const settings = message(
  'settings',
  'compass',
  'notification/settings',
  'Avisos do seu jeito',
  'Escolha o que você quer receber, e por onde.',
);

const privacy: FeedMessage = {
  ...message('privacy', 'book', '', 'O que você conta fica entre vocês', 'Saiba como cuidamos dos seus dados.'),
  link: `${OWN_ADDRESS}/web/politica-de-privacidade`,
  openType: { app: 'browser' },
};

// Older messages have no title.
const firstSession: FeedMessage = {
  description: 'Vai fazer terapia pela primeira vez? Veja como costuma ser essa conversa.',
  link: 'velmori://content/1/primeira-sessao',
  image: pictures.url('chat'),
};

const journeyRating = (journeyId: number, journeyType: string): FeedMessage => ({
  ...message(
    'journey_rating',
    'sparkles',
    `journey-survey/${journeyId}`,
    'Você concluiu uma jornada',
    'Conte como foi. Sua opinião ajuda a cuidar de outras pessoas.',
  ),
  openType: { app: 'modal' },
  parameters: { journeyType },
});

export const WELCOME_MESSAGE: FeedMessage = message(
  'welcome',
  'heart',
  'main/search-professionals',
  'Boas-vindas ao Velmori',
  'Que bom ter você aqui. Quando quiser, conheça quem pode cuidar de você.',
);

/** Minutes ago and message, the newest first. What came in the last day is still unseen. */
const MESSAGES_BY_USER: Record<string, [number, FeedMessage][]> = {
  ana: [
    [
      25,
      message(
        'session_reminder',
        'calendar',
        'my-profile/my-sessions',
        'Sua sessão é amanhã às 15:00',
        `${helena.displayName} espera por você. Separe um lugar tranquilo.`,
      ),
    ],
    [
      3 * HOUR,
      {
        ...message('chat', 'chat', `chat/${helena.id}`, 'Helena enviou uma mensagem', 'Toque para ler e responder.'),
        image: helena.imageUrl,
      },
    ],
    [20 * HOUR, mood],
    [
      2 * DAY,
      recommendation(luana, 'Cuidado também à mesa', 'Alimentação e humor andam juntos. Conheça Luana, nutricionista.'),
    ],
    [3 * DAY, sleep],
    [4 * DAY, journeyRating(300, 'LIFE_QUALITY')],
    [5 * DAY, booked(helena.displayName)],
    [6 * DAY, afterSession(503)],
    [7 * DAY, weekly],
    [8 * DAY, privacy],
    [10 * DAY, breathe],
    [12 * DAY, booked(helena.displayName)],
    [13 * DAY, afterSession(502)],
    [16 * DAY, lighterDays],
    [19 * DAY, booked(helena.displayName)],
    [20 * DAY, afterSession(501)],
    [22 * DAY, firstSession],
    [24 * DAY, booked(helena.displayName)],
    [35 * DAY, settings],
    [40 * DAY, WELCOME_MESSAGE],
  ],
  bruno: [
    [2 * HOUR, booked(rafael.displayName)],
    [
      2 * DAY,
      message(
        'content',
        'briefcase',
        'content/4/limites-no-trabalho',
        'Limites no trabalho, sem culpa',
        'Como dizer "agora não" e preservar a sua energia.',
      ),
    ],
    [4 * DAY, afterSession(506)],
    [
      12 * DAY,
      message(
        'benefit',
        'compass',
        'benefits',
        'Seu benefício foi renovado',
        'A Horizonte Logística oferece 4 sessões neste mês.',
      ),
    ],
    [60 * DAY, WELCOME_MESSAGE],
  ],
  carla: [
    [
      5 * HOUR,
      message(
        'benefit',
        'briefcase',
        'benefits',
        'Falta pouco para usar seu benefício',
        'Informe seu e-mail da empresa para liberar as sessões.',
      ),
    ],
    [3 * DAY, WELCOME_MESSAGE],
  ],
  diego: [
    [
      8 * HOUR,
      message(
        'benefit',
        'book',
        'benefits',
        'Os termos do seu benefício chegaram',
        'Leia com calma e aceite para começar a agendar.',
      ),
    ],
    [4 * DAY, firstSession],
    [5 * DAY, WELCOME_MESSAGE],
  ],
  elisa: [
    [
      HOUR,
      message(
        'journey',
        'seedling',
        'journeys/coordinatedCare/Cuidando%20da%20ansiedade/301',
        'Sua jornada continua',
        'Há uma nova etapa para quando você quiser.',
      ),
    ],
    [
      18 * HOUR,
      recommendation(
        otavio,
        'Mais uma pessoa no seu cuidado',
        'Otávio, psiquiatra, pode acompanhar você junto com a terapia.',
      ),
    ],
    [2 * DAY, afterSession(509)],
    [6 * DAY, breathe],
    [14 * DAY, journeyRating(299, 'TMC')],
    [45 * DAY, WELCOME_MESSAGE],
  ],
  gabriela: [
    [2 * DAY, mood],
    [
      12 * DAY,
      message(
        'subscription',
        'calendar',
        'subscriptions',
        'Seu Plano Semanal começou',
        'Você tem 4 sessões para usar neste mês.',
      ),
    ],
    [20 * DAY, WELCOME_MESSAGE],
  ],
};

export function seedFeed(now: Date): IFeedRecord[] {
  let id = 0;
  return Object.entries(MESSAGES_BY_USER).flatMap(([userId, messages]) =>
    messages.map(([minutesAgo, content]) => {
      const createdAt = new Date(now.getTime() - minutesAgo * MINUTE_MS).toISOString();
      return { userId, item: { id: ++id, createdAt, seen: minutesAgo >= DAY, interacted: false, ...content } };
    }),
  );
}
