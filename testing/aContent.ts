import type { LibraryContent } from 'app/services/content/LibraryContent';

/** An audio of ten minutes, unless told otherwise. */
export function aContent(fields: Partial<LibraryContent> = {}): LibraryContent {
  const { id = 1 } = fields;
  return {
    id,
    title: `Conteúdo ${id}`,
    type: 'audio',
    modelName: 'media',
    duration: 600,
    url: `https://media.test/${id}`,
    ...fields,
  };
}
