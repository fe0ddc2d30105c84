/** Phones have every font built in (`scripts/lib/phone/builtInFonts.js`). */
export async function loadFonts(): Promise<void> {}
