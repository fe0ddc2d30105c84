/** In lower case and without accents, as people type a search. Every letter stays at its position. */
export function plainLetters(text: string): string {
  return text.replace(/[\u00c0-\u024f]/g, (letter) => letter.normalize('NFD').charAt(0)).toLowerCase();
}
