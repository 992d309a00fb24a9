/*
 * Checks the bell's count, the words of notifications and the telling of birthdays. The tests move
 * the realm's clock and call the functions through `realm.act`, so they need not wait for a beat.
 */
import { expect, test } from 'vitest';
import { NotificationType, TopbarType } from '../../contract/codes/chat.ts';
import { freshRealm } from '../testing/freshRealm.ts';
import { TestClient } from '../testing/TestClient.ts';
import { tellBirthdays } from './birthdays.ts';
import { notify } from './notify.ts';

test('the bell counts what came since the last look, and names of players are text in it', async () => {
  const { port, realm } = await freshRealm();
  const [fox, owl] = [await TestClient.play(port), await TestClient.play(port, 'Pocket Owl')];
  // Today's birthdays are told and then deleted. As the day now counts as told, a later beat on it
  // adds none that would upset the counts.
  realm.act(tellBirthdays);
  realm.store.run('delete from notifications');
  // Besides markup, the name holds `$&`, which a plain replacement string would expand to the
  // matched placeholder.
  realm.store.run("update accounts set name = '<i>$&</i>' where id = ?", owl.player);
  const like = { player: fox.player, other: owl.player, type: NotificationType.LIKED_YOUR_POST, referrerId: 7 };
  realm.act((turn) => notify(turn, like));
  // Brings nothing, since nobody hears of themselves: the list below has one entry.
  realm.act((turn) => notify(turn, { ...like, other: fox.player }));
  await fox.until(() => fox.pushes('notification.newnotifcation')[0]);
  const { notifications } = await fox.ask('notifications.get', { index: 0, amount: 10 });
  expect(notifications).toMatchObject([
    { text: '&lt;i&gt;$&amp;&lt;/i&gt; likes your post.', referrerId: 7, referrerId2: 0 },
  ]);

  const unseen = async () => (await fox.ask('topbar.unseen.get', {})).unseenData;
  expect((await unseen()).notifications).toBe(1);
  // Clients may send fractions of a second. The stored look is rounded down.
  const timestamp = realm.clock.seconds() + 0.5;
  await fox.ask('topbar.unseen.setLastSeen', { type: TopbarType.NOTIFICATION, timestamp });
  // A look at the friend wall is kept apart and must not set back the one at the bell.
  await fox.ask('topbar.unseen.setLastSeen', { type: TopbarType.FRIEND_WALL, timestamp: 5 });
  expect(await unseen()).toEqual({ notifications: 0, lastSeenNotificationTimestamp: Math.floor(timestamp) });
  // Two seconds on, the next notification is later than the look. Within the same second it would
  // not count as unseen.
  realm.clock.ahead += 2000;
  realm.act((turn) => notify(turn, like));
  const counts = () => fox.pushes('notification.newnotifcation').map(({ notificationCount }) => notificationCount);
  await fox.ask('account.points.check', {});
  expect(counts().slice(-2)).toEqual([1, 1]);
});

test('friends hear of a birthday once', async () => {
  const { realm } = await freshRealm();
  const { store, clock } = realm;
  const tell = () => {
    realm.act(tellBirthdays);
    return store.numbers(
      "select player from notifications where type = ? and other = (select id from accounts where name = 'Zigzag')",
      NotificationType.HAS_BIRTHDAY,
    );
  };
  // Months count from zero, so this is 3 May, the day before the birthday.
  clock.ahead = Date.UTC(2028, 4, 3, 1) - Date.now();
  store.run("update accounts set born = unixepoch('2015-05-04') where name = 'Zigzag'");
  expect(tell()).toEqual([]);
  clock.ahead += 86_400_000;
  const friends = store.numbers("select friend from friendships join accounts on id = player where name = 'Zigzag'");
  expect(new Set(tell())).toEqual(new Set(friends));
  // Back to 3 May and on again: the day is gone through a second time, but the notification
  // already kept stops another.
  clock.ahead -= 86_400_000;
  tell();
  clock.ahead += 86_400_000;
  expect(tell()).toHaveLength(friends.length);
});
