/*
 * Checks which consent values count as restricted, in general and in settings, and which star and
 * level number each kind of account gets.
 */
import { expect, it } from 'vitest';
import type { AccountRecord, Flag } from '../../contract/accounts.ts';
import { AccountType } from '../../contract/codes/accounts.ts';
import { accountRecord } from '../testing/records.ts';
import { Account } from './Account.ts';

const account = (more: Partial<AccountRecord>) => new Account(accountRecord(5, more));

it.each<[lite: Flag, restricted: boolean, inSettings: boolean]>([
  [0, false, false],
  [true, true, true],
  [1, true, true],
  [2, true, true],
  [200, false, true],
  [504, false, false],
  [600, true, false],
])('consent %s', (lite, restricted, inSettings) => {
  // The two answers can differ: 200 restricts only in settings, 600 only outside them.
  expect([account({ lite }).isTeskuLite(), account({ lite }).isTeskuLite(true)]).toEqual([restricted, inSettings]);
});

const { MODERATOR, EMPLOYEE, PARENT, COMMERCIAL, POLICE_CHARACTER } = AccountType;

it.each<[what: string, record: Partial<AccountRecord>, star: RegExp | '', level: number | '']>([
  ['a player', {}, /<path.*grad_n/s, 7],
  ['a restricted designer', { d: true, lite: true }, /<circle.*grad_n/s, 7],
  ['a designer', { d: true }, /grad_d/, 7],
  ['an employee on level 100', { type: EMPLOYEE, level: 100 }, /0 0 102 94.*grad_100/s, 100],
  ['a moderator on level 100', { type: MODERATOR, level: 100, lite: true }, /<path.*grad_m/s, 100],
  ['a guide', { type: POLICE_CHARACTER }, /grad_s/, ''],
  ['a brand', { type: COMMERCIAL }, /grad_c/, ''],
  ['a parent', { type: PARENT }, '', 7],
])('the level star of %s', (_what, record, star, level) => {
  // The row is spread last, so its own level, such as 100, replaces the 7.
  const bearer = account({ level: 7, ...record });
  // For a parent `star` is the empty string, which `&&` passes on, so the result must be exactly
  // empty; a pattern need only match somewhere in the markup.
  expect(bearer.getLevelStarSVG(false)).toEqual(star && expect.stringMatching(star));
  expect(bearer.getLevelNumber()).toBe(level);
});
