/*
 * Pins down which words judgeWords stops and by which rule, first for ordinary writers, then for
 * those with lite set.
 */
import { expect, test } from 'vitest';
import { judgeWords } from './words.ts';

// Two dates side by side are stopped: DATE takes out neither, so their twelve digits count as a
// telephone number.
test.each([
  ['Call me: 0171 / 234 56-78', 'filter'],
  ['٠١٢٣٤٥٦٧', 'filter'],
  ['０１２３４５６７', 'filter'],
  ['12.10.20 12.10.20', 'filter'],
  ['fox (at) example (dot) org', 'filter'],
  ['F.o.x@example.org', 'filter'],
  ['You sh1t', 'filter'],
  ['FÜCKING rain', 'filter'],
  ['It shifted. The shell of Scunthorpe is 100 % class.', undefined],
  ['We have 1,000,000 diamonds on 12.10.2027', undefined],
  ['1000000 kites, no, 12 000 000!', undefined],
  ['0171 000 000', 'filter'],
  ['See you @ 8', undefined],
  ['<b>x</b> & <img src=x onerror=alert(1)>', undefined],
])('%s', (words, by) => {
  expect(judgeWords(words, { lite: 0 })?.by).toBe(by);
});

// The keycap 1 passes as an emoji, a bare 7 does not.
test.each([
  ['👩‍🚀 ❤️ 1️⃣ 🇩🇪 👍🏽', undefined],
  ['', undefined],
  ['👍 ok', 'lite'],
  ['7', 'lite'],
])('in Tesku Lite: %s', (words, by) => {
  expect(judgeWords(words, { lite: 1 })?.by).toBe(by);
});
