/*
 * Plays the look book through real clients against a running realm, and looks into the store where
 * the answers don't tell enough. Each test calls begin for a realm of its own, with a player who
 * has two looks and one free page, and uses its helpers to leaf, save and earn. The tests cover
 * paying for pages, refused looks, pictures of rooms, deleting while somebody leafs, and wearing a
 * look again.
 */
import sharp from 'sharp';
import { expect, test } from 'vitest';
import { readAvatarString } from '../../contract/avatarString.ts';
import { AvatarItemCategory } from '../../contract/codes/items.ts';
import { LevelRewardId } from '../../contract/codes/levelRewards.ts';
import { ROOM_BACKGROUND } from '../../contract/lookBackgrounds.ts';
import type { Request } from '../../contract/messages.ts';
import { clearPictures } from '../image/shownPictures.ts';
import { categoryOf } from '../items/catalogue.ts';
import { clothesOf, throwAway, wornBy } from '../items/clothes.ts';
import { freshRealm } from '../testing/freshRealm.ts';
import { TestClient } from '../testing/TestClient.ts';
import type { Look } from './looks.ts';

type Save = Request<'lookbook.save.look'>;

async function begin() {
  const { port, realm } = await freshRealm();
  const { store } = realm;
  const fox = await TestClient.play(port); // two looks, and a free page
  const leaf = async (by = fox, more = {}) => {
    // Fifteen entries hold the whole book here. Only the owner asks for the page that is for sale.
    const whole = { index: 0, amount: 15, account_id: fox.player, nobackpage: by !== fox, ...more };
    return (await by.ask('lookbook.list.get', whole)).list;
  };
  // By default a look that is accepted: worn clothes, a pose and a background that need no reward.
  // Tests change just the field that matters to them.
  const save = (more: Partial<Save> = {}) =>
    fox.ask('lookbook.save.look', {
      uiids: wornBy(store, fox.player),
      poseId: 1,
      bgId: -3,
      forcebuy: false,
      ...more,
    });
  // Goes straight into the table, without message or payment. A reward that the player has already
  // would break the primary key.
  const earn = (reward: number) => store.insert('owned_rewards', { player: fox.player, reward });
  const diamonds = () =>
    store.row<{ diamonds: number }>('select diamonds from accounts where id = ?', fox.player)?.diamonds;
  return { port, realm, store, fox, leaf, save, earn, diamonds };
}

test('a look fills a free page, and a new one where none is left, which is paid once', async () => {
  const { store, fox, leaf, save, diamonds } = await begin();
  // Ids of looks differ, so they are shown as a word. Of the others, -1 is the cover, -2 the page
  // for sale, and free pages count down from -3.
  const ids = async () => (await leaf()).map(({ lookId }) => (lookId > 0 ? 'look' : lookId));
  expect(await ids()).toEqual([-1, 'look', 'look', -3, -2]);
  await save();
  expect(await save()).toMatchObject({ save_lookbook_full: true });
  // The refused save has neither kept a look nor taken diamonds.
  expect([await ids(), diamonds()]).toEqual([[-1, 'look', 'look', 'look', -2], 2150]);
  await save({ forcebuy: true });
  await fox.ask('lookbook.buy.slots', {});
  // Two pages at 300 each, 2150 - 600 = 1550: one bought and filled by the save, one bought empty.
  expect([await ids(), diamonds()]).toEqual([[-1, 'look', 'look', 'look', 'look', -3, -2], 1550]);
  expect(await fox.ask('wardrobe.data.get', {})).toMatchObject({ totalLookSlots: 5, availableLookSlots: 1 });
  // With a free page left, forcebuy costs nothing.
  expect([await save({ forcebuy: true }), diamonds()]).toEqual([{ isFree: true }, 1550]);
  // One diamond short of a page, and the save before has used up the last free one.
  store.run('update accounts set diamonds = 299');
  expect(await save({ forcebuy: true })).toMatchObject({ not_enough_diamonds: true });
  expect(await fox.ask('lookbook.buy.slots', {})).toMatchObject({ buyslots_cant_afford: true });
  expect(diamonds()).toBe(299);
});

// Each case spoils one field of a save that would otherwise succeed, so the refusal can come from
// nothing else.
test.each<[string, (uiids: number[]) => Partial<Save>]>([
  ['things of others', (uiids) => ({ uiids: [...uiids, 1_000_000] })],
  ['nobody in the clothes', () => ({ uiids: [] })],
  ['a background that a later level brings', () => ({ bgId: -13 })],
  ['a background that there isn’t', () => ({ bgId: -999 })],
  ['a picture of somebody else', () => ({ bgId: 7 })],
  ['a room that is no picture', () => ({ bgId: ROOM_BACKGROUND, imageDataUrl: 'data:image/jpeg;base64,AAAA' })],
])('%s: no look is kept', async (_what, change) => {
  const { store, fox, leaf, save } = await begin();
  expect(await save(change(wornBy(store, fox.player)))).toMatchObject({ save_invalid_items: true });
  expect((await leaf()).filter(({ lookId }) => lookId > 0)).toHaveLength(2);
});

