// The call page of the urgent-care queue. No professional answers in the demo: the page's buttons play that part.
const STAGES = {
  waiting: {
    title: 'Você está na fila',
    text: 'Respire com calma. A conversa começa assim que alguém ficar livre.',
    moves: [
      ['button', 'Simular: alguém atende', 'accept', 'talking'],
      ['button.plain', 'Sair da fila', 'leave', 'over'],
    ],
  },
  talking: {
    title: 'Atendimento em andamento',
    text: 'Aqui apareceria o vídeo de quem atende você.',
    moves: [['button.danger', 'Encerrar atendimento', 'complete', 'over']],
  },
  over: { title: 'Atendimento encerrado', text: 'Você já pode fechar esta tela.', moves: [] },
};

function showStage(name) {
  const { title, text, moves } = STAGES[name];
  const buttons = moves.map(([kind, label, move, next]) =>
    el(kind, { onclick: () => request('POST', location.pathname, { move }).then(() => showStage(next)) }, label),
  );
  show(
    el('main.column.middle', {}, el('h1', {}, title), el('p', {}, text), buttons),
    el(
      'p.demo',
      {},
      'Demonstração: ninguém atende aqui. Se precisar de ajuda de verdade, ligue para o ',
      el('a', { href: 'tel:188' }, 'CVV, 188'),
      '.',
    ),
  );
}

document.body.className = 'dark';
showStage(DATA.stage);
