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
        FOUR: 'Na consulta, conte como você tem se sentido.',
        ONE: 'Veja o perfil de quem indicamos.',
        THREE: 'Confirme sua consulta.',
        TWO: 'Escolha o melhor horário para você.',
      },
      TITLE: 'Como funciona',
    },
    TEXT: 'Um acompanhamento de {{expertise}} pode somar ao cuidado que você já recebe.',
    TITLE: 'Uma indicação para você',
    UNKNOWN_EXPERTISE: 'outra especialidade',
    WHY: {
      TEXT: 'Corpo e mente andam juntos. Com mais um olhar, seu cuidado fica mais completo.',
      TITLE: 'Por que essa indicação?',
    },
  },
};
