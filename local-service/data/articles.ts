import type { PictureName } from './pictures';

interface IArticle {
  id: number;
  slug: string;
  title: string;
  description: string;
  picture: PictureName;
  topics: string[];
  paragraphs: string[];
}

export const ARTICLES: IArticle[] = [
  {
    id: 1,
    slug: 'primeira-sessao',
    title: 'O que esperar da primeira sessão',
    description: 'Não precisa preparar nada. Veja como costuma ser essa conversa.',
    picture: 'chat',
    topics: ['reason:happiness'],
    paragraphs: [
      'A primeira sessão serve para vocês se conhecerem. Você conta o que quiser, na ordem que vier, e pode perguntar como a pessoa trabalha.',
      'Escolha um lugar onde dê para falar à vontade. Fones de ouvido e um copo de água ajudam.',
      'Se a conversa não encaixar, tudo bem procurar outra pessoa. Isso também faz parte do cuidado.',
    ],
  },
  {
    id: 2,
    slug: 'pausa-para-respirar',
    title: 'Uma pausa para respirar',
    description: 'Um exercício simples para quando os pensamentos aceleram.',
    picture: 'leaf',
    topics: ['reason:anxiety', 'reason:happiness'],
    paragraphs: [
      'Apoie os pés no chão e solte os ombros. Inspire pelo nariz contando até quatro.',
      'Solte o ar devagar, contando até seis. Repita algumas vezes, sem forçar.',
      'Se a mente se distrair, volte para a contagem. Se sentir desconforto, pare e respire como de costume.',
    ],
  },
  {
    id: 3,
    slug: 'noites-mais-tranquilas',
    title: 'Noites mais tranquilas',
    description: 'Pequenos hábitos que avisam ao corpo que o dia acabou.',
    picture: 'moon',
    topics: ['reason:sleep', 'reason:anxiety'],
    paragraphs: [
      'O corpo gosta de rotina. Acordar em horários parecidos costuma ajudar mais do que deitar cedo à força.',
      'Na última hora do dia, diminua as luzes e anote o que ficou para amanhã. O papel guarda para você.',
      'Se as noites difíceis continuarem por semanas, converse com quem cuida de você.',
    ],
  },
  {
    id: 4,
    slug: 'limites-no-trabalho',
    title: 'Limites no trabalho, sem culpa',
    description: 'Como dizer "agora não" e preservar a sua energia.',
    picture: 'briefcase',
    topics: ['reason:career-change'],
    paragraphs: [
      'Cansaço que não passa com o fim de semana merece atenção. Repare em que momentos você diz sim querendo dizer não.',
      'Experimente trocar "pode deixar" por "consigo entregar na quinta". Um limite claro também ajuda quem trabalha com você.',
    ],
  },
  {
    id: 5,
    slug: 'conversas-dificeis',
    title: 'Conversas difíceis com quem você ama',
    description: 'Falar do que incomoda sem transformar tudo em briga.',
    picture: 'heart',
    topics: ['reason:love-relationship', 'reason:family-conflicts'],
    paragraphs: [
      'Escolha um momento calmo e um assunto só. Comece pelo que você sente, em vez do que a outra pessoa fez.',
      'Se o tom subir, combinem uma pausa e uma hora para voltar. Nem tudo precisa se resolver no mesmo dia.',
    ],
  },
  {
    id: 6,
    slug: 'gentileza-com-voce',
    title: 'Amor próprio começa com gentileza',
    description: 'Autoconhecimento e saúde emocional no jeito de falar com você.',
    picture: 'seedling',
    topics: ['reason:happiness'],
    paragraphs: [
      'Pense em algo que não saiu como você queria. O que você diria a alguém querido na mesma situação?',
      'Escreva essa frase e leia em voz baixa, agora para você. Pode soar estranho no começo; com o tempo, fica familiar.',
    ],
  },
];
