/*
 * Paints paper figures dressed in named items and compares the pieces drawn, each written as item
 * name and sprite id, with the expected ones. The items are cut once before the tests run, and
 * each call of paint takes a canvas of its own, so no list mixes two pictures. The cases cover the
 * order of pieces, backgrounds, underwear and the choice between versions of a piece.
 */
import { beforeAll, describe, expect, it } from 'vitest';
import { AvatarGender } from '../../../contract/codes/items.ts';
import { ItemFlag } from '../../../contract/itemRecord.ts';
import { Avatar } from './Avatar.ts';
import { AvatarPaintCanvas } from './AvatarPaintCanvas.ts';
import { AvatarPaintTarget } from './AvatarPaintTarget.ts';
import type { PaintParams } from './PaintParams.ts';
import { cutPaper, idOf, watch } from './testing/paperDoll.ts';

const { GIRL, BOY } = AvatarGender;
const { COVERS_GIRL_TOP, COVERS_GIRL_PANTS, COVERS_BOY_PANTS } = ItemFlag;

beforeAll(() => {
  cutPaper({
    hoodie: { category: 'TOPS', ids: [70, 10, -10, 140, -140], flags: COVERS_GIRL_TOP },
    jeans: {
      category: 'PANTS',
      ids: [80, 60, -60],
      flags: COVERS_GIRL_PANTS | COVERS_BOY_PANTS | ItemFlag.PG_TORSO_INNER,
    },
    belt: { category: 'BELTS_SCARFS', ids: [70] },
    wings: { category: 'STUFF', ids: [-70] },
    pack: { category: 'BAGS', ids: [70, -70] },
    plaits: { category: 'HAIR', ids: [100, -100, 101] },
    cap: { category: 'HATS', ids: [100, 101, -100], flags: ItemFlag.PG_HEAD_OUTER },
    heels: { category: 'SHOES', ids: [40, 41, 111], flags: ItemFlag.HIGH_HEELS },
    socks: { category: 'SHOES', ids: [40, 41] },
    cherry: { category: 'LIPSTICK', ids: [102, 103] },
    lenses: { category: 'EYE_CONTACTS', ids: [100] },
    sky: { category: 'STUFF', ids: [-3, 0, 5] },
  });
});

function paint(gender: AvatarGender, worn: string[], params: PaintParams = {}): string[] {
  const canvas = new AvatarPaintCanvas(AvatarPaintTarget.ACCOUNT_THUMBNAIL);
  // The watch must be in place before painting: the list is still empty here and fills as pieces
  // are drawn.
  const drawn = watch(canvas.getCanvasContext());
  canvas.setAvatar(new Avatar(gender, 1, worn.map(idOf)));
  expect(canvas.paint(params)).toBe(true);
  expect(canvas.getLastError()).toBeNull();
  return drawn;
}

it('paints a dressed figure from the back to the front', () => {
  // Behind the body the item worn later is painted first, so pack -70 precedes wings -70; in
  // front, belt 70 precedes pack 70. Plaits show both 100 and 101 because hair does not blink, but
  // cap 101 is missing: outside the head group, only ids divisible by ten pass on a bone like
  // this.
  const worn = ['plaits', 'body', 'jeans', 'hoodie', 'belt', 'wings', 'pack', 'cap', 'eyes'];
  expect(paint(GIRL, worn).join(', ')).toBe(
    [
      'cap -100, pack -70, wings -70, plaits -100',
      'hoodie -10, body 10, body 20, body 30, hoodie 10',
      'jeans -60, body 40, body 50, body 60, jeans 60',
      'body 90, body 70, body 80, jeans 80',
      'body 110, body 120, body 130',
      'hoodie 70, belt 70, pack 70',
      'eyes 100, body 100, body 102, makeup 100, plaits 100, plaits 101',
      'hoodie -140, body 140, body 150, body 160, hoodie 140',
      'cap 100',
    ].join(', '),
  );
});

it('paints backgrounds around everything, unless a room is there', () => {
  const drawn = paint(GIRL, ['eyes', 'sky', 'body']);
  // 5 is no multiple of ten, yet sky 5 is painted: on bone 0 only `hideBgItems` decides.
  expect([drawn.at(0), ...drawn.slice(-2)]).toEqual(['sky -3', 'sky 0', 'sky 5']);
  expect(paint(GIRL, ['eyes', 'sky', 'body'], { hideBgItems: true }).join()).not.toContain('sky');
});

describe('nobody is undressed', () => {
  it.each([
    [GIRL, [], ['shorts 80', 'shirt 70']],
    [GIRL, ['hoodie'], ['shorts 80']],
    [GIRL, ['jeans'], ['shirt 70']],
    [GIRL, ['jeans', 'hoodie'], []],
    [BOY, ['hoodie'], ['shorts 80']],
    [BOY, ['jeans'], []],
  ])('gender %i in %j wears %j below', (gender, worn, underwear) => {
    const drawn = paint(gender, ['eyes', 'body', ...worn]);
    // The prefix picks out shorts and shirt and keeps the painting order, hence shorts 80 before
    // shirt 70.
    expect(drawn.filter((piece) => piece.startsWith('sh'))).toEqual(underwear);
  });
});

describe('of several versions of a piece, one is painted', () => {
  // With `lipsId` 103 and lipstick on, cherry 102 fails the id test and body 103 gives way to the
  // lips item, which leaves cherry 103. High heels turn the rule for feet round for everything
  // worn there, so the socks change from 40 to 41 as well.
  it.each<[what: string, worn: string[], params: PaintParams, shown: string[], hidden: string[]]>([
    [
      'eyes that are shut',
      ['plaits'],
      { closedEyes: true },
      ['body 101', 'makeup 101', 'plaits 100'],
      ['eyes 100', 'body 100'],
    ],
    ['somebody asleep', [], { offline: true }, ['body 101'], ['body 100']],
    ['another mouth', [], { lipsId: 103 }, ['body 103'], ['body 102']],
    ['lipstick', ['cherry'], { lipsId: 103 }, ['cherry 103'], ['body 103', 'cherry 102']],
    ['flat shoes', ['socks'], {}, ['socks 40', 'body 110'], ['socks 41', 'body 41']],
    ['heels', ['socks', 'heels'], {}, ['socks 41', 'heels 41', 'heels 111', 'body 111'], ['socks 40', 'body 40']],
    ['lenses', ['lenses'], {}, ['lenses 100'], ['eyes 100']],
  ])('%s', (_what, worn, params, shown, hidden) => {
    const drawn = paint(GIRL, ['eyes', 'body', ...worn], params);
    expect(drawn).toEqual(expect.arrayContaining(shown));
    // Filtering proves that each hidden piece is absent; a negated `arrayContaining` would pass as
    // soon as one of them was missing.
    expect(drawn.filter((piece) => hidden.includes(piece))).toEqual([]);
  });
});
