import { expect, test } from 'vitest';
import { seasonOf } from './season.ts';

test.each([
  ['2027-03-28', 'easter'], // Easter Sunday itself
  ['2027-03-30', ''],
  ['2038-04-25', 'easter'], // the latest day it can be
  ['2027-05-20', ''],
  ['2027-07-01', 'summer'],
  ['2027-10-31', 'halloween'],
  ['2027-12-24', 'xmas'],
  ['2028-01-01', 'winter'],
])('on %s the world wears "%s"', (day, theme) => {
  expect(seasonOf(Date.parse(day)).theme).toBe(theme);
});
