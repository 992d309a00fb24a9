/*
 * Checks by a table which host pickHost takes for a list, a device language, takeOnly and the
 * list's own c; an expected undefined means that no host is picked.
 */
import { expect, test } from 'vitest';
import type { HostElement } from '../../../contract/landingpage.ts';
import { pickHost } from './chooseHost.ts';

const host = (hostName: string, c?: string): HostElement => ({ hostName, text: hostName, img: '', ...(c && { c }) });
const [dk, no, en, plain] = [host('a', 'dk'), host('b', 'no'), host('c', 'en'), host('d')];

// In the third row 'nb-no' contains 'no', so b wins although dk comes first.
test.each([
  ['the only one', [dk], 'fr-FR', true, undefined, 'a'],
  ['no only one that somebody wants to pick', [dk], 'fr-FR', false, undefined, undefined],
  ['the one of the language', [dk, no, en], 'nb-NO', true, undefined, 'b'],
  ['none where no language fits', [dk, no], 'fr-FR', true, undefined, undefined],
  ['the one for everybody else', [dk, plain], 'fr-FR', true, 'en', 'd'],
] as const)('takes %s', (_what, hostList, language, takeOnly, c, expected) => {
  expect(pickHost({ hostList: [...hostList], ...(c && { c }) }, language, takeOnly)?.hostName).toBe(expected);
});
