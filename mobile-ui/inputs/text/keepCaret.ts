import { Platform } from 'react-native';
import { caretAfterFormatting } from './caretAfterFormatting';

/** Call it on each edit. A browser throws the caret to the end when a mask rewrites the text; phones leave it. */
export function keepCaret(field: unknown): void {
  if (Platform.OS !== 'web' || !(field instanceof HTMLInputElement)) return;
  const { value: typed, selectionStart } = field;
  if (selectionStart === null) return;

  // By then React has drawn the edit.
  queueMicrotask(() => {
    if (field.value === typed || document.activeElement !== field) return;
    const caret = caretAfterFormatting(typed, selectionStart, field.value);
    field.setSelectionRange(caret, caret);
  });
}
