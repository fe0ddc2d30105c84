/** What each facet means. It opens the facet's description at every level. */
const ABOUT = {
  BURNOUT:
    'Exaustão é o cansaço que o descanso de sempre já não resolve. Ela aparece no corpo, no humor e na vontade de trabalhar.',
  ADDITION_TO_WORK: 'Aqui olhamos para quanto o trabalho ocupa seus pensamentos e seu tempo fora do expediente.',
  VOLUME_DEMAND_CONTROL:
    'O trabalho pesa menos quando as tarefas cabem no dia, você sabe o que esperam de você e pode decidir como fazer.',
  RELATIONSHIP_COLLEAGUES_CHIEF:
    'Poder contar com colegas e com a liderança é uma das coisas que mais protegem a saúde emocional no trabalho.',
  WORK_ENVIRONMENT:
    'Tensão, barulho e interrupções deixam o corpo em alerta, e fica mais difícil desligar quando o expediente acaba.',
};

export const OMVI = {
  HOME: {
    NAV_TITLE: 'Meu bem-estar profissional',
    TITLE: 'O seu Omvi',
    DESCRIPTION:
      'Através de um questionário desenvolvido por especialistas, o Omvi Velmori permite que você meça o seu nível de bem-estar no trabalho e identifique como cuidar melhor da sua saúde emocional.',
    MEASURE_NOW_BUTTON: 'MEDIR AGORA',
  },
  RESULT: {
    BY_CATEGORY: 'Por Categoria',
    LEVEL_CATEGORY: {
      HIGH: 'Saudável',
      MEDIUM: 'Pode melhorar',
      LOW: 'Preocupante',
    },
    DETAILS: {
      UNDERSTAND: 'Entenda',
      CHART_LABEL: 'Gráfico das notas de todas as pessoas. A sua é {{score}} de 100.',
      BURNOUT: {
        NAME: 'Exaustão',
        TITLE: 'Exaustão',
        SUBTITLE: 'Sinais de esgotamento profissional',
        INFO: 'Quanto menor, mais saudável',
        HIGH: {
          HIGHLIGHT: 'Proteja o que já faz bem a você: sono, pausas e tempo livre.',
          DESCRIPTION: `${ABOUT.BURNOUT}\n\nSuas respostas mostram que você tem conseguido recuperar a energia. Perceber o que ajuda hoje facilita atravessar as fases mais puxadas.`,
        },
        MEDIUM: {
          HIGHLIGHT: 'Reserve pausas curtas ao longo do dia, antes de o cansaço apertar.',
          DESCRIPTION: `${ABOUT.BURNOUT}\n\nSuas respostas mostram que o trabalho às vezes leva mais energia do que você consegue repor. Este é um bom momento para ajustar o ritmo.`,
        },
        LOW: {
          HIGHLIGHT:
            'Você não precisa dar conta de tudo sem ajuda. Converse com alguém de confiança ou com um profissional.',
          DESCRIPTION: `${ABOUT.BURNOUT}\n\nSuas respostas mostram um cansaço frequente. Isso não é fraqueza nem falta de esforço, e costuma melhorar com apoio e mudanças na rotina.`,
        },
      },
      ADDITION_TO_WORK: {
        NAME: 'Preocupação constante',
        TITLE: 'Preocupação constante',
        SUBTITLE: 'Presença do trabalho na vida pessoal',
        INFO: 'Quanto menor, mais saudável',
        HIGH: {
          HIGHLIGHT: 'Continue guardando tempo para as pessoas e as atividades de que você gosta.',
          DESCRIPTION: `${ABOUT.ADDITION_TO_WORK}\n\nSuas respostas mostram que o trabalho tem um lugar na sua vida sem tomar o dos outros interesses.`,
        },
        MEDIUM: {
          HIGHLIGHT: 'Ao fim do dia, anote o que ficou pendente e deixe para amanhã.',
          DESCRIPTION: `${ABOUT.ADDITION_TO_WORK}\n\nSuas respostas mostram que às vezes ele vai com você para casa. Um horário claro para encerrar ajuda a cabeça a descansar.`,
        },
        LOW: {
          HIGHLIGHT: 'Descansar não precisa ser merecido. Comece com uma noite por semana sem trabalho.',
          DESCRIPTION: `${ABOUT.ADDITION_TO_WORK}\n\nSuas respostas mostram que tem sido difícil parar, e que o descanso pode vir com culpa. Um profissional pode ajudar você a entender de onde vem essa cobrança.`,
        },
      },
      VOLUME_DEMAND_CONTROL: {
        NAME: 'Demanda, controle e clareza',
        TITLE: 'Demanda, controle e clareza',
        SUBTITLE: 'Tarefas e prazos na rotina de trabalho',
        INFO: 'Quanto maior, mais saudável',
        HIGH: {
          HIGHLIGHT: 'Mantenha o hábito de combinar prazos e prioridades.',
          DESCRIPTION: `${ABOUT.VOLUME_DEMAND_CONTROL}\n\nSuas respostas mostram um bom equilíbrio entre o que pedem e o que está ao seu alcance.`,
        },
        MEDIUM: {
          HIGHLIGHT: 'Escolha até três prioridades por dia e combine o que pode esperar.',
          DESCRIPTION: `${ABOUT.VOLUME_DEMAND_CONTROL}\n\nSuas respostas mostram que esse equilíbrio nem sempre acontece. Pequenos acordos com a equipe já fazem diferença.`,
        },
        LOW: {
          HIGHLIGHT: 'Liste o que está com você e leve à sua liderança para decidirem o que vem primeiro.',
          DESCRIPTION: `${ABOUT.VOLUME_DEMAND_CONTROL}\n\nSuas respostas mostram muita demanda e pouco espaço para decidir. Isso fala das condições de trabalho, não da sua capacidade.`,
        },
      },
      RELATIONSHIP_COLLEAGUES_CHIEF: {
        NAME: 'Relacionamentos no trabalho',
        TITLE: 'Relacionamentos no trabalho',
        SUBTITLE: 'Interação com colegas e líderes',
        INFO: 'Quanto maior, mais saudável',
        HIGH: {
          HIGHLIGHT: 'Cuide desses laços: agradeça, peça ajuda e ofereça a sua.',
          DESCRIPTION: `${ABOUT.RELATIONSHIP_COLLEAGUES_CHIEF}\n\nSuas respostas mostram que você encontra escuta e apoio por perto.`,
        },
        MEDIUM: {
          HIGHLIGHT: 'Procure alguém da equipe para uma conversa sem pauta nesta semana.',
          DESCRIPTION: `${ABOUT.RELATIONSHIP_COLLEAGUES_CHIEF}\n\nSuas respostas mostram que o apoio existe, mas nem sempre chega quando você precisa. Dizer com clareza o que ajudaria é um bom começo.`,
        },
        LOW: {
          HIGHLIGHT: 'Você merece respeito. Procure alguém de confiança, dentro ou fora da empresa.',
          DESCRIPTION: `${ABOUT.RELATIONSHIP_COLLEAGUES_CHIEF}\n\nSuas respostas mostram pouco apoio no dia a dia. Se houver humilhação ou assédio, anote o que aconteceu e procure os canais da empresa ou um profissional.`,
        },
      },
      WORK_ENVIRONMENT: {
        NAME: 'Desconectar do Trabalho',
        TITLE: 'Desconectar do Trabalho',
        SUBTITLE: 'Ambiente de trabalho e desconexão',
        INFO: 'Quanto menor, mais saudável',
        HIGH: {
          HIGHLIGHT: 'Siga com os hábitos que marcam o fim do seu dia de trabalho.',
          DESCRIPTION: `${ABOUT.WORK_ENVIRONMENT}\n\nSuas respostas mostram que o seu ambiente deixa você se concentrar e, depois, descansar.`,
        },
        MEDIUM: {
          HIGHLIGHT: 'Silencie as notificações do trabalho fora do horário.',
          DESCRIPTION: `${ABOUT.WORK_ENVIRONMENT}\n\nSuas respostas mostram que isso às vezes acontece com você. Um pequeno ritual de saída, como uma caminhada ou um banho, ajuda a virar a chave.`,
        },
        LOW: {
          HIGHLIGHT: 'Combine horários sem interrupção e um limite para as mensagens de trabalho.',
          DESCRIPTION: `${ABOUT.WORK_ENVIRONMENT}\n\nSuas respostas mostram que esse estado de alerta tem sido frequente. Vale conversar sobre o que pode mudar e buscar apoio para você.`,
        },
      },
    },
    REDO_OMVI: 'Refazer avaliação',
    LOADING: {
      TITLE: 'Só mais alguns instantes…',
      SUBTITLE: 'Estamos buscando suas informações',
    },
    HEADER: {
      TEXT_1: 'conheça o resultado do seu índice geral de saúde no trabalho',
    },
    OUT_OF: '/100',
    FACET_OUT_OF: ' / 100',
    RESULT_TEXT: 'Resultado',
    TOTAL_LEVEL: {
      HIGH: 'Omvi Alto',
      MEDIUM: 'Omvi Médio',
      LOW: 'Omvi Baixo',
    },
    RESUME: {
      LOW: 'A gente sabe que você pode estar vivendo uma situação difícil no trabalho, mas a boa notícia é que com esses resultados você pode encontrar formas de mudá-lo para melhor. Os seus resultados são um ponto de partida para você buscar suporte, seja da sua liderança, colegas ou mesmo de um profissional.',
      MEDIUM:
        'Você que está com índice médio de bem-estar é muito importante olhar para seus resultados com atenção. É provável que existam coisas que estejam funcionando bem para você e algumas outras que estão te prejudicando. Agora que você já tem as áreas do seu bem-estar mapeadas, fica mais fácil de traçar planos de melhoria.',
      HIGH: 'A gente fica super feliz de saber que você está bem no trabalho. A manutenção do nosso bem-estar é um esforço contínuo, mas você já está no caminho certo.',
    },
    AVERAGE_LEVEL: {
      LOW: 'Seu nível de {{facet}} está menos saudável comparado a média dos usuários Velmori',
      HIGH: 'Seu nível de {{facet}} está mais saudável comparado a média dos usuários Velmori',
      MEDIUM: 'Seu nível de {{facet}} está na média dos usuários Velmori',
    },
  },
  MICRO_FACET: {
    BURNOUT: 'Exaustão',
    ADDITIONTOWORK: 'Preocupação constante',
    DEMAND: 'Volume de demanda',
    CONTROL: 'Autonomia e Participação',
    ROLE: 'Clareza das responsabilidades',
    CHIEF: 'Relacionamento com Líderes',
    COLLEAGUES: 'Relacionamento com colegas',
    ABUSE: 'Conflitos',
    WORKENVIRONMENT: 'Desconectar do trabalho',
  },
  MY_JOURNEY_OMVI: {
    OLD_TEXTS: {
      TITLE: 'Velmori recomenda',
      SUBTITLE: 'Preparamos um plano exclusivo para você trilhar o melhor caminho ao seu bem-estar.',
      SCHEDULE_CONTENT1: 'Sessões com nossos especialistas ',
      SCHEDULE_CONTENT2: 'para acompanhar sua evolução.',
      SOUNDTRACK_CONTENT1: 'Trilha de conteúdo personalizada ',
      SOUNDTRACK_CONTENT2: 'para ajudar na sua jornada de bem-estar.',
    },
    TITLE: 'Um convite do Velmori',
    SUBTITLES: {
      BOLD: 'Que tal cuidar do seu bem-estar? ',
      NORMAL: 'Acesse a jornada que preparamos exclusivamente para a sua evolução.',
    },
    SCHEDULE_CONTENT1: 'Participe de sessões com nossos especialistas',
    SCHEDULE_CONTENT2: ' e entenda a sua evolução.',
    TRACK_PROGRESS1: 'Acompanhe e comemore seus avanços ',
    TRACK_PROGRESS2: 'nesta jornada de bem-estar emocional.',
    SOUNDTRACK_CONTENT1: 'Explore uma trilha de conteúdos ',
    SOUNDTRACK_CONTENT2: 'feita para te ajudar no seu bem-estar.',
    BUTTON_START_MY_JOURNEY: 'Iniciar minha jornada',
    BUTTON_CONTINUE_MY_JOURNEY: 'Continuar minha jornada',
    MODAL: {
      TITLE: 'Há uma nova jornada para o seu resultado do Omvi mais recente.',
      SUBTITLE: 'O que você gostaria de fazer?',
      BUTTON_CONTINUE_CURRENT_JOURNEY: 'Continuar jornada atual',
      BUTTON_START_NEW_JOURNEY: 'Iniciar nova jornada',
    },
    ERROR: {
      TITLE: 'Erro ao criar a jornada',
      SUBTITLE: 'Ocorreu um problema ao configurar a jornada. Por favor, aguarde alguns segundos e tente novamente.',
      BUTTON: 'Tentar novamente',
    },
    LOADING: {
      TITLE: 'Muito bem!',
      BODY: 'Com base no resultado, vamos criar\numa jornada personalizada para você.',
      TEXT_1: 'Calculando quantidade de sessões',
      TEXT_2: 'Selecionando conteúdos personalizados',
      TEXT_3: 'Concluindo a configuração da jornada',
    },
  },
};
