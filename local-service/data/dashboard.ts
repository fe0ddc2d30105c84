import type { LibraryContent } from 'app/services/content/LibraryContent';
import type { DashboardDraft } from 'app/services/dashboard/DashboardService';

export const DRAFT_VERSIONS: DashboardDraft[] = [
  { id: 'draft-1', name: 'Conteúdos primeiro', createdBy: 'Igor Sampaio' },
];

function widget(id: string, type: string, title: string, path: string, more: { meta?: object; data?: object } = {}) {
  return { id, slug: id, type, title, action: `velmori://${path}`, ...more, meta: { widgetAlias: id, ...more.meta } };
}

const shortcut = (id: string, title: string, path: string, iconName: string) =>
  widget(id, 'SHORTCUT', title, path, { meta: { iconName } });

const SHORTCUTS = {
  id: 'shortcuts',
  type: 'GROUP',
  direction: 'COLUMN',
  amount: 3,
  widgets: numbered([
    shortcut('sessions', 'Sessões', 'my-profile/my-sessions', 'calendar'),
    shortcut('diary', 'Diário', 'diary', 'mood-smile'),
    shortcut('bookmarks', 'Favoritos', 'bookmarks', 'heart'),
  ]),
};

interface IDashboardFacts {
  appointment?: object;
  contents: LibraryContent[];
  isDraft: boolean;
}

export function composeDashboard({ appointment, contents, isDraft }: IDashboardFacts) {
  const session = appointment
    ? widget('appointment', 'APPOINTMENT', 'Sua próxima sessão', 'my-profile/my-sessions', { data: { appointment } })
    : widget('appointment', 'APPOINTMENT', 'Encontre quem cuida de você', 'main/search-professionals');
  const mood = widget('mood', 'MOOD_TRACKER', 'Como você está hoje?', 'moodtracker');
  const library = widget('contents', 'CONTENT', 'Para o seu momento', 'library', { data: { contents } });
  return {
    header: { widgets: numbered([SHORTCUTS]) },
    body: { widgets: numbered(isDraft ? [library, session, mood] : [session, mood, library]) },
  };
}

function numbered(widgets: object[]) {
  return widgets.map((entry, position) => ({ ...entry, position }));
}
