import type { SharedPermission } from 'app/services/data-sharing/dataSharingApi';

/** What somebody can let a professional see. */
export const RECORD_KINDS: SharedPermission['permission'][] = [
  { id: 1, name: 'Diário de emoções', description: 'Como você se sentiu a cada dia, e os motivos que anotou.' },
  { id: 2, name: 'Testes e exercícios', description: 'Os resultados dos testes e exercícios da biblioteca.' },
  { id: 3, name: 'Índice de bem-estar', description: 'Seu resultado mais recente e a evolução da sua jornada.' },
];
