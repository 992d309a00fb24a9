/*
 * Checks the order in which the figure wears its things while basket and wardrobe change beneath
 * it. `dressed` builds both collections with a layering on top, and the tests then act on the
 * collections or on the two move methods and compare the ids from back to front.
 */
import { beforeEach, expect, test } from 'vitest';
import { ItemLayerMoveState } from '../../../contract/codes/items.ts';
import { logIn } from '../../testing/logIn.ts';
import { DressUpItemCollection } from './DressUpItemCollection.ts';
import { DressUpItemLayering } from './DressUpItemLayering.ts';
import { PoseItemData } from './PoseItemData.ts';
import { ShopAvatarItemData } from './ShopAvatarItemData.ts';
import { ShopItemAvatarItemRef } from './ShopItemAvatarItemRef.ts';
import { offerRecord, thingRecord } from './testing/clothes.ts';
import { UpdateJob } from './UpdateJob.ts';
import { WardrobeItemData } from './WardrobeItemData.ts';

const [HAIR, BODY] = [18, 19] as const;
const { NONE, LEFT, RIGHT, BOTH } = ItemLayerMoveState;

beforeEach(() => logIn());

const own = (aiid: number, category: 18 | 19) => new WardrobeItemData(thingRecord(aiid, aiid, { category }));
const offered = (aiid: number) =>
  new ShopAvatarItemData(
    offerRecord(aiid, { category: HAIR }),
    new ShopItemAvatarItemRef({ aiid, hex: '' }),
    new UpdateJob(),
  );

function dressed(...worn: WardrobeItemData[]) {
  const [basket, wardrobe] = [
    new DressUpItemCollection<ShopAvatarItemData>(),
    new DressUpItemCollection<WardrobeItemData>(),
  ];
  const layering = DressUpItemLayering.createDressUpItemLayeringForShop(basket, wardrobe);
  // The layering already listens by now, so this reset reaches it and makes it take over the worn
  // things.
  wardrobe.resetItemCollection(worn);
  return { basket, wardrobe, layering, order: () => layering.getCollection().map((item) => item.getAvatarItemId()) };
}

test('what is taken off again brings back what it had replaced, and its place', () => {
  // The figure starts as [100, 10, 11, 3]. Trying on 20 removes both 10 and 11 from the order but
  // remembers only 11, the one further in front. Swapping 20 for 21 finds no worn thing to
  // remember, so 11 is kept and returns where 21 stood.
  const { basket, order } = dressed(own(100, BODY), own(10, HAIR), own(11, HAIR), new PoseItemData(3));
  const [first, second] = [offered(20), offered(21)];
  basket.addItemToCollection(first);
  expect(order()).toEqual([100, 3, 20]);
  basket.addItemToCollection(second);
  expect(order()).toEqual([100, 3, 21]);
  basket.removeItemFromCollection(second);
  expect(order()).toEqual([100, 3, 11]);
});

test('things of a kind can be worn beside each other, and moved forward and back', () => {
  const { wardrobe, layering, order } = dressed(own(100, BODY), own(10, HAIR));
  expect(layering.moveItemLeftOneLayer()).toBe(NONE);
  wardrobe.addItemToCollection(own(11, HAIR), true);
  expect(order()).toEqual([100, 10, 11]);
  expect([layering.moveItemLeftOneLayer(), order()]).toEqual([BOTH, [100, 11, 10]]);
  // The first step gives [11, 100, 10]. The second has no neighbour to swap with and changes
  // nothing, so both answer RIGHT.
  expect([layering.moveItemLeftOneLayer(), layering.moveItemLeftOneLayer()]).toEqual([RIGHT, RIGHT]);
  // Picks 10, the first of its kind in the wardrobe collection, though 11 lies further back on the
  // figure. As 10 is already in front, the step to the right below changes nothing.
  expect(layering.setActiveItemFromWardrobe(HAIR)).toBe(LEFT);
  expect(layering.moveItemRightOneLayer()).toBe(LEFT);
  wardrobe.addItemToCollection(own(12, HAIR));
  expect(order()).toEqual([100, 12]);
});
