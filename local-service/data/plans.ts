import type { SubscriptionPlan } from 'app/services/account/Subscription';
import { type PictureName, pictures } from './pictures';

export interface IPlanOffer {
  /** What people type to join; only company plans have one. */
  signUpCode?: string;
  sessionsPerMonth: number;
  plan: SubscriptionPlan;
}

const TERMS = `## Como funciona o benefício

Sua empresa paga até **4 sessões por mês**. As que você não usar não passam para o mês seguinte.

## O que a empresa vê

Somente números gerais de uso. Ela nunca sabe com quem você conversa, nem sobre o quê.

## Cancelamentos

Você pode remarcar ou cancelar sem custo até 24 horas antes. Depois disso, a sessão conta como usada.

_Termos de demonstração, sem valor legal._`;

const ASKS_EMAIL = { validationField: 'email', validationFieldDescription: 'Qual é o seu e-mail da empresa?' };
const ASKS_CPF = { validationField: 'fiscalId', validationFieldDescription: 'Qual é o seu CPF?' };
const TAKES_DEPENDENTS = { dependentsPlanId: 'horizonte-familia' };
const PERIODIC = { type: 'periodic_subscription', currency: 'BRL' };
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

/** It includes no sessions. */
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
    ...offer('cuidado', 'Cuidado Integral', 4, 'heart', { coordinatedCareType: 'master', paymentOnlyWithSub: true }),
  },
  {
    signUpCode: 'CUIDADO20',
    ...offer('acolher', 'Programa Acolher', 4, 'seedling', { coordinatedCareType: 'screening' }),
  },
  {
    signUpCode: 'CUIDADO30',
    ...offer('raizes', 'Programa Raízes', 4, 'tree', { ...ASKS_CPF, ...HAS_TERMS, coordinatedCareType: 'screening' }),
  },
  offer('semanal', 'Plano Semanal', 4, 'calendar', { ...PERIODIC, price: 480 }),
  offer('quinzenal', 'Plano Quinzenal', 2, 'calendar', { ...PERIODIC, price: 260 }),
  membership('membro-mensal', 'month', 14.99, 'Toda a biblioteca, com **cobrança mensal**.'),
  membership('membro-anual', 'year', 99, 'Toda a biblioteca, com **cobrança anual**.'),
];
