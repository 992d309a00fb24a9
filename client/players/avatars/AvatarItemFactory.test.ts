/*
 * Starts the item factory against a small shipped catalogue and a mocked server, then checks which
 * chunks it asks for, where items and defaults come from, and how an item is put on display. The
 * factory is reached through static methods, so each test calls start before it uses get.
 */
import { beforeEach, expect, it, vi } from 'vitest';
import type { ItemChunk } from '../../../contract/items.ts';
import { AvatarGender, AvatarItemCategory as Category } from '../../../contract/codes/items.ts';
import { Page } from '../../framework/pages/Page.ts';
import { Pavrin } from '../../framework/pages/Pavrin.ts';
import { installPavrin } from '../../framework/pavrin.ts';
import { AvatarItem } from './AvatarItem.ts';
import { AvatarItemFactory } from './AvatarItemFactory.ts';
import { setLocalCatalogue } from './localCatalogue.ts';

const { GIRL, BOY } = AvatarGender;
const recordOf = (category: Category) => `${category},3,Tq4Hb7Wn2Kx9Lm,BvAAAAB4BaA8AK,EACA`;

const SHIPPED = new Map<number, Category>([
  [1, Category.BODIES],
  [2, Category.BODIES],
  [3, Category.EYES],
  [15, Category.HAIR],
  [455, Category.HAIR],
  [815, Category.EYES],
  [2864, Category.HAIR],
]);

const chunk = (
  id: number,
  records: [aiid: number, category: Category][],
  more: Partial<ItemChunk> = {},
): ItemChunk => ({
  ceparams: { id },
  avatarItemData: Object.fromEntries(records.map(([aiid, category]) => [aiid, recordOf(category)])),
  ...more,
});

/** Starts the catalogue with a server that has these chunks, and refuses others. Answers with what was asked. */
async function start(...chunks: ItemChunk[]): Promise<{ asked: number[]; errors: number }> {
  const asked: number[] = [];
  vi.spyOn(Page.prototype, 'pipeRequest').mockImplementation((handle, request, onSuccess, onError) => {
    const { id } = (request as { ceparams: { id: number } }).ceparams;
    asked.push(id);
    const found = chunks.find(({ ceparams }) => ceparams.id === id);
    if (found) onSuccess?.(handle, found as never);
    else onError?.(handle, { errorType: 1 } as never);
  });
  const onError = vi.fn();
  // Either outcome settles the promise, so a failed start ends the wait as well. Further calls of
  // resolve do nothing, while onError goes on counting.
  await new Promise<void>((resolve) => {
    AvatarItemFactory.init(resolve, () => {
      onError();
      resolve();
    });
  });
  return { asked, errors: onError.mock.calls.length };
}

beforeEach(() => {
  vi.spyOn(console, 'log').mockImplementation(() => undefined);
  installPavrin(new Pavrin());
  // The local catalogue claims all ids below 20,000 but has records for the seven in SHIPPED only;
  // for the others it answers null.
  setLocalCatalogue({
    hasAvatarItem: (aiid) => aiid < 20_000,
    getAvatarItem: (aiid) => {
      const category = SHIPPED.get(aiid);
      return category ? AvatarItem.parseString(aiid, recordOf(category)) : null;
    },
    getMaxAvatarItemCEparamsId: () => 19,
    addAvatarItemsToCategoryMap: (categories) => {
      for (const [aiid, category] of SHIPPED) categories.set(category, [...(categories.get(category) ?? []), aiid]);
    },
  });
});

it('asks only for what does not ship with the client', async () => {
  // Chunks 1 and 19 are not above the local maximum of 19, so just 20 and 21 are fetched after
  // chunk 0.
  const first = chunk(0, [[4, Category.TOPS]], {
    otherChunkIds: [1, 19, 20, 21],
    defaultAvatarItemData: { 1: 10, 16: 99 },
  });
  const { asked } = await start(first, chunk(20, [[20_001, Category.HATS]]), chunk(21, [[21_001, Category.HATS]]));
  expect(asked).toEqual([0, 20, 21]);

  const factory = AvatarItemFactory.get();
  // Item 4 is in chunk 0, yet stays unknown: its id is one that the local catalogue claims, and
  // that has no record of it. The same goes for 4321, which no chunk holds either.
  expect([20_001, 21_001, 4, 4321].map((aiid) => factory.getItem(aiid)?.getCategory())).toEqual([
    9,
    9,
    undefined,
    undefined,
  ]);
  expect(factory.getItem(20_001)).toBe(factory.getItem(20_001));
  // Type 1 takes the server's default, but type 16 gives 15 in spite of the 99 that was sent.
  expect([factory.getDefaultItemAiid(1), factory.getDefaultItemAiid(16)]).toEqual([10, 15]);
  expect(() => factory.getDefaultItemAiid(2)).toThrow('Unable to find default item aiid for type: 2');

  expect([20_001, 21_001]).toContain(factory.getRandomAiid(Category.HATS));
  expect(factory.getRandomAiid(Category.POSES)).toBe(0);
  const worn = factory
    .getRandomAvatar()
    .getItemIds()
    .map((aiid) => factory.getItem(aiid)?.getCategory());
  expect(worn).toEqual(expect.arrayContaining([Category.BODIES, Category.EYES]));
});

it('shows each kind of item on somebody who wears the rest', async () => {
  // The position sets the id: hats get 20,000, eye makeup 20,001, hair 20,002, contacts 20,003 and
  // bodies 20,004.
  const parts = [Category.HATS, Category.EYE_MAKEUP, Category.HAIR, Category.EYE_CONTACTS, Category.BODIES];
  await start(
    chunk(0, [], { otherChunkIds: [20] }),
    chunk(
      20,
      parts.map((category, i) => [20_000 + i, category]),
    ),
  );
  const shown = (gender: AvatarGender, aiid?: number) => AvatarItemFactory.get().getAiidsForItemDisplay(gender, aiid);
  expect([shown(BOY), shown(GIRL), shown(GIRL, 999)]).toEqual([[815, 2, 455], [3, 1, 2864], null]);
  // The order of the ids matters. A hat is added at the end and makeup goes in before the hair,
  // while hair, contacts and bodies take the place of the hair, eyes or body worn otherwise.
  expect(parts.map((_part, i) => shown(GIRL, 20_000 + i))).toEqual([
    [3, 1, 2864, 20_000],
    [3, 1, 20_001, 2864],
    [3, 1, 20_002],
    [20_003, 1, 2864],
    [3, 20_004, 2864],
  ]);
});

it('tells once that the catalogue cannot be had', async () => {
  // Both chunks are refused, and 21 is still asked for after 20, but the error is told once.
  expect(await start(chunk(0, [], { otherChunkIds: [20, 21] }))).toEqual({ asked: [0, 20, 21], errors: 1 });
});
