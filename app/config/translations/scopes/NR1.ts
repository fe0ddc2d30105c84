export const NR1 = {
  FORM: {
    TITLE: 'Saúde no trabalho',
  },
  RESULT: {
    BUTTON: 'Agendar sessão',
    SUBTITLE: 'Elas ajudam sua empresa a construir um ambiente de trabalho mais saudável.',
    THANKS_TEXT:
      'Agradecemos pelo seu tempo. Se alguma pergunta mexeu com você, conversar com um profissional pode ajudar.',
    TITLE: 'Recebemos suas respostas',
  },
};
