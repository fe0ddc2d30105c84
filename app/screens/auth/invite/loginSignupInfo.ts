import type { ImageSource } from 'app/platform/Image';
import sessions from './assets/slide-image-1.svg';
import contents from './assets/slide-image-2.svg';
import diary from './assets/slide-image-3.svg';
import podcast from './assets/slide-image-4.svg';

/** What the service offers, a slide each. */
export const loginSignupInfo: { image: ImageSource; content: string }[] = [
  {
    image: sessions,
    content:
      '<mark>Sessões online</mark> com profissionais certificados a qualquer hora e em qualquer lugar com segurança',
  },
  {
    image: contents,
    content: '<mark>Conteúdos personalizados</mark> para diferentes momentos e situações da sua vida',
  },
  {
    image: diary,
    content: '<mark>Diário de bem-estar emocional</mark> para que você entenda melhor seus sentimentos e emoções',
  },
  {
    image: podcast,
    content:
      '<mark>Podcast exclusivo</mark> com profissionais de saúde, bem-estar e personalidades com histórias incríveis',
  },
];
