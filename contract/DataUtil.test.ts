import { describe, expect, it } from 'vitest';
import { DataUtil } from './DataUtil.ts';

const { readFloat24, readInt12S, readInt12U, readIntSVW, readIntTiny, writeIntSVW } = DataUtil;

describe('DataUtil', () => {
  it.each([
    [0, 'AA'],
    [5, 'AF'],
    [-5, 'QF'],
    [511, 'H/'],
    [512, 'gAB'],
    [-512, 'wAB'],
    [1000, 'noB'],
    [16_383, 'n/f'],
    [16_384, 'gAgB'],
    [536_870_912, 'gAggggB'],
    [2_147_483_647, 'n/////D'],
    [-2_147_483_647, '3/////D'],
  ])('writes %i as %s and reads it from within a text', (value, text) => {
    expect(writeIntSVW(value)).toBe(text);
    expect(readIntSVW(`+${text}/`, 1)).toEqual([value, text.length]);
  });

  it('reads a negative zero as plain zero', () => {
    expect(readIntSVW('QA')).toEqual([0, 2]);
  });

  it.each([2_147_483_648, -2_147_483_648])('refuses to write %i', (value) => {
    expect(() => writeIntSVW(value)).toThrow(`writeIntSVW overflow: ${value}`);
  });

  it('reads numbers of fixed width', () => {
    expect(['AA', 'BA', '//'].map((text) => readInt12U(text))).toEqual([0, 64, 4095]);
    expect(['//', 'gA', 'f/', '+c'].map((text) => readInt12S(text))).toEqual([-1, -2048, 2047, -100]);
    expect([readIntTiny('A='), readIntTiny('A=', 1)]).toEqual([0, 64]);
  });

  it.each([
    [[0x3f, 0, 0], 1],
    [[0x3e, 0, 0], 0.5],
    [[0xc0, 0x40, 0], -2.5],
    [[0x80, 0, 0], 0],
    [[0, 0, 1], (1 + 1 / 65_536) * 2 ** -63],
    [[0x7f, 0xff, 0xff], (2 - 2 ** -16) * 2 ** 64],
  ])('reads the bytes %j as %d', (bytes, value) => {
    expect(readFloat24(String.fromCharCode(...bytes))).toBe(value);
  });

  it('reads a matrix from base 64', () => {
    const bytes = atob('PwAAAAAAAAAAPwAAAAAAAAAA');
    expect([0, 3, 6, 9, 12, 15].map((position) => readFloat24(bytes, position))).toEqual([1, 0, 0, 1, 0, 0]);
  });

  it('stays within a text that breaks off', () => {
    expect(readIntSVW('g')).toEqual([0, 3]);
    expect(readInt12U('B')).toBe(64);
  });
});
