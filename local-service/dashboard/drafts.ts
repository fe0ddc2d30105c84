import type { DashboardLayout } from 'app/services/dashboard/DashboardLayout';
import type { DashboardDraft } from 'app/services/dashboard/DashboardService';
import { DashboardWidgetTypesName } from 'app/services/dashboard/DashboardWidgetTypesName';
import type { ModalPresentation } from 'app/services/dashboard/ModalPresentation';
import type { IAccount } from 'local-service/data/people';
import { PROFESSIONALS } from 'local-service/data/professionals';
import { OWN_ADDRESS } from 'local-service/http/OWN_ADDRESS';
import type { Service } from 'local-service/Service';
import { layoutOf } from './composeHome';
import * as personal from './personalWidgets';
import { checkUp, FIXED, group, shortcut, widget, workplaceSurvey } from './widgets';

interface IDraft extends DashboardDraft {
  compose(service: Service, account: IAccount): DashboardLayout;
}

const { id: professionalId, displayName: professionalName, imageUrl: professionalPicture } = PROFESSIONALS.luana;
const LUANA = { professionalId, professionalName, professionalPicture };

/** Samples of widgets that may not apply to the person who looks at the draft. */
const SAMPLES = {
  invite: widget('session-invite', 'SESSION_INVITE', 'my-profile/my-sessions', { data: { count: 2, invite: LUANA } }),
  recurrence: widget('activate-recurrence', 'ACTIVATE_RECURRENCE', 'recurrence/activation', {
    data: { appointment: LUANA },
  }),
  journey: widget('journey-progress', 'JOURNEY_PROGRESS', undefined, { data: { screening: { answered: false } } }),
  activities: widget('activities', 'ACTION_PLANS_ACTIVITIES', undefined, {
    title: 'Suas atividades',
    data: {
      activities: [
        {
          id: 0,
          title: 'Uma atividade de exemplo',
          orientation: 'Ninguém a pediu, então não dá para concluir.',
          professional: { name: professionalName },
        },
      ],
    },
  }),
  tiles: group('tiles', { title: 'Atalhos', direction: 'GRID', amount: 3 }, [
    shortcut('benefits', 'Meus benefícios', 'benefits', 'gift'),
    shortcut('plans', 'Meus planos', 'subscriptions', 'coin'),
    shortcut('chat', 'Minhas conversas', 'chat', 'messages'),
  ]),
};

const MODAL: ModalPresentation = {
  id: 'library-news',
  layout: { size: 'full-screen' },
  content: { type: 'html', url: `${OWN_ADDRESS}/web/modal` },
  trackers: Object.fromEntries(
    ['seen', 'close', 'deeplink', 'like'].map((key) => [key, { name: `library_news_${key}` }]),
  ),
};

/** Oldest first. The link "admin-manager" lets anybody who is signed in look at them. */
export const DRAFTS: IDraft[] = [
  {
    id: 'all-kinds',
    name: 'Todos os widgets',
    createdBy: 'Igor Sampaio',
    compose: (service, account) =>
      layoutOf([
        personal.nextSession(service, account),
        personal.sessionInvite(service, account) ?? SAMPLES.invite,
        personal.recurrenceOffer(service, account) ?? SAMPLES.recurrence,
        personal.journeyBeingBuilt(service, account) ?? SAMPLES.journey,
        personal.journeyWidget('care-journey', 'journeys', 'Sua jornada de cuidado', 40),
        personal.openActivities(service, account) ?? SAMPLES.activities,
        personal.moodHistory(service, account),
        personal.suggestedContents(service, account),
        personal.onlineNow(),
        workplaceSurvey('Aurora Alimentos'),
        checkUp(),
        SAMPLES.tiles,
        ...Object.values(FIXED).filter((entry) => entry !== FIXED.shortcuts && entry !== FIXED.findProfessional),
      ]),
  },
  {
    id: 'bare-records',
    name: 'Registros incompletos',
    createdBy: 'Igor Sampaio',
    compose: () =>
      layoutOf([
        widget('unknown', 'NOT_YET_INVENTED'),
        widget('broken', 'ACTION_PLANS_ACTIVITIES', undefined, { data: { activities: 7 } }),
        ...Object.values(DashboardWidgetTypesName).map((type) => ({ id: type, type })),
      ]),
  },
  {
    id: 'with-modal',
    name: 'Com aviso em tela cheia',
    createdBy: 'Igor Sampaio',
    compose: (service, account) =>
      layoutOf([personal.nextSession(service, account), { ...FIXED.mood, data: { modals: [MODAL] } }]),
  },
];