test('the room behind a look is seen by whoever opens the book, and goes with the look', async () => {
  const { port, realm, store, fox, leaf, save } = await begin();
  const owl = await TestClient.play(port, 'Pocket Owl');
  const savePainted = async (width: number, height: number) => {
    const canvas = sharp({ create: { width, height, channels: 3, background: 'teal' } });
    const picture = (await canvas.jpeg().toBuffer()).toString('base64');
    return save({ bgId: ROOM_BACKGROUND, imageDataUrl: `data:image/jpeg;base64,${picture}` });
  };
  // Lite accounts have their rooms read with ROOM_DETAIL, which the first size below must fail and
  // the second pass.
  store.run('update accounts set lite = 1 where id = ?', fox.player);
  expect(await savePainted(1600, 900)).toMatchObject({ save_invalid_items: true }); // a photo in its place
  await savePainted(428, 498);
  // The new look took the only free page, and a visitor gets no page for sale, so the look is the
  // last entry.
  const { avatar = '', lookId = 0 } = (await leaf(owl)).at(-1) ?? {};
  const { bgId = 0 } = JSON.parse(avatar) as Look;
  const see = async () => {
    // Clearing runs before each fetch: a picture that a look still shows must survive it, and one
    // whose look is gone must not.
    realm.act((turn) => clearPictures(turn.store));
    const [session] = realm.sessions.ofPlayer(owl.player);
    return (await fetch(`http://127.0.0.1:${port}/i1/${bgId.toString(36)}?JSESSIONID=${session?.id}`)).status;
  };
  expect(await see()).toBe(200);
  // The visitor neither owns the look nor keeps order, so the look has to be there still for the
  // owner's deletion.
  expect(await owl.ask('lookbook.delete.look', { lookId })).toMatchObject({ isCustom: true });
  await fox.ask('lookbook.delete.look', { lookId });
  expect([await see(), await fox.ask('lookbook.delete.look', { lookId })]).toMatchObject([
    404,
    { look_not_found: true },
  ]);
});

test('what is deleted shifts no page that was not turned yet', async () => {
  const { fox, leaf } = await begin();
  const [, first, second] = await leaf();
  await fox.ask('lookbook.delete.look', { lookId: first?.lookId ?? 0 });
  // The session still holds cover, first, second, so index 2 is the second look. A list bound anew
  // would have the free page there.
  expect(await leaf(fox, { index: 2, amount: 1 })).toEqual([second]);
});

test('a look puts on what is still there, once that is earned', async () => {
  const { port, realm, store, fox, leaf, earn } = await begin();
  const owl = await TestClient.play(port, 'Pocket Owl');
  const [, , look] = await leaf();
  const { lookId = 0, avatar = '' } = look ?? {};
  // Wearing needs the quick dress-up reward, even for one's own look.
  expect(await fox.ask('lookbook.wear.look', { lookId })).toMatchObject({ isCustom: true });
  earn(LevelRewardId.REWARD_LOOKBOOK_QUICK_DRESSUP);
  const shoes = clothesOf(store, fox.player).filter(({ aiid }) => categoryOf(aiid) === AvatarItemCategory.SHOES);
  // Every pair goes, not only the worn one, so that the look can't find its shoes.
  for (const { uiid } of shoes) realm.act((turn) => throwAway(turn, fox.player, uiid));

  const { uiids, avatar: worn } = await fox.ask('lookbook.wear.look', { lookId });
  const aiids = uiids.map((uiid) => clothesOf(store, fox.player).find((thing) => thing.uiid === uiid)?.aiid);
  const wanted = readAvatarString((JSON.parse(avatar) as Look).avatarString);
  // The look is put on without the shoes, and the rest keeps its order.
  expect(aiids).toEqual(wanted.itemIds.filter((aiid) => categoryOf(aiid) !== AvatarItemCategory.SHOES));
  expect(owl.pushes('account.update').at(-1)?.account.avatar).toBe(worn);
  // Wearing it with something missing leaves the kept look as it was.
  expect((await leaf(owl)).find((one) => one.lookId === lookId)?.avatar).toBe(avatar);
  expect(await owl.ask('lookbook.wear.look', { lookId })).toMatchObject({ isCustom: true });
});
