/*
 * Plays gifts through from both ends: clients ask a fresh realm over its port, and the tests look
 * into its store, move its clock or call deeds directly where a client can't. Each test gets its
 * own realm from friends(), with Teal Fox and Pocket Owl logged in, so nothing carries over from
 * one to the next. The evening test also counts on the age of the parcel that firstGifts.ts has
 * written.
 */
import { expect, test } from 'vitest';
import { ChatMessageType } from '../../contract/codes/chat.ts';
import type { Request } from '../../contract/messages.ts';
import { accountOf } from '../accounts/accounts.ts';
import { deleteAccount } from '../createaccount/deletedAccounts.ts';
import { text } from '../framework/text.ts';
import { block, unblock } from '../friends/block.ts';
import { designs } from '../items/catalogue.ts';
import { answerMessages } from '../one2one/life/answer.ts';
import { freshRealm } from '../testing/freshRealm.ts';
import { TestClient } from '../testing/TestClient.ts';
import { bringsGift } from './bringsGift.ts';
import { wrap } from './gifts.ts';

const { GIFT } = ChatMessageType;

async function friends() {
  const { port, realm } = await freshRealm();
  const [fox, owl] = [await TestClient.play(port, 'Teal Fox'), await TestClient.play(port, 'Pocket Owl')];
  // Asks anew each time, as the offers change once the owl owns a piece. Things that cost no
  // diamonds are left out, or comparing the purse before and after would prove nothing.
  const offered = async () =>
    (await fox.ask('gift.items.get', { index: 0, amount: 500, accountId: owl.player })).items.filter(
      ({ buyable, diamondPrice }) => buyable && diamondPrice > 0,
    );
  const [gift] = await offered();
  if (!gift) throw new Error('There is nothing to give');
  const message = (price = gift.diamondPrice): Request<'one2one.chatmsg.send'> => ({
    type: GIFT,
    toAccountId: owl.player,
    text: null,
    contentId: gift.aiid,
    contentId2: 0,
    videoKey: null,
    clientDiamondPrice: price,
    clientSapphirePrice: 0,
    contentString: null,
  });
  const diamonds = () => accountOf(realm.store, fox.player).diamonds;
  return { port, realm, fox, owl, gift, offered, message, diamonds };
}

test('a gift is the friend’s before the message comes, and hangs in the wardrobe once they have unwrapped it', async () => {
  const { fox, owl, gift, offered, message, diamonds } = await friends();
  const had = diamonds();
  const { msgId } = await fox.ask('one2one.chatmsg.send', message());
  expect(had - diamonds()).toBe(gift.diamondPrice);
  // A wrapped piece already counts as owned, so presentsFor moves on to another colour or marks
  // the design as not buyable.
  expect((await offered()).map(({ aiid }) => aiid)).not.toContain(gift.aiid);

  const { message: came } = await owl.until(() => owl.pushes('friendbar.messages.newMessage').at(-1));
  const { itemData } = owl.pushes('gift.push.item')[0] ?? {};
  expect(came).toMatchObject({ id: msgId, contentId: gift.aiid, contentId2: itemData?.uiid });
  const thing = async () =>
    (await owl.ask('dressup.items.get', {})).wItems.find(({ uiid }) => uiid === itemData?.uiid)?.visibleTs;
  expect([itemData?.isGift, await thing()]).toEqual([true, 0]);

  const opening = { msgId, otherAccountId: fox.player, type: GIFT, contentId: gift.aiid };
  await fox.ask('gift.item.open', opening); // not theirs to open
  expect(await thing()).toBe(0);
  await owl.ask('gift.item.open', opening);
  expect(await thing()).toBeGreaterThan(0);
  const history = { recepientId: fox.player, index: 0, amount: 1, reinit: true };
  expect((await owl.ask('one2one.chatmsg.get', history)).messages[0]?.isUsed).toBe(true);
});

