export const MEDICAL_REFERRAL = {
  MODAL: {
    BUTTON: 'Conhecer profissional',
    CARD: {
      SUBTITLE: 'Conheça {{professionalName}}',
      TITLE: 'Profissional de {{expertise}}',
    },
    FOOTER: {
      SUBTEXT: 'Se tiver dúvidas, converse com quem já cuida de você.',
      TEXT: 'A escolha é sua, no seu tempo.',
    },
    HOW: {
      STEPS: {
        FOUR: 'Na consulta de {{expertise}}, conte como você tem se sentido.',
        ONE: 'Veja o perfil de quem atende em {{expertise}}.',
        THREE: 'Confirme sua consulta de {{expertise}}.',
        TWO: 'Escolha um horário na agenda de {{expertise}}.',
      },
      TITLE: 'Como funciona',
    },
    TEXT: 'Um acompanhamento de {{expertise}} pode somar ao cuidado que você já recebe.',
    TITLE: 'Uma indicação para você',
    UNKNOWN_EXPERTISE: 'outra especialidade',
    WHY: {
      TEXT: 'Corpo e mente andam juntos. Com o olhar de {{expertise}}, seu cuidado fica mais completo.',
      TITLE: 'Por que {{expertise}}?',
    },
  },
};
