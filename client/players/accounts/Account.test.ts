/*
 * Checks two things that an account works out from its record: whether missing consent restricts
 * it, and which star and level it shows. Each table row builds fresh accounts from one base record
 * with a few fields replaced, so no row depends on another.
 */
import { expect, it } from 'vitest';
import type { AccountRecord, Flag } from '../../../contract/accounts.ts';
import { AccountType } from '../../../contract/codes/accounts.ts';
import { accountRecord } from '../../testing/records.ts';
import { Account } from './Account.ts';

const account = (more: Partial<AccountRecord>) => new Account(accountRecord(5, more));

// 200 is 128 + 64 + 8: it holds the bit 128 but lies below 504, so only the settings still ask.
// 600 lacks that bit yet exceeds 504, which turns both answers round.
it.each<[lite: Flag, restricted: boolean, inSettings: boolean]>([
  [0, false, false],
  [true, true, true],
  [1, true, true],
  [2, true, true],
  [200, false, true],
  [504, false, false],
  [600, true, false],
])('consent %s', (lite, restricted, inSettings) => {
  expect([account({ lite }).isTeskuLite(), account({ lite }).isTeskuLite(true)]).toEqual([restricted, inSettings]);
});

const { MODERATOR, EMPLOYEE, PARENT, COMMERCIAL, POLICE_CHARACTER } = AccountType;

it.each<[what: string, record: Partial<AccountRecord>, star: RegExp | '', level: number | '']>([
  ['a player', {}, /<path.*#f2b138/, 7],
  ['a restricted designer', { d: true, lite: true }, /<circle/, 7],
  ['a designer', { d: true }, /#d5cfdb/, 7],
  ['an employee on level 100', { type: EMPLOYEE, level: 100 }, /0 0 102 94/, 100],
  ['a moderator on level 100', { type: MODERATOR, level: 100, lite: true }, /<path.*#e98a5b/, 100],
  ['a guide', { type: POLICE_CHARACTER }, /#7b4fa0/, ''],
  ['a brand', { type: COMMERCIAL }, /#c9402b/, ''],
  ['a parent', { type: PARENT }, '', 7],
])('the level star of %s', (_what, record, star, level) => {
  // A row's own level replaces the 7, because the record is spread after it.
  const bearer = account({ level: 7, ...record });
  expect(bearer.getLevelStarSVG(false)).toEqual(star && expect.stringMatching(star));
  expect(bearer.getLevelNumber()).toBe(level);
});