test('a gift that can’t be given costs nothing', async () => {
  const { port, realm, fox, owl, gift, message, diamonds } = await friends();
  const had = diamonds();
  // One diamond less than the shop asks is enough for PRICE_HAS_CHANGED, which giveGift throws
  // before it takes anything.
  expect(await fox.ask('one2one.chatmsg.send', message(gift.diamondPrice - 1))).toMatchObject({
    errorText: text(5944),
  });
  const { aiid, diamondPrice, sapphirePrice } = gift;
  const inky = accountOf(realm.store, realm.store.numbers("select id from accounts where name = 'Inky Otter'")[0] ?? 0);
  const forStranger = { aiid, diamondPrice, sapphirePrice, receiver: inky.id };
  expect(await fox.ask('gift.item.buy', forStranger)).toMatchObject({ errorText: text(1598) });
  // With 3 diamonds left the owl can't pay for a piece that costs more. Friendship and price are
  // right this time, so the refusal comes from the purse.
  realm.store.run('update accounts set diamonds = 3 where id = ?', owl.player);
  const back = await owl.ask('gift.items.get', { index: 0, amount: 500, accountId: fox.player });
  const dear = back.items.find(({ buyable, diamondPrice: price }) => buyable && price > 3);
  const { diamondPrice: price = 0, aiid: wanted = 0 } = dear ?? {};
  const tooDear = { aiid: wanted, diamondPrice: price, sapphirePrice: 0, receiver: fox.player };
  expect(await owl.ask('gift.item.buy', tooDear)).toMatchObject({ errorText: text(1113) });
  expect([had - diamonds(), accountOf(realm.store, owl.player).diamonds]).toEqual([0, 3]);
  expect((await TestClient.play(port, 'Teal Fox')).pushes('gift.push.item')).toEqual([]);
});

test('a friend brings a gift on the second evening, if the one before is unwrapped, and no third one in that week', async () => {
  const { realm, fox } = await friends();
  // The search stops at the first success, so one call brings one gift at most.
  const comes = () => [1, 2].some(() => realm.act((turn) => bringsGift.act(turn, fox.player))); // first they log in
  const unwrap = () => realm.store.run('update messages set is_used = 1 where type = ?', GIFT);
  unwrap();
  // Unwrapped, but sent 0.16 days ago: 13824 seconds are less than the 43200 of half a day.
  expect(comes()).toBe(false);
  // The clock is moved in milliseconds, so this is one day. The parcel is then 1.16 days old and a
  // gift may come; the next try fails, as the new one is still wrapped.
  realm.clock.ahead += 86_400_000;
  expect([comes(), comes()]).toEqual([true, false]);
  await fox.until(() => fox.pushes('gift.push.item')[0]);
  realm.clock.ahead += 86_400_000;
  unwrap();
  // Both gifts are unwrapped and older than half a day, but they lie within the same seven days,
  // which reaches MOST_IN_A_WEEK.
  expect(comes()).toBe(false);
});

test('one of the realm’s own players unwraps a gift, also when words came after it', async () => {
  const { realm, fox, owl, message } = await friends();
  owl.cut();
  await fox.ask('one2one.chatmsg.send', message());
  // The text comes after the gift, so the gift is no longer the last message in the chat when the
  // owl answers.
  await fox.ask('one2one.chatmsg.send', {
    ...message(0),
    type: ChatMessageType.TEXT,
    contentId: null,
    text: 'For you',
  });
  realm.awake.add(owl.player);
  realm.clock.ahead += 60_000;
  realm.act(answerMessages);
  expect(realm.store.numbers('select is_used from messages where sender = ? and type = ?', fox.player, GIFT)).toEqual([
    1,
  ]);
});

test('gifts in chats that nobody can open any more are unwrapped', async () => {
  const { realm, fox, owl } = await friends();
  const [first, second] = designs['hoodie'] ?? [];
  // Pieces of the owl that are still in their paper; unwrap takes them off this list by setting
  // visible to a time.
  const wrapped = () =>
    realm.store.numbers('select aiid from clothes where visible = 0 and is_gift = 1 and owner = ?', owl.player);
  // Calls wrap without giveGift, so neither price nor level matters, and the colour can be chosen.
  const give = (aiid = 0) => realm.act((turn) => void wrap(turn, fox.player, owl.player, aiid));
  give(first);
  expect(wrapped()).toEqual([first]);
  realm.act((turn) => block(turn, owl.player, fox.player));
  expect(wrapped()).toEqual([]);
  realm.act((turn) => unblock(turn, owl.player, fox.player));
  give(second);
  realm.act((turn) => deleteAccount(turn, fox.player));
  expect(wrapped()).toEqual([]);
});
