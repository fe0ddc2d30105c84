export interface IQuestion {
  id: string;
  text: string;
  /** From the lowest score to the highest. Without them the answer is a free text, and may be left out. */
  choices?: string[];
  /** Questions of one group are scored together. */
  group?: string;
}

interface IForm {
  title: string;
  questions: IQuestion[];
  thanks?: string;
}

const HOW_OFTEN = ['Nunca', 'Raramente', 'Às vezes', 'Com frequência', 'Sempre'];
const HOW_MUCH = ['Nada', 'Pouco', 'Mais ou menos', 'Bastante', 'Muito'];
const YES_OR_NO = ['Não', 'Sim'];
const COMMENT = { id: 'comment', text: 'Quer contar mais alguma coisa?' };

/** Questions with the same choices, named by their group and their place in it: "burnout-1". */
function ask(group: string, choices: string[], ...texts: string[]): IQuestion[] {
  return texts.map((text, index) => ({ id: `${group}-${index + 1}`, group, text, choices }));
}

const DIMENSION_RATING: IForm = {
  title: 'Como foi esta etapa?',
  questions: [...ask('rating', HOW_MUCH, 'O quanto este conteúdo ajudou você?'), COMMENT],
};

/** By their name below "/web/forms/". All are invented for the demo: none is a validated instrument. */
export const FORMS: Record<string, IForm> = {
  'wellbeing-index': {
    title: 'Seu bem-estar no trabalho',
    questions: [
      ...ask(
        'burnout',
        HOW_OFTEN,
        'Você termina o dia sem energia para mais nada?',
        'Você já acorda com cansaço ao pensar no trabalho?',
      ),
      ...ask('additionToWork', HOW_OFTEN, 'Você continua trabalhando depois do horário?', 'Descansar traz culpa?'),
      ...ask(
        'volumeDemandControl',
        HOW_OFTEN,
        'Suas tarefas cabem no seu dia?',
        'Você pode decidir como fazer o seu trabalho?',
      ),
      ...ask(
        'relationshipColleaguesChief',
        HOW_OFTEN,
        'Você pode contar com seus colegas?',
        'Sua liderança escuta você?',
      ),
      ...ask(
        'workEnvironment',
        HOW_OFTEN,
        'O clima no trabalho fica tenso?',
        'Barulho ou interrupções atrapalham você?',
      ),
    ],
  },
  triage: {
    title: 'Como você tem estado?',
    thanks: 'Recebemos suas respostas. Se precisar falar com alguém agora, ligue para o CVV no 188, a qualquer hora.',
    questions: [
      ...ask(
        'mood',
        HOW_OFTEN,
        'Nas últimas duas semanas, você sentiu tristeza ou desânimo?',
        'Coisas de que você gosta perderam a graça?',
      ),
      ...ask('anxiety', HOW_OFTEN, 'Foi difícil parar de se preocupar?', 'Seu corpo ficou tenso ou agitado?'),
      ...ask('sleep', HOW_OFTEN, 'Você dormiu mal?'),
      ...ask('pregnancy', YES_OR_NO, 'Você está em gestação ou teve bebê há pouco tempo?'),
      ...ask('risk', YES_OR_NO, 'Você pensou em se machucar ou em tirar a própria vida?'),
    ],
  },
  'population-mapping': {
    title: 'Check-up emocional',
    questions: ask(
      'signs',
      YES_OR_NO,
      'No último mês, seu sono piorou?',
      'Você sentiu cansaço na maior parte dos dias?',
      'A preocupação ocupou boa parte do seu tempo?',
      'Ficou mais difícil se concentrar?',
      'Você se afastou de pessoas de quem gosta?',
      'A tristeza atrapalhou a sua rotina?',
    ),
  },
  nr1: {
    title: 'Seu ambiente de trabalho',
    questions: [
      ...ask('demands', HOW_OFTEN, 'Os prazos são apertados demais?', 'Você recebe pedidos que se contradizem?'),
      ...ask('support', HOW_OFTEN, 'Você recebe apoio quando precisa?', 'Tratam você com respeito?'),
      COMMENT,
    ],
  },
  'journey-rate-dimension': DIMENSION_RATING,
  'journey-care-rate-dimension': DIMENSION_RATING,
  'journey-evaluation': {
    title: 'Sua jornada até aqui',
    questions: [
      ...ask('progress', HOW_MUCH, 'O quanto você se sente melhor desde o começo?', 'O quanto as sessões têm ajudado?'),
      COMMENT,
    ],
  },
  'recurring-schedule': {
    title: 'Sessões recorrentes',
    questions: [
      ...ask('interest', HOW_MUCH, 'O quanto um horário fixo ajudaria você?'),
      ...ask('rhythm', ['Uma vez por mês', 'A cada duas semanas', 'Toda semana'], 'Que ritmo combina com você?'),
    ],
  },
  'worry-test': {
    title: 'Como anda a sua ansiedade?',
    questions: ask(
      'worry',
      HOW_OFTEN,
      'Nas últimas semanas, foi difícil desligar das preocupações?',
      'O corpo ficou tenso ou inquieto sem motivo claro?',
      'Você evitou alguma coisa por medo de não dar conta?',
    ),
  },
  'three-good-things': {
    title: 'Três coisas boas',
    questions: [
      { id: 'moment', text: 'Que momento de hoje fez bem a você, mesmo pequeno?' },
      { id: 'person', text: 'Quem deixou o seu dia um pouco melhor?' },
      { id: 'self', text: 'O que você fez por você?' },
    ],
  },
  feedback: {
    title: 'Sua opinião sobre o app',
    questions: [...ask('ease', HOW_MUCH, 'O quanto é fácil achar o que você procura no app?'), COMMENT],
  },
};
