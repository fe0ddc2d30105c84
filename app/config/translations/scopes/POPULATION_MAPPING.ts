export const POPULATION_MAPPING = {
  ANSWER_ASSESSMENT: 'Responder agora',
  CHECKOUT_CARD: {
    DESCRIPTION_ON_FIRST: 'Recebemos seu pedido. Que tal contar como você está? Leva poucos minutos.',
    DESCRIPTION_ON_NEXT: 'Recebemos seu pedido. Que tal refazer o seu check-up e ver o que mudou?',
    TITLE: 'Check-up emocional',
  },
  CHECK_UP: {
    FIRST: {
      CHECKLIST: {
        ONE: '- **É sobre você.** Não existe resposta certa ou errada.',
      },
      SUBTITLE: 'Responda a algumas perguntas e veja que cuidado combina com o seu momento. Leva poucos minutos.',
      TITLE: 'Como você tem se sentido?',
    },
    NEXT: {
      CHECKLIST: {
        ONE: '- **É sobre você.** Não existe resposta certa ou errada.',
        TWO: '- **A gente muda.** Responder de tempos em tempos mostra se o seu cuidado precisa mudar também.',
      },
      SUBTITLE: 'Hora de um novo check-up',
      TITLE: 'Como você está desde a última vez?',
    },
  },
  POPULATION_MAPPING_SURVEY_RESULT: {
    COORDINATED_CARE_NEXT_STEP_LABEL: 'Próximo passo, incluído no seu benefício',
    NEXT_STEP_LABEL: 'Próximo passo',
    RESULT_INDICATES_LABEL: 'suas respostas indicam',
    SRQ20_LOW: {
      POPULATION_MAPPING_RESULT_TITLE_LABEL: 'Poucos sinais de sofrimento emocional',
      POPULATION_MAPPING_RESULT_TEXT_LABEL:
        'Você parece estar lidando bem com o dia a dia. Continue cuidando do sono, das pausas e dos seus vínculos.',
      NEXT_STEP_TITLE: 'Terapia também é para quem está bem e quer se conhecer melhor',
      NEXT_STEP_CTA_TEXT: 'Conhecer profissionais',
      COORDINATED_CARE_NEXT_STEP_TITLE: 'Monte uma jornada para continuar bem',
      COORDINATED_CARE_NEXT_STEP_TEXT: 'Com mais algumas perguntas, escolhemos práticas que combinam com você.',
      COORDINATED_CARE_NEXT_STEP_CTA_TEXT: 'Responder à triagem',
    },
    SRQ20_MEDIUM: {
      POPULATION_MAPPING_RESULT_TITLE_LABEL: 'Alguns sinais que merecem atenção',
      POPULATION_MAPPING_RESULT_TEXT_LABEL:
        'Parece que as últimas semanas têm pesado. Isso não é um diagnóstico, e cuidar cedo costuma fazer diferença.',
      NEXT_STEP_TITLE: 'Converse com um profissional',
      NEXT_STEP_CTA_TEXT: 'Encontrar profissional',
      COORDINATED_CARE_NEXT_STEP_TITLE: 'Conte um pouco mais sobre você',
      COORDINATED_CARE_NEXT_STEP_TEXT:
        'Com mais algumas perguntas, montamos uma jornada de cuidado para o seu momento.',
      COORDINATED_CARE_NEXT_STEP_CTA_TEXT: 'Responder à triagem',
    },
    SRQ20_HIGH: {
      POPULATION_MAPPING_RESULT_TITLE_LABEL: 'Você merece apoio agora',
      POPULATION_MAPPING_RESULT_TEXT_LABEL:
        'Suas respostas mostram que tem sido difícil. Isso não é um diagnóstico, e há ajuda. Se precisar falar com alguém já, ligue para o CVV no 188, de graça e a qualquer hora. Em emergência, ligue para o SAMU no 192.',
      NEXT_STEP_TITLE: 'Agende uma conversa para os próximos dias',
      NEXT_STEP_CTA_TEXT: 'Encontrar profissional',
      COORDINATED_CARE_NEXT_STEP_TITLE: 'Vamos encontrar o cuidado certo',
      COORDINATED_CARE_NEXT_STEP_TEXT:
        'Com mais algumas perguntas, nossa equipe monta uma jornada e acompanha você de perto.',
      COORDINATED_CARE_NEXT_STEP_CTA_TEXT: 'Responder à triagem',
    },
    /** For a level that this version doesn't know. */
    UNKNOWN: {
      POPULATION_MAPPING_RESULT_TITLE_LABEL: 'Recebemos suas respostas',
      POPULATION_MAPPING_RESULT_TEXT_LABEL:
        'Vale conversar sobre elas com um profissional. Se precisar falar com alguém já, ligue para o CVV no 188, de graça e a qualquer hora. Em emergência, ligue para o SAMU no 192.',
      NEXT_STEP_TITLE: 'Converse com um profissional',
      NEXT_STEP_CTA_TEXT: 'Encontrar profissional',
      COORDINATED_CARE_NEXT_STEP_TITLE: 'Conte um pouco mais sobre você',
      COORDINATED_CARE_NEXT_STEP_TEXT: 'Com mais algumas perguntas, nossa equipe encontra o cuidado certo para você.',
      COORDINATED_CARE_NEXT_STEP_CTA_TEXT: 'Responder à triagem',
    },
  },
  REMEMBER_LATER: 'Lembrar mais tarde',
  SURVEY: {
    NAV_TITLE: 'Check-up emocional',
  },
};
