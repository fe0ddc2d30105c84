export const ACTION_FEEDBACK = {
  NO_INTERNET_CONNECTION: {
    BODY: 'Precisamos de conexão para continuar. Confira o Wi-Fi ou os dados móveis e tente de novo.',
    BUTTON: 'Entendi',
    TITLE: 'Você está sem internet',
  },
};
