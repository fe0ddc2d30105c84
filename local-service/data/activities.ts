import { OWN_ADDRESS } from 'local-service/http/OWN_ADDRESS';
import { PROFESSIONALS } from './professionals';

/** A task of an action plan, set by a professional. */
interface IActivityRecord {
  id: number;
  userId: string;
  professionalId: number;
  title: string;
  orientation: string;
  links: string[];
  isCompleted?: boolean;
}

export function seedActivities(): IActivityRecord[] {
  const { helena, rafael } = PROFESSIONALS;
  return [
    {
      id: 701,
      userId: 'bruno',
      professionalId: rafael.id,
      title: 'Caminhar sem o celular',
      orientation:
        'Três vezes nesta semana, caminhe por vinte minutos e deixe o celular em casa. Repare no que você vê e ouve pelo caminho. Se a cabeça voltar ao trabalho, tudo bem: só traga a atenção de volta aos passos.',
      links: [],
    },
    {
      id: 702,
      userId: 'bruno',
      professionalId: rafael.id,
      title: 'Preparar a hora de dormir',
      orientation: 'Leia as orientações e escolha uma delas para experimentar até a nossa próxima conversa.',
      links: [`${OWN_ADDRESS}/web/receita-de-exemplo`],
    },
    {
      id: 703,
      userId: 'elisa',
      professionalId: helena.id,
      title: 'Anotar o que você sente',
      orientation: 'No fim de cada dia, registre no diário a emoção que mais apareceu e o que estava acontecendo.',
      links: ['velmori://moodtracker'],
    },
  ];
}
