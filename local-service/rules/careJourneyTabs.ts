import type { JourneyTabSection } from 'app/services/journeys/CareJourney';
import type { JourneyCardWidget } from 'app/services/journeys/JourneyCard';
import { CARE_PLAN } from 'local-service/data/carePlan';
import { OWN_ADDRESS } from 'local-service/http/OWN_ADDRESS';
import type { CareJourney } from './careJourney';
import type { ISession } from './sessionsOf';

interface ICareTab {
  key: string;
  title: string;
  /** Dates are worded for the caller's time zone. */
  sections: (journey: CareJourney, timeZone: string) => JourneyTabSection[];
}

const ACCENTS = { session: '#46DA6B', content: '#DF3CCF', evaluation: '#FDBE08' };
const DONE_TAG = { color: '#0B5D3B', bgColor: '#E1F7EC' };
const MINUTES_TO_ENTER = 15;

const dayOf = (date: Date, timeZone: string) =>
  date.toLocaleDateString('pt-BR', { timeZone, day: 'numeric', month: 'long' });

function momentOf(startsAt: string, timeZone: string): string {
  const date = new Date(startsAt);
  return `${dayOf(date, timeZone)} às ${date.toLocaleTimeString('pt-BR', { timeZone, timeStyle: 'short' })}`;
}

const section = (title: string, widgets: JourneyCardWidget[]): JourneyTabSection => ({
  title,
  cards: widgets.map((widget) => ({ body: { type: 'widget', widget } })),
});

/** Without entries, one card says that there are none. */
const history = (title: string, entries: JourneyCardWidget[]) =>
  section(title, entries.length > 0 ? entries : [{ type: 'HISTORY', data: null }]);

function appointment(session: ISession | undefined, timeZone: string): JourneyCardWidget {
  const card = { type: 'APPOINTMENT', meta: { borderLeftColor: ACCENTS.session } };
  if (!session) {
    return {
      ...card,
      title: 'Agende sua próxima sessão',
      subtitle: 'No horário que for melhor',
      data: null,
      redirectData: { action: 'book_session' },
    };
  }
  const { id, startsAt, professional } = session;
  const isHighlighted = session.minutesSinceStart > -MINUTES_TO_ENTER;
  return {
    ...card,
    title: `${isHighlighted ? 'Entrar na sessão' : 'Sessão'} com ${professional.displayName}`,
    subtitle: momentOf(startsAt, timeZone),
    data: {
      id,
      startsAt,
      isHighlighted,
      completed: false,
      professionalId: professional.id,
      professionalName: professional.displayName,
      professionalPicture: professional.imageUrl,
    },
    redirectData: isHighlighted
      ? { action: 'enter_session', deeplink: `velmori://session/${id}` }
      : { deeplink: 'velmori://my-profile/my-sessions' },
  };
}

const comingSessions = ({ sessions }: CareJourney) => sessions.filter(({ isOver }) => !isOver);

const dueEvaluations = ({ id, evaluations }: CareJourney): JourneyCardWidget[] =>
  evaluations
    .filter(({ isOpen, answeredAt }) => isOpen && !answeredAt)
    .map(({ number }) => ({
      type: 'ACTION',
      title: 'Como você está?',
      subtitle: `${number}ª avaliação · 2 minutos`,
      buttonText: 'Responder',
      data: { isHighlighted: true },
      meta: { borderLeftColor: ACCENTS.evaluation },
      redirectData: {
        action: 'answer_evaluation',
        redirectUrl: `${OWN_ADDRESS}/web/forms/journey-evaluation?journeyId=${id}&itemId=${number}`,
      },
    }));

function openContents({ weeks }: CareJourney): JourneyCardWidget[] {
  const left = weeks.flat().filter(({ isBlocked, finished }) => !isBlocked && !finished).length;
  const subtitle = left === 1 ? 'Falta 1 conteúdo' : `Faltam ${left} conteúdos`;
  const redirectData = { action: 'tab_redirect', tab: 'content' };
  return left > 0
    ? [
        {
          type: 'ACTION',
          title: 'Práticas da semana',
          subtitle,
          buttonText: 'Ver',
          meta: { borderLeftColor: ACCENTS.content },
          redirectData,
        },
      ]
    : [];
}

function prescription(journey: CareJourney, timeZone: string): JourneyCardWidget {
  const { title, path, day, ...professional } = CARE_PLAN.prescription;
  const prescribedAt = journey.dateOfDay(day).toLocaleDateString('pt-BR', { timeZone });
  const data = { ...professional, prescribedAt, tag: { text: 'Válida', ...DONE_TAG } };
  return { type: 'PRESCRIPTION', title, data, redirectData: { redirectUrl: `${OWN_ADDRESS}${path}` } };
}

export const CARE_TABS: ICareTab[] = [
  {
    key: 'overview',
    title: 'Início',
    sections: (journey, timeZone) => [
      section('Próximos passos', [
        appointment(comingSessions(journey)[0], timeZone),
        ...dueEvaluations(journey),
        ...openContents(journey),
      ]),
    ],
  },
  {
    key: 'sessions',
    title: 'Sessões',
    sections: (journey, timeZone) => [
      section(
        'Na agenda',
        [...comingSessions(journey), undefined].map((session) => appointment(session, timeZone)),
      ),
      history(
        'Sessões anteriores',
        journey.sessions
          .filter(({ isOver }) => isOver)
          .reverse()
          .map(({ professional, startsAt }) => ({
            type: 'HISTORY',
            title: professional.displayName,
            data: { startsAt: momentOf(startsAt, timeZone), tag: { text: 'Realizada', ...DONE_TAG } },
          })),
      ),
    ],
  },
  {
    key: 'content',
    title: 'Conteúdos',
    sections: ({ weeks }) =>
      weeks.map((contents, week) =>
        section(
          `Semana ${week + 1}`,
          contents.map((data) => ({ type: 'CONTENT', title: data.title, data })),
        ),
      ),
  },
  {
    key: 'evaluations',
    title: 'Avaliações',
    sections: (journey, timeZone) => [
      section('', [
        {
          type: 'HEADER',
          title: 'Uma pausa para reparar',
          subtitle: 'Suas respostas ajudam a equipe a ajustar o cuidado.',
        },
        ...dueEvaluations(journey),
      ]),
      history(
        'Respondidas',
        journey.evaluations.flatMap(({ number, answeredAt }) =>
          answeredAt
            ? {
                type: 'HISTORY',
                title: `${number}ª avaliação`,
                data: { startsAt: dayOf(answeredAt, timeZone), tag: { text: 'Respondida', ...DONE_TAG } },
              }
            : [],
        ),
      ),
    ],
  },
  {
    key: 'prescriptions',
    title: 'Receitas',
    sections: (journey, timeZone) => [history('', journey.hasPrescription ? [prescription(journey, timeZone)] : [])],
  },
];
