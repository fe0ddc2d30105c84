import { EmbeddedPage } from './EmbeddedPage';

export const embeddedPageScreens = {
  EmbeddedPage: () => EmbeddedPage,
};
