import type { SubscriptionPlan } from 'app/services/account/Subscription';
import { type PictureName, pictures } from './pictures';

export interface IPlanOffer {
  /** What people type to join; only company plans have one. */
  signUpCode?: string;
  sessionsPerMonth: number;
  /** A "master" plan pays no session itself. Answering its screening adds the plan of this id, which does. */
  planAfterScreening?: string;
  plan: SubscriptionPlan;
}

const TERMS = `## Como funciona o benefício

Você tem até **4 sessões por mês**, pagas no todo ou em parte pela sua empresa. As que você não usar não passam para o mês seguinte.

## O que a empresa vê

Somente números gerais de uso. Ela nunca sabe com quem você conversa, nem sobre o quê.

## Cancelamentos

Você pode remarcar ou cancelar sem custo até 4 horas antes. Depois disso, a sessão conta como usada.

_Termos de demonstração, sem valor legal._`;

const ASKS_EMAIL = { validationField: 'email', validationFieldDescription: 'Qual é o seu e-mail da empresa?' };
const ASKS_CPF = { validationField: 'fiscalId', validationFieldDescription: 'Qual é o seu CPF?' };
const TAKES_DEPENDENTS = { dependentsPlanId: 'horizonte-familia' };
const PERIODIC = { type: 'periodic_subscription', currency: 'BRL' };
/** `maxPrice` is high enough for the psychiatry sessions that a care journey includes. */
const SCREENING = { coordinatedCareType: 'screening', products: [{ rules: [{ maxPrice: 300 }] }] };
const MASTER = { coordinatedCareType: 'master', paymentOnlyWithSub: true, acceptRecurringSchedule: false };
const HAS_TERMS = { acceptTerms: true, acceptanceTermsText: TERMS };

function offer(id: string, name: string, sessions: number, picture: PictureName, more: Partial<SubscriptionPlan>) {
  const imageUrl = pictures.url(picture);
  const plan: SubscriptionPlan = {
    id,
    name,
    type: 'corporate_subscription',
    active: true,
    acceptTerms: false,
    paymentOnlyWithSub: false,
    acceptRecurringSchedule: true,
    imageUrl,
    period: { period: 'month' },
    products: [{ rules: [{ maxPrice: 150 }] }],
    definition: { description: `**${sessions} sessões por mês** por vídeo, com quem você escolher.`, imageUrl },
    ...more,
  };
  return { sessionsPerMonth: sessions, plan };
}

function masterPlan(id: string, name: string, description: string) {
  return offer(id, name, 0, 'heart', { ...MASTER, definition: { description } });
}

/** A membership includes no sessions. */
function membership(id: string, period: string, price: number, description: string) {
  const terms = { type: 'discount_subscription', currency: 'BRL', price, period: { period } };
  const contents = { acceptRecurringSchedule: false, products: [], definition: { description } };
  return offer(id, 'Membro Velmori', 0, 'heart', { ...terms, ...contents });
}

export const PLAN_OFFERS: IPlanOffer[] = [
  { signUpCode: 'EMPRESA10', ...offer('aurora', 'Aurora Alimentos', 2, 'sun', {}) },
  {
    signUpCode: 'EMPRESA20',
    ...offer('horizonte', 'Horizonte Logística', 4, 'compass', { ...ASKS_EMAIL, ...TAKES_DEPENDENTS }),
  },
  { signUpCode: 'EMPRESA30', ...offer('ipe', 'Ipê Engenharia', 4, 'leaf', { ...ASKS_EMAIL, ...HAS_TERMS }) },
  { signUpCode: 'EMPRESA40', ...offer('mare', 'Editora Maré', 4, 'book', HAS_TERMS) },
  {
    signUpCode: 'CUIDADO10',
    planAfterScreening: 'cuidado-sessoes',
    ...masterPlan('cuidado', 'Cuidado Integral', 'Uma **triagem** e uma jornada de cuidado feita para você.'),
  },
  offer('cuidado-sessoes', 'Sessões do Cuidado Integral', 4, 'calendar', SCREENING),
  masterPlan('orienta', 'Programa Orienta', 'Uma **equipe de cuidado** que indica quem vai atender você.'),
  {
    signUpCode: 'CUIDADO20',
    ...offer('acolher', 'Programa Acolher', 4, 'seedling', SCREENING),
  },
  {
    signUpCode: 'CUIDADO30',
    ...offer('raizes', 'Programa Raízes', 4, 'tree', { ...ASKS_CPF, ...HAS_TERMS, ...SCREENING }),
  },
  offer('semanal', 'Plano Semanal', 4, 'calendar', { ...PERIODIC, price: 480 }),
  offer('quinzenal', 'Plano Quinzenal', 2, 'calendar', { ...PERIODIC, price: 260 }),
  membership('membro-mensal', 'month', 14.99, 'Toda a biblioteca, com **cobrança mensal**.'),
  membership('membro-anual', 'year', 99, 'Toda a biblioteca, com **cobrança anual**.'),
];
