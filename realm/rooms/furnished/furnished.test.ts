/*
 * Furnishes every room in each of its schemes and gathers one sentence for each thing that leaves
 * the room or overlaps an earlier one. Taken cells are remembered per room and scheme, so of two
 * things in conflict the later is reported. Coverings are checked on the way, and the list of
 * sentences must end up empty.
 */
import { expect, test } from 'vitest';
import { RoomItemFlag } from '../../../contract/roomItemRecord.ts';
import { furnitureRecord } from '../catalogue.ts';
import { furnish } from './furnished.ts';
import { FURNISHED } from './index.ts';

const { DISPGROUP_MASK, PATTERN, WALL } = RoomItemFlag;

test('nothing in a furnished room stands in the way of anything else', () => {
  const faults = Object.entries(FURNISHED).flatMap(([name, furnished]) =>
    furnished.schemes.flatMap((_, variant) => {
      const { size, coverings, things } = furnish(furnished, variant);
      const taken = new Map<string, string>();
      const faultsOf = ({ id, x, y, angle }: (typeof things)[number], place: number) => {
        const { flags, lenX, lenY } = furnitureRecord(id)!;
        const group = flags & DISPGROUP_MASK;
        // What hangs is never turned: its second length runs up the wall at either angle, and so
        // is held against the room's height of 8.
        const isTurned = group !== WALL && angle === 1;
        const [wide, deep] = isTurned ? [lenY, lenX] : [lenX, lenY];
        const [right, far] = [size[0], group === WALL ? size[2] : size[1]];
        const called = `${name}: ${furnished.things[place]![0]} at ${x}, ${y}`;
        if (x < 0 || y < 0 || x + wide > right || y + deep > far) return [`${called} leaves the room`];
        // Things of different groups may share a cell. The angle is in the key for walls alone, to
        // keep the two walls apart.
        const cells = Array.from({ length: wide * deep }, (_cell, i) =>
          [group, group === WALL && angle, x + (i % wide), y + Math.floor(i / wide)].join(),
        );
        const others = new Set(cells.map((cell) => taken.get(cell)).filter((other) => other !== undefined));
        for (const cell of cells) taken.set(cell, called);
        return [...others].map((other) => `${called} is in the way of ${other}`);
      };
      expect(coverings.map((id) => furnitureRecord(id)!.flags & DISPGROUP_MASK)).toEqual([
        PATTERN | WALL,
        PATTERN | WALL,
        PATTERN,
      ]);
      return things.flatMap(faultsOf);
    }),
  );
  // A fault names no scheme, so one that shows up in all of them is listed once.
  expect([...new Set(faults)]).toEqual([]);
});
