/*
 * Checks friendships from the clients' side: who hears of comings and goings, how requests end,
 * who is told of a changed account, and what can be seen before the login. Each test has a realm
 * of its own, so changes made directly in its store don't reach the others.
 */
import { expect, test } from 'vitest';
import { AccountRelation } from '../../contract/codes/accounts.ts';
import { text } from '../framework/text.ts';
import { freshRealm } from '../testing/freshRealm.ts';
import { TestClient } from '../testing/TestClient.ts';

test('friends hear who comes and who goes; a record says the same as the push', async () => {
  const { port, realm } = await freshRealm();
  const fox = await TestClient.play(port, 'Teal Fox');
  const stranger = await TestClient.play(port, 'Star Noodle');
  const owl = await TestClient.play(port, 'Pocket Owl');
  // Other friends may come and go meanwhile, so only pushes about the owl count.
  const heard = () => fox.pushes('friendbar.user.onlineStatus').filter(({ account }) => account.name === 'Pocket Owl');
  const { online, account } = await fox.until(() => heard()[0]);
  expect([online, account.online]).toEqual([true, true]);

  await owl.ask('landingpage.logout', { autologinkey: null });
  await fox.until(() => heard()[1]);
  // Going offline changes the online flag but not the revision.
  expect(heard()[1]).toMatchObject({ online: false, account: { online: false, revision: account.revision } });
  // An id asked for twice yields one record, and the unknown 999 yields none rather than an error.
  const { accounts } = await fox.ask('account.get', { accountIds: [account.accountId, 999, account.accountId] });
  expect(accounts).toEqual([heard()[1]?.account]);
  // The stranger is no friend of the owl. This is checked after the fox has heard both pushes, as
  // an earlier look could pass merely because nothing had been sent yet.
  expect(stranger.pushes('friendbar.user.onlineStatus').map((push) => push.account.name)).not.toContain('Pocket Owl');
  expect(realm.isOnline(account.accountId)).toBe(false);
});

test('friend requests', async () => {
  const { port, realm } = await freshRealm();
  const fox = await TestClient.play(port, 'Teal Fox');
  const noodle = await TestClient.play(port, 'Star Noodle');
  const idOf = (name: string) =>
    realm.store.row<{ id: number }>('select id from accounts where name = ?', name)?.id ?? 0;
  const send = (client: TestClient, name: string) => client.ask('friendship.request.send', { receiverId: idOf(name) });
  // The three outcomes in turn: the first request is stored, the second finds it waiting, and the
  // noodle's own request meets the fox's and makes them friends. After that a request is refused.
  expect(await send(fox, 'Star Noodle')).toEqual({});
  expect(await send(fox, 'Star Noodle')).toEqual({ alreadyRequestedFriendship: true });
  expect(await send(noodle, 'Teal Fox')).toEqual({ autoAccepted: true });
  expect(await send(fox, 'Star Noodle')).toMatchObject({ isCustom: true, alreadyFriends: true });
  // Each friendship has a row for either side, so both columns are searched. With a row left for
  // the fox, the request below would be refused as already friends.
  realm.store.run(
    'delete from friendships where player = ? or friend = ?',
    idOf('Button Museum'),
    idOf('Button Museum'),
  );
  expect(await send(fox, 'Button Museum')).toEqual({ autoAccepted: true });
  const news = await fox.until(() => fox.pushes('friendbar.friends.relationChange').at(-1));
  expect(news).toMatchObject({ account: { name: 'Button Museum' }, accountRelation: AccountRelation.FRIEND });
  // A guide, the player's own account and an unknown name, which idOf turns into 0, are refused
  // with the same text.
  for (const name of ['Marel', 'Teal Fox', 'Nobody']) {
    expect(await send(fox, name)).toMatchObject({ isCustom: true, errorText: text(5943) });
  }
});

test('a change is told to all others, but not to the client that made it', async () => {
  const { port, realm } = await freshRealm();
  const [fox, owl] = [await TestClient.play(port, 'Teal Fox'), await TestClient.play(port, 'Pocket Owl')];
  realm.store.run("update accounts set points = 100000 where name = 'Teal Fox'");
  const { level } = await fox.ask('account.levelup.request', {});
  const { account } = await owl.until(() => owl.pushes('account.update')[0]);
  expect(account).toMatchObject({ name: 'Teal Fox', level, revision: 2 });
  // A push to the fox would have been sent before this answer, so once the answer is here, an
  // empty list means that none was sent.
  await fox.ask('account.get', { accountIds: [] });
  expect(fox.pushes('account.update')).toEqual([]);
});

test('before the login only the guides can be seen', async () => {
  const { port } = await freshRealm();
  const client = await TestClient.connect(port);
  // Five ids are asked for, but only three records come back: the others are left out without an
  // error.
  const { accounts } = await client.ask('account.get', { accountIds: [1, 2, 3, 4, 5] });
  expect(accounts.map(({ name, online }) => [name, online])).toEqual([
    ['Marel', true],
    ['Toben', true],
    ['Drummel', true],
  ]);
});
