// biome-ignore format: a question over its answer.
export const QUESTIONS = [
  ['Quanto tempo dura uma sessão?',
    'Em geral, 50 minutos. A duração aparece no perfil de cada profissional, ao lado do preço. Entre na sala alguns minutos antes, para conferir a câmera e o microfone com calma.'],
  ['Posso remarcar a minha sessão?',
    'Sim. Abra a sessão na sua lista e escolha outro horário na agenda de quem cuida de você. O horário antigo fica livre para outra pessoa, e o novo chega por e-mail na mesma hora.'],
  ['O que eu conto na sessão fica em sigilo?',
    'Sim. O sigilo é um dever de profissão, e as sessões não são gravadas. Se o seu plano vem da empresa, ela não fica sabendo o que você conta, nem com quem você conversa.'],
  ['Preciso deixar a câmera ligada?',
    'Ela ajuda na conversa, mas você decide quando ligar. Se hoje for mais fácil só falar, avise no começo da sessão. O mais importante é um lugar tranquilo, onde você fique à vontade.'],
  ['Posso trocar de profissional?',
    'Quando quiser, sem precisar explicar. Às vezes leva algumas conversas até achar alguém com quem você se sinta bem. Use a busca para conhecer outras pessoas e os temas que elas atendem.'],
  ['Como peço o recibo de uma sessão?',
    'Abra a sessão na sua lista depois que ela acontecer e toque em pedir recibo. Confira seu nome, CPF e endereço antes de enviar: são esses dados que o plano de saúde pede no reembolso.'],
  ['E se a conexão cair durante a sessão?',
    'Entre de novo pelo mesmo botão: a sala continua aberta até o fim do horário. Se a internet seguir fraca, desligue a câmera por um tempo, ou combine outro dia com quem cuida de você.'],
].map(([title, body], index) => ({ id: index + 1, title, body }));
