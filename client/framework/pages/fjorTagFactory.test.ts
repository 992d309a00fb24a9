/*
 * Checks what `parseFJOR` makes of single tags, by comparing whole strings for texts and parts of
 * the style for picture buttons. Texts and layout are mocked, so no language file or real screen
 * matters.
 */
import { expect, test, vi } from 'vitest';
import { LayoutTarget } from '../environment/LayoutTarget.ts';
import { Lumt } from '../texts/Lumt.ts';
import { parseFJOR } from './fjorTagFactory.ts';

test.each([
  ['text in double quotes', '<fjor:text lumt="1009"/>', 'Search'],
  ['text in single quotes, over lines', "<fjor:text\n  lumt = '1009' />", 'Search'],
  ['a prefix in capitals', '<FJOR:text lumt=1009/>', 'Search'],
  ['a text that is missing', 'a<fjor:text lumt="1"/>b', 'ab'],
  ['a button whose text is missing', 'a<fjor:button lumt="1"/>b', 'ab'],
  ['a misspelt tag', 'a<fjor:txt lumt="1009"/>b', 'ab'],
  ['a tag that is closed apart', '<fjor:text lumt="1009"></fjor:text>', '<fjor:text lumt="1009"></fjor:text>'],
  ['a document', '<html><head>x</head><body class="y">In<fjor:text lumt="1009"/></body></html>', 'InSearch'],
  ['files for other layouts', '<fjor:include url="/x.fjor" onlyForLayout="none"/>', ''],
  ['the later of two values', '<fjor:text lumt="1" lumt="1009"/>', 'Search'],
])('%s', (_name, file, expected) => {
  vi.spyOn(console, 'log').mockImplementation(() => undefined);
  // Ids reach `Lumt.get` as strings when they come from a tag, hence the comparison as text. Any
  // other id acts as a missing text.
  vi.spyOn(Lumt, 'get').mockImplementation((id) => (String(id) === '1009' ? 'Search' : ''));
  expect(parseFJOR(file)).toBe(expected);
});

test.each([
  ['w768', '', 'height: 60px; width: 37px'],
  ['w320', '', 'height: 30px; width: 18.5px'],
  ['w320', 'w320height="40"', 'height: 40px; width: 18.5px'],
  ['browser', 'browserheight="70"', 'height: 70px; width: 37px'],
] as const)('on %s a picture button with %s is as large as the layout needs', (layout, more, expected) => {
  // With `w320` and no size of its own, 60 becomes 30 and 37 becomes 18.5. `w320height` replaces
  // the height alone; the width is still halved.
  vi.spyOn(LayoutTarget, 'get').mockReturnValue(LayoutTarget[layout]);
  expect(parseFJOR(`<fjor:lbutton width="37" height="60" ${more}/>`)).toContain(expected);
});
