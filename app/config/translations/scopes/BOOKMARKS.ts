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
    OPEN: 'Ver o perfil de {{name}}',
    REMOVE: 'Remover dos favoritos',
  },
};
