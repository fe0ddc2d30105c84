export const WEB_PAGE = {
  PAGE: 'Página',
  FORM: 'Formulário',
  VIDEO: 'Vídeo de apresentação',
  VIDEO_FAILED: 'Não conseguimos carregar o vídeo.',
  LATE: 'A página está demorando, mas continua carregando.',
  ERROR: {
    TITLE: 'Não conseguimos abrir a página',
    FORM_TITLE: 'Não conseguimos abrir o formulário',
    MESSAGE: 'Confira a conexão e tente de novo.',
    BAD_ADDRESS: 'Este endereço não pode ser aberto no app.',
  },
  DOWNLOAD: { STARTED: 'Baixando o arquivo…', REFUSED: 'Este celular não permite que o app salve arquivos.' },
  COPIED_TO_SHARE: 'Copiado. Agora é só colar onde quiser.',
};
