import type { Professional } from 'app/services/professionals/Professional';
import { pictures } from './pictures';

const COMMON = {
  currency: 'BRL',
  acceptsHalfHour: false,
  isOnline: false,
  tags: [],
  validatedAt: '2024-02-01T12:00:00Z',
};

function professional<T extends Professional>(details: T) {
  return { ...COMMON, imageUrl: pictures.avatarUrl(details.displayName), ...details };
}

export const PROFESSIONALS = {
  helena: professional({
    id: 101,
    slug: 'helena-martins',
    displayName: 'Helena Martins',
    mainType: 'psychologist',
    license: '06/000101',
    location: { region: 'SP' },
    rating: { value: 4.9, total: 128 },
    realized_sessions: 1240,
    priceOneHour: 140,
    summary: 'Acompanho adultos em fases de ansiedade e mudança. Aqui você pode chegar do jeito que estiver.',
  }),
  rafael: professional({
    id: 102,
    slug: 'rafael-albuquerque',
    displayName: 'Rafael Albuquerque',
    mainType: 'psychologist',
    license: '05/000102',
    location: { region: 'RJ' },
    rating: { value: 4.8, total: 86 },
    realized_sessions: 730,
    priceOneHour: 120,
    summary: 'Trabalho com carreira, cansaço e relações. Gosto de conversas diretas e de passos pequenos.',
  }),
  luana: professional({
    id: 103,
    slug: 'luana-figueiredo',
    displayName: 'Luana Figueiredo',
    mainType: 'nutritionist',
    license: '9/000103',
    location: { region: 'MG' },
    rating: { value: 4.7, total: 54 },
    realized_sessions: 410,
    priceOneHour: 130,
    summary: 'Ajudo você a fazer as pazes com a comida, sem dietas rígidas e sem culpa.',
  }),
  otavio: professional({
    id: 104,
    slug: 'otavio-queiroz',
    displayName: 'Otávio Queiroz',
    mainType: 'psychiatrist',
    license: '000104',
    location: { region: 'PR' },
    rating: { value: 4.9, total: 61 },
    realized_sessions: 520,
    priceOneHour: 280,
    summary: 'Cuido de sono, humor e ansiedade, sempre em parceria com a sua terapia.',
  }),
};
