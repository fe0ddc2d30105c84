export const BOOKMARKS = {
  TITLE: 'Favoritos',
  TAB_BAR: {
    CONTENT: 'Conteúdos',
    PROFESSIONAL: 'Especialistas',
  },
  CONTENT: {
    EMPTY: 'Você ainda não adicionou conteúdos.',
    EXPLORE: 'EXPLORAR',
  },
  PROFESSIONAL: {
    ADD: 'Adicionar aos favoritos',
    EMPTY: 'Você ainda não possui pessoas\nespecialistas favoritadas.',
    EXPLORE: 'BUSCAR ESPECIALISTAS',
    FAILED: 'Não conseguimos carregar seus favoritos. Confira a conexão e tente de novo.',
    OPEN: 'Ver o perfil de {{name}}',
    REMOVE: 'Remover dos favoritos',
  },
};
