export const VERSION_REQUIREMENT = {
  DEPRECATED: {
    NOT_SUPPORTED: {
      BODY: 'Esta versão vai deixar de funcionar em breve. A nova precisa do {{platformName}} {{minimalOsSupportedVersion}} ou mais recente: atualize o sistema do celular quando puder.',
      BUTTON: 'Entendi',
    },
    SUPPORTED: {
      BODY: 'Esta versão vai deixar de funcionar em breve. Atualize para continuar com tudo em dia.',
      BUTTON: 'Atualizar agora',
    },
    TITLE: 'Tem versão nova do Velmori',
  },
  DISCONTINUED: {
    NOT_SUPPORTED: {
      BODY: 'Esta versão não funciona mais, e a nova precisa do {{platformName}} {{minimalOsSupportedVersion}} ou mais recente. Atualize o sistema do celular ou use o nosso site. Sua conta e suas sessões continuam guardadas.',
    },
    SUPPORTED: {
      BODY: 'Esta versão não funciona mais. Sua conta e suas sessões continuam guardadas.',
      BUTTON: 'Atualizar agora',
    },
    TITLE: 'Atualize o Velmori para continuar',
  },
  FAIL_OPEN_STORE: {
    MESSAGE: 'Abra a loja de aplicativos do celular e procure por Velmori.',
    TITLE: 'Não conseguimos abrir a loja',
  },
};
