export const LOGIN_GATE = {
  EXERCISE: {
    GO_BACK: 'Agora não',
    MESSAGE: 'Seu resultado está pronto.\nEntre na sua conta para ver.',
  },
  GO_BACK: 'Retroceder',
  MESSAGE: 'É necessário iniciar sessão\npara ver esta página.',
  SIGN_IN: 'Iniciar Sessão',
  SIGN_UP: 'Criar Sua Conta',
};
