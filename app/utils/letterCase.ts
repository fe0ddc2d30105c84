export const upperFirst = (text: string) => text.charAt(0).toUpperCase() + text.slice(1);

export const sentenceCase = (text: string) => upperFirst(text.toLowerCase());
