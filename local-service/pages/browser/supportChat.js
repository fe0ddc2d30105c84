// The help page, with a stand-in for the hosted chat widget: the same global, and the two events that the app follows.
const widget = new EventTarget();
window.HubSpotConversations = {
  on: (name, listener) => widget.addEventListener(name, ({ detail }) => listener(detail)),
  clear: () => showHelp(),
};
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
      el('button', { onclick: startConversation }, 'Começar uma conversa'),
    ),
    demoNote('Página de demonstração do serviço local. Não há equipe de atendimento.'),
  );
}

function startConversation() {
  const conversation = { conversationId: Date.now() };
  const log = el(
    'main.column.log',
    { role: 'log', ariaLabel: 'Mensagens' },
    balloon(false, 'Olá! Conte o que aconteceu.'),
  );
  const send = (text) =>
    fillLog(log, [
      ...log.children,
      balloon(true, text),
      balloon(false, 'Nesta demonstração ninguém lê a sua mensagem.'),
    ]);

  function close() {
    raise('conversationClosed', conversation);
    showHelp();
  }

  raise('conversationStarted', conversation);
  show(el('button.plain', { onclick: close }, 'Encerrar a conversa'), log, composer(send));
}

showHelp();
