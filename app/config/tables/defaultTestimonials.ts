/** Invented examples. A deployment shows real ones by setting "POST_ONBOARDING_USER_RATING". */
export const defaultTestimonials = {
  data: [
    { rating: 'Cheguei sem saber por onde começar e saí mais leve.', author: 'Marina', date: 'Agosto, 16 2020' },
    { rating: 'Uma escuta atenta, sem pressa e sem julgamento.', author: 'Caio', date: 'Março, 4 2021' },
    { rating: 'Fazer terapia de casa mudou a minha rotina.', author: 'Lúcia', date: 'Setembro, 22 2021' },
    { rating: 'Na primeira sessão já me senti à vontade.', author: 'Rafael', date: 'Janeiro, 11 2022' },
    { rating: 'Hoje entendo melhor o que sinto. Recomendo muito.', author: 'Beatriz', date: 'Julho, 30 2022' },
    { rating: 'Encontrei uma profissional que combina comigo.', author: 'Davi', date: 'Fevereiro, 8 2023' },
    { rating: 'Cada conversa me ajuda a dar mais um passo.', author: 'Joana', date: 'Outubro, 19 2023' },
  ],
};
