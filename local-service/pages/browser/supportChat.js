// The help page, with a stand-in for the hosted chat widget: the same global, and the two events that the app follows. Like
// the hosted one it comes after the page, runs the calls that wait for it, and remembers a conversation until `clear`.
const STORAGE_KEY = 'support-chat';
const DEMO = 'Página de demonstração do serviço local. Não há equipe de atendimento.';
const widget = new EventTarget();
const raise = (name, conversation) => widget.dispatchEvent(new CustomEvent(name, { detail: { conversation } }));
const link = (href, text) => el('a', { href }, text);

function showHelp() {
  show(
    el(
      'main.column',
      {},
      el('h1', {}, 'Como podemos ajudar?'),
      el(
        'p',
        {},
        'Não consegue entrar? Você pode ',
        link('/web/Account/ForgotPassword', 'criar uma nova senha'),
        '. As dúvidas mais comuns estão na ',
        link('/web/ajuda', 'central de ajuda'),
        '.',
      ),
      el(
        'p',
        {},
        'Em uma crise, ligue para o ',
        link('tel:188', 'CVV, 188'),
        ' (24 horas, gratuito) ou para o ',
        link('tel:192', 'SAMU, 192'),
        '.',
      ),
      window.HubSpotConversations && el('button', { onclick: startConversation }, 'Começar uma conversa'),
    ),
    demoNote(DEMO),
  );
}

function startConversation() {
  const conversation = { conversationId: Date.now(), texts: [] };
  keep(conversation);
  raise('conversationStarted', conversation);
  showConversation(conversation);
}

function showConversation(conversation) {
  const log = el('main.column.log', { role: 'log', ariaLabel: 'Mensagens' });
  const draw = () =>
    fillLog(log, [
      balloon(false, 'Olá! Conte o que aconteceu.'),
      ...conversation.texts.flatMap((text) => [
        balloon(true, text),
        balloon(false, 'Nesta demonstração ninguém lê a sua mensagem.'),
      ]),
    ]);

  function send(text) {
    conversation.texts.push(text);
    keep(conversation);
    draw();
  }

  function close() {
    raise('conversationClosed', conversation);
    clear();
  }

  show(el('button.plain', { onclick: close }, 'Encerrar a conversa'), demoNote(DEMO), log, composer(send));
  draw();
}

const keep = (conversation) => localStorage.setItem(STORAGE_KEY, JSON.stringify(conversation));

function clear() {
  localStorage.removeItem(STORAGE_KEY);
  showHelp();
}

function bringWidget() {
  window.HubSpotConversations = {
    on: (name, listener) => widget.addEventListener(name, ({ detail }) => listener(detail)),
    clear,
  };
  const conversation = JSON.parse(localStorage.getItem(STORAGE_KEY));
  if (conversation) showConversation(conversation);
  else showHelp();
  for (const call of window.hsConversationsOnReady ?? []) call();
}

showHelp();
addEventListener('load', () => setTimeout(bringWidget, 300));
