import type { DashboardWidget } from 'app/services/dashboard/DashboardLayout';
import { type PictureName, pictures } from 'local-service/data/pictures';
import { PROFESSIONALS } from 'local-service/data/professionals';
import { OWN_ADDRESS } from 'local-service/http/OWN_ADDRESS';

type More = Partial<DashboardWidget>;

/** `path` is what follows "velmori://" in an app link. The id is also the widget's name in events. */
export function widget(id: string, type: string, path?: string, more: More = {}): DashboardWidget {
  const action = path && `velmori://${path}`;
  return { id, slug: id, type, action, ...more, meta: { widgetAlias: id, ...more.meta } };
}

export const numbered = (widgets: DashboardWidget[]) => widgets.map((entry, position) => ({ ...entry, position }));

export const group = (id: string, more: More, members: DashboardWidget[]) =>
  widget(id, 'GROUP', undefined, { ...more, widgets: numbered(members) });

export const shortcut = (id: string, title: string, path: string, iconName: string, description?: string) =>
  widget(id, 'SHORTCUT', path, { title, description, meta: { iconName } });

const illustrated = (
  id: string,
  path: string,
  title: string,
  description: string,
  name: PictureName,
  bgColor: string,
) =>
  widget(id, 'ILLUSTRATION_CARD', path, {
    title,
    description,
    meta: { header: { bgColor, imageUrl: pictures.url(name, 'plain') } },
  });

/** The widgets that are the same for everybody who gets them. */
export const FIXED = {
  shortcuts: group('shortcuts', { direction: 'COLUMN' }, [
    shortcut('sessions', 'Sessões', 'my-profile/my-sessions', 'calendar'),
    shortcut('journeys', 'Jornadas', 'journeys', 'list-check'),
    shortcut('diary', 'Diário', 'diary', 'mood-smile'),
    widget('library', 'SHORTCUT', 'library', { title: 'Biblioteca', meta: { icon: 'book', size: 'xlarge' } }),
    widget('sos', 'SHORTCUT', 'sos', { title: 'SOS', meta: { icon: 'urgent', size: 'xlarge' } }),
  ]),
  explore: group('explore', { title: 'Por onde seguir', direction: 'CAROUSEL', amount: null }, [
    illustrated('match', 'matchmaking', 'Terapia', 'Com quem falar', 'compass', '#FFE9E4'),
    illustrated('sleep', 'journey/22', 'Sono', 'Noites tranquilas', 'moon', '#D9D0FA'),
    illustrated('gratitude', 'content/54', 'Exercício', 'Olhar para o dia', 'pencil', '#FFF4D9'),
    illustrated('urgent-care', 'sos', 'Apoio', 'Ajuda imediata', 'heart', '#E6F6F4'),
  ]),
  findProfessional: widget('appointment', 'APPOINTMENT', 'main/search-professionals', {
    title: 'Encontre quem cuida de você',
  }),
  activateBenefit: shortcut(
    'corporate_benefit_card',
    'Ative o benefício da sua empresa',
    'post-onboarding/form',
    'gift',
    'Falta pouco para você usar as suas sessões.',
  ),
  referral: widget('medical-referral', 'PICTURE_CARD', `professional/${PROFESSIONALS.otavio.slug}`, {
    title: 'Conheça {{professionalName}}',
    description: 'Uma consulta de psiquiatria pode somar ao seu cuidado.',
    data: {
      expertise: 'Psiquiatria',
      professionalName: PROFESSIONALS.otavio.displayName,
      pictureUrl: PROFESSIONALS.otavio.imageUrl,
      linkText: 'Entender a indicação',
    },
    meta: { defaults: { pictureUrl: pictures.url('chat') }, layout: { picture: { position: 'left' } } },
  }),
  mood: widget('mood', 'MOOD_TRACKER', 'moodtracker'),
  omvi: widget('omvi', 'ANSWER_OMVI', 'omvi/survey'),
  createJourney: widget('create-journey', 'CREATE_JOURNEY', 'omvi/survey'),
  orlin: widget('orlin', 'ORLIN', 'orlin'),
  dailyTip: widget('daily-tip', 'DAILY_TIP', 'content/1', { description: 'Uma leitura curta para hoje' }),
  feedback: widget('feedback', 'FEEDBACK_BANNER', 'survey/feedback-form'),
  recurringSurvey: widget('recurring-survey', 'RECURRING_SCHEDULE', 'survey/recurring-schedule-form'),
  continuity: widget('continuity', 'CONTINUITY_PLAN', 'main/search-professionals'),
  banner: widget('general_banner', 'GENERAL_BANNER', 'journey/21', {
    title: 'Sete passos para a calma',
    meta: { imageUrl: `${OWN_ADDRESS}/web/static/dashboard/banner.svg` },
  }),
};

export const checkUp = (lastResponseAt?: string) =>
  widget('check-up', 'POPULATION_MAPPING', undefined, { data: { lastResponseAt } });

export const workplaceSurvey = (companyName: string) =>
  widget('nr1', 'NR1', 'nr1/form', {
    title: 'Pesquisa sobre o trabalho',
    description: 'Convite de',
    data: {
      invite: { company: { name: companyName } },
      internalCard: {
        title: 'Como é trabalhar aqui?',
        description: 'Suas respostas ajudam a empresa a cuidar do ambiente de trabalho.',
        note: 'A empresa vê somente números gerais.',
      },
      actionButton: { label: 'Responder à pesquisa', variant: 'solid' },
    },
  });
