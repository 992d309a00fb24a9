/*
 * Checks line breaks with a measure that needs no canvas. A single word under 25 characters gets
 * 100 px, so ten letters or five emojis; other texts get 300.
 */
import { expect, it } from 'vitest';
import { wrapWords } from './wrapWords.ts';

/** Every letter is ten wide, an emoji twenty. */
const measure = (text: string) => text.length * 10;

it.each([
  ['', []],
  ['Hi', ['Hi']],
  ['Nice rug and a very nice lamp you have', ['Nice rug and a very nice lamp', 'you have']],
  ['Hippopotamusrace', ['Hippopotam', 'usrace']],
  ['Hippopotamusrace today', ['Hippopotamusrace today']],
  [`a ${'x'.repeat(45)} b`, ['a', 'x'.repeat(30), `${'x'.repeat(15)} b`]],
  ['🐶🐶🐶🐶🐶🐶🐶', ['🐶🐶🐶🐶🐶', '🐶🐶']],
])('breaks "%s"', (text, lines) => {
  expect(wrapWords(text, measure)).toEqual(lines);
});
