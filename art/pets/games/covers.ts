/*
 * Puts together two cover pictures over one shared sky: the spool house with some doors open, and
 * the birdhouse with things looking out. Both number their nine places down each column first.
 */
import { birdhouse, LARGE } from '../../birdhouse/house.ts';
import { BIRDS } from '../../birdhouse/birds.ts';
import { alarm, bomb } from '../../birdhouse/things.ts';
import { at, type Svg } from '../../base/svg.ts';
import { sky } from '../../scenes/sky.ts';
import { tabby } from '../cats/tabby.ts';
import { beagle } from '../dogs/beagle.ts';
import { fox } from '../forest/fox.ts';
import type { Kind } from '../kind.ts';
import { rabbit } from '../pets/rabbit.ts';
import { leaf, LEAVES } from './door.ts';
import { DOORS, HOUSE, memoryHouse } from './spoolHouse.ts';

export const COVER = { width: 278, height: 264 };

const air = sky(COVER.width, COVER.height, ['#8FD0CB', '#CFE8DC', '#FDE9C6']);

const guests: Partial<Record<number, Kind>> = { 0: rabbit, 4: fox, 6: tabby, 7: beagle };

/**
 * Door 4 is column 1, row 1: the fox stands there, and (4 × 5 + 1) % 4 = 1 picks the second leaf
 * colour. A guest's door uses the last swing frame, and the leaf is painted over the guest.
 * `HOUSE.top` is added because the house is already shifted by it.
 */
const doors = DOORS.x.flatMap((x, column) =>
  DOORS.y.map((y, row) => {
    const n = column * 3 + row;
    const guest = guests[n];
    const inside = guest ? at(50, 136, 0.24, guest.draw(2)) : '';
    return at(x, y + HOUSE.top, 1, inside + leaf(LEAVES[(n * 5 + row) % 4]!, guest ? 3 : 0));
  }),
);

/** What the two games look like, for whoever chooses one. */
export const memoryCover: Svg = air + at(16, 14, 0.366, memoryHouse + doors.join(''));

/**
 * The place in the list decides the hole, so hole 5 is column 1, row 2. Empty strings must stay,
 * or the later art would move up.
 */
const lookOut = (art: Svg, hole: number): Svg => {
  const [x, y] = [LARGE.x[Math.floor(hole / 3)]!, LARGE.y[hole % 3]!];
  return at(x + LARGE.cell / 2, y + LARGE.cell / 2, 1.25, art);
};

export const birdCover: Svg =
  air +
  at(
    35,
    58,
    0.347,
    birdhouse(LARGE) + [BIRDS[0]!, BIRDS[1]!, '', alarm, BIRDS[4]!, '', BIRDS[2]!, bomb, ''].map(lookOut).join(''),
  );
