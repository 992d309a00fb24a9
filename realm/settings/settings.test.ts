/*
 * Tests the account settings through clients that talk to a realm started for the test in hand.
 * They follow mail addresses from the letter to the password reset, the price of a new name, and
 * what a birthdate does to consent. Where the answers don't tell enough, a test reads or changes
 * the realm's store directly.
 */
import { expect, test, vi } from 'vitest';
import { Achievements, ConsentType } from '../../contract/codes/accounts.ts';
import { text } from '../framework/text.ts';
import { freshRealm } from '../testing/freshRealm.ts';
import { answerLetter } from '../testing/answerLetter.ts';
import { TestClient } from '../testing/TestClient.ts';

/**
 * Data is a function, so that a test can ask again after a change and see the current settings.
 */
async function play(name = 'Teal Fox') {
  const { port, realm } = await freshRealm();
  const client = await TestClient.play(port, name);
  return { port, realm, client, data: () => client.ask('account.settings.get.data', {}) };
}

test('an address counts once its link was opened, and each is a way back', async () => {
  // Letters are written to standard output here. The spy keeps them off the screen and remembers
  // them, so that their links can be read below.
  const print = vi.spyOn(process.stdout, 'write').mockReturnValue(true);
  const { port, client, data } = await play('Lemon Sock');
  const linkOf = (address: string) => {
    // The newest letter to the address wins. Without one the link is empty and the expectations
    // below fail.
    const letter = print.mock.calls.map(String).findLast((line) => line.includes(`Letter to ${address}`));
    return /http\S+/.exec(letter ?? '')?.[0] ?? '';
  };
  // The first address has spaces around it, and must come back without them.
  for (const email of [' sock@post.example ', 'other@post.example']) {
    await client.ask('account.validate.email', { email, optOut: true });
  }
  expect((await data()).m).toEqual([]);
  // The first yes names the player and the second doesn't: a link works once.
  for (const address of ['sock@post.example', 'other@post.example']) {
    expect(await answerLetter(linkOf(address), 'yes')).toContain('Lemon Sock');
    expect(await answerLetter(linkOf(address), 'yes')).not.toContain('Lemon Sock');
  }
  print.mockRestore();
  expect((await data()).m).toEqual(['sock@post.example', 'other@post.example']);
  // Two addresses were confirmed, yet the badge came a single time.
  expect(client.pushes('badges.unlocked').map(({ badges }) => badges[0]?.[0])).toEqual([Achievements.REGISTERED_EMAIL]);
  expect(await client.ask('account.settings.remove.email', { m: 'sock@post.example' })).toEqual({
    m: ['other@post.example'],
  });
  // This client is connected but does not play as anybody, like someone who forgot their password.
  // The address that was not removed still leads back to the account.
  const stranger = await TestClient.connect(port);
  await stranger.ask('password.getResetCode', { name: 'Lemon Sock' });
  expect(await stranger.ask('password.getResetCode', { email: 'other@post.example' })).not.toHaveProperty('isCustom');
});

test('a new name is paid once, however often it is bought, and everybody hears of it', async () => {
  const { port, realm, client } = await play('Moss Knight');
  const fox = await TestClient.play(port);
  const diamonds = () =>
    realm.store.row<{ diamonds: number }>('select diamonds from accounts where id = ?', client.player)?.diamonds ?? 0;
  const before = diamonds();
  const rename = (name: string, buyer = client) => buyer.ask('account.name.change', { name });
  // This name belongs to another player, so it is refused as a name and costs nothing.
  expect(await rename('Pocket Owl')).toHaveProperty('nameValidationReasonLumt');
  // The fox tries while the name is still free, so the refusal can't be about the name being
  // taken.
  expect(await rename('Fern Knight', fox)).toHaveProperty('errorText');
  expect(await rename('Fern Knight')).not.toHaveProperty('isCustom');
  // Buying the name one already has is refused, which is why the difference below is one price and
  // not two.
  expect(await rename('Fern Knight')).toHaveProperty('nameValidationReasonLumt');
  expect(before - diamonds()).toBe(30_000);
  expect((await fox.until(() => fox.pushes('account.update')[0])).account.name).toBe('Fern Knight');
});

test('a date of birth ends a yes that came too early, and no other one of their own helps', async () => {
  const { realm, client, data } = await play();
  const sayYes = () => client.ask('account.change.consent', { nct: ConsentType.USER_CONSENT, a: 30, c: 'GB' });
  // No account has a birthdate now, so the first yes rests on the age told with it.
  realm.store.run('update accounts set born = 0');
  expect(await sayYes()).not.toHaveProperty('errorText');
  const year = new Date(realm.clock.now()).getUTCFullYear();
  const save = (b: string) => client.ask('account.save.birthdate', { b });
  // One is no date at all, one makes the player older than 99, and one lies in the future.
  for (const b of ['tomorrow', '1850-01-01', `${year + 1}-01-01`]) expect(await save(b)).toHaveProperty('errorText');
  expect(await save(`${year - 30}-05-17`)).toEqual({});
  // Date.UTC counts months from 0, so 4 is May.
  expect(await data()).toMatchObject({ b: Date.UTC(year - 30, 4, 17) / 1000, c: ConsentType.USER_CONSENT });
  // Depending on today's date that is an age of 8 or 9, too young either way.
  expect(await save(`${year - 9}-05-17`)).toEqual({ lite: true });
  expect(await client.until(() => client.pushes('consent.change').at(-1))).toMatchObject({ lite: 1 });
  // The very message that worked at the start, still claiming an age of 30, fails once the stored
  // birthdate says otherwise.
  expect(await sayYes()).toMatchObject({ errorText: text(7000) });
  expect((await data()).c).toBe(ConsentType.NO_CONSENT);
});
