import type { ScriptStep } from 'app/services/content/exerciseScript';
import { OWN_ADDRESS } from 'local-service/http/OWN_ADDRESS';

/** By content id. The app tells them as a chat while ABTEST_ID is "typeform-chat". */
export const EXERCISE_SCRIPTS: Record<string, ScriptStep[]> = {
  54: [
    {
      messages: [
        { text: 'Um lápis', image: `${OWN_ADDRESS}/web/static/covers/landscape/54.svg` },
        { text: 'Vamos lembrar de três coisas boas de hoje. Podem ser bem pequenas.' },
      ],
      action: 'Vamos lá',
    },
    {
      messages: [{ text: 'Pense em um momento em que você respirou com mais calma.' }, { text: 'Onde você estava?' }],
      action: 'Lembrei',
    },
    { messages: [{ text: 'Agora, em alguém que fez o seu dia um pouco melhor.' }], action: 'Pensei em alguém' },
    {
      messages: [{ text: 'Por fim, em algo que você fez e de que gostou.' }, { text: 'Guarde as três com você.' }],
      action: 'Concluir',
    },
  ],
};
