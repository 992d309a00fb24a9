import { Emojis } from '../keyboard/Emojis.ts';

type Field = HTMLInputElement | HTMLTextAreaElement;

/** Turns typed ":)" into emoji. Who has typed one in the middle goes on writing right behind it. */
export function replaceEmoticons(field: Field): void {
  const replace = (text: string) => Emojis.get().replaceSmileysWithEmoticons(text);
  const { value, selectionStart } = field;
  const replaced = replace(value);
  if (replaced === value) return;
  const caret = replace(value.slice(0, selectionStart ?? value.length)).length;
  field.value = replaced;
  field.setSelectionRange(caret, caret);
}
