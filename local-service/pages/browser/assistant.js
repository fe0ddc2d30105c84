// Stands in for the assistant: a few prepared answers, chosen by keyword. The conversation stays in this browser.
const SEARCH = ['Ver profissionais', '/web/psicologos'];
const OPENINGS = {
  ajuda: 'Conte o que aconteceu, e eu mostro por onde seguir.',
  RecProPosSes: 'Quer conhecer outras pessoas que podem atender você? Conte o que procura.',
};
const ANSWERS = [
  [
    /morrer|suic|me matar|machucar|crise|socorro/i,
    'Sinto muito que esteja tão difícil. Fale agora com alguém: o CVV atende de graça, 24 horas.',
    ['Ligar para o CVV: 188', 'tel:188'],
  ],
  [
    /ansie|ansios|nervos|preocup/i,
    'A ansiedade cansa. Experimente inspirar contando até quatro e soltar o ar contando até seis. Se ela aparece com frequência, conversar com alguém ajuda.',
    SEARCH,
  ],
  [
    /sono|dormir|ins[oô]nia/i,
    'Noites ruins pesam no dia todo. Um horário fixo para deitar e meia hora longe das telas são um bom começo.',
  ],
  [
    /senha|conta|pagamento|cpf|e-?mail|plano/i,
    'A nossa central de ajuda explica isso passo a passo.',
    ['Abrir a ajuda', '/web/ajuda'],
  ],
  [/./, 'Agradeço por contar. Falar com quem entende do assunto pode ser um bom próximo passo.', SEARCH],
];

const STORAGE_KEY = `assistant:${DATA.userId}`;
const query = new URLSearchParams(location.search);
const log = el('main.column.log', { role: 'log', ariaLabel: 'Mensagens' });
const kept = () => JSON.parse(localStorage.getItem(STORAGE_KEY) ?? '[]');

function draw() {
  const opening = `Olá, ${DATA.firstName}! Eu sou Orlin. ${OPENINGS[query.get('intent')] ?? 'Como você está hoje?'}`;
  const messages = [{ text: opening }, ...kept()];
  fillLog(
    log,
    messages.map(({ isOwn, text, link }) => balloon(isOwn, text, link && ['\n', el('a', { href: link[1] }, link[0])])),
  );
}

function send(text) {
  const [, answer, link] = ANSWERS.find(([keywords]) => keywords.test(text));
  localStorage.setItem(STORAGE_KEY, JSON.stringify([...kept(), { isOwn: true, text }, { text: answer, link }]));
  draw();
}

function clear() {
  localStorage.removeItem(STORAGE_KEY);
  draw();
}

document.body.className = 'dark';
show(
  el(
    'button.plain',
    { id: 'clear-conversation', hidden: query.get('displayHeader') === 'false', onclick: clear },
    'Apagar a conversa',
  ),
  demoNote('Demonstração do serviço local, com respostas prontas.'),
  log,
  composer(send),
);
draw();
