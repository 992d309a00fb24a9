/*
 * Each test starts a realm of its own and talks to it through connected clients, as a game client
 * would. Most of it follows a forgotten password: the client names the account, asks for a code by
 * email address, hands the code back on the same connection and may then set a password. Codes
 * never come back in an answer, so codeFor picks them out of what the realm writes to standard
 * output, which works because realm and test share one process. The remaining tests cover changing
 * a password while logged in, finding half-remembered names, and what is left of a deleted
 * account.
 */
import { expect, test, vi } from 'vitest';
import { text } from '../framework/text.ts';
import { freshRealm } from '../testing/freshRealm.ts';
import { PASSWORD } from '../testing/password.ts';
import { TestClient } from '../testing/TestClient.ts';

const NEW = 'paperkite7';
const logIn = (client: TestClient, loginPassword: string, loginName = 'Teal Fox') =>
  client.ask('landingpage.login', { loginName, loginPassword });

/** Asks for a code and takes it from the console. */
async function codeFor(client: TestClient, email: string): Promise<string> {
  // The spy has to be in place before the request, or the letter would be printed unseen.
  // Returning true is what a stream answers when it can take more.
  const letters = vi.spyOn(process.stdout, 'write').mockReturnValue(true);
  await client.ask('password.getResetCode', { email });
  // Each call is a list of arguments, which join turns into one long string; the first six digits
  // in a row are the code. Where no letter came, the code is the empty string, and callers count
  // on that.
  const [code = ''] = /\d{6}/.exec(letters.mock.calls.join('')) ?? [];
  letters.mockRestore();
  // Every string contains the empty one, so without a letter the check needs other words to look
  // for, or it would fail.
  expect(JSON.stringify(client.received)).not.toContain(code || 'no letter');
  return code;
}

test('a code leads to a new password, once; other devices have to ask for it', async () => {
  const { port } = await freshRealm();
  const [child, tablet] = [await TestClient.connect(port), await TestClient.connect(port)];
  // The tablet logs in before the reset, so that its key can be tried again at the end.
  const { autologinKey = '' } = await logIn(tablet, PASSWORD);
  expect(await child.ask('password.getResetCode', {})).toEqual({ state: 1 });
  expect(await child.ask('password.getResetCode', { name: 'Nobody' })).toMatchObject({ errorText: 'not found' });
  // Upper and lower case make no difference when looking up a name, and the answer has the
  // spelling of the account.
  expect(await child.ask('password.getResetCode', { name: 'teal fox' })).toEqual({
    state: 9,
    accountName: 'Teal Fox',
    options: ['EMAIL'],
  });
  expect(await child.ask('password.getResetCode', { email: 'test' })).toMatchObject({ isCustom: true });
  // No code has been handed in on this connection yet, so there is no right to set a password.
  expect(await child.ask('password.resetPassword', { password: NEW })).toMatchObject({ errorText: text(5940) });

  // Spaces around the address and capitals in it must not keep the letter from coming.
  const code = await codeFor(child, ' Teal.Fox@post.example ');
  expect(await child.ask('password.getResetCode', { code })).toMatchObject({ state: 5 });
  // A code is used up by its first success, even though no password has been set with it yet.
  expect(await child.ask('password.getResetCode', { code })).toMatchObject({ isCustom: true });
  expect(await child.ask('password.resetPassword', { password: NEW })).toEqual({ state: 7 });
  // One code is worth one new password; the second attempt is refused just as if there had been no
  // code.
  expect(await child.ask('password.resetPassword', { password: NEW })).toMatchObject({ errorText: text(5940) });
  expect(await logIn(child, NEW)).toMatchObject({ clientData: { account: { name: 'Teal Fox' } } });
  // The key from before the reset no longer logs in: the answer is the one for strangers, without
  // an account.
  expect(await (await TestClient.connect(port)).ask('landingpage.check', { autologinKey })).toHaveProperty(
    'allowSignup',
  );
});

test('all letters of an hour bring the same code, a few come, and then it is good for another hour', async () => {
  const { port, realm } = await freshRealm();
  const child = await TestClient.connect(port);
  await child.ask('password.getResetCode', { name: 'Teal Fox' });
  const codes: string[] = [];
  for (let letters = 0; letters < 7; letters++) codes.push(await codeFor(child, 'teal.fox@post.example'));
  // Seven requests bring five letters with one and the same code, then two times nothing, which
  // codeFor returns as empty strings.
  expect(codes).toEqual([...Array<string | undefined>(5).fill(codes[0]), '', '']);
  // 3,601,000 milliseconds are an hour and one second, just past the life of the first code. The
  // limit on letters has to be over by then as well, or the next codeFor would return nothing.
  realm.clock.ahead = 3_601_000;
  expect(await child.ask('password.getResetCode', { code: codes[0] ?? '' })).toMatchObject({ isCustom: true });
  const next = await codeFor(child, 'teal.fox@post.example');
  expect(await child.ask('password.getResetCode', { code: next })).toMatchObject({ state: 5 });
});

test('a child who mistypes gets through, though strangers have tried addresses and codes for its name', async () => {
  const { port } = await freshRealm();
  const [child, stranger] = [await TestClient.connect(port), await TestClient.connect(port)];
  // Both connections name the same account, so a limit kept per account would let the stranger
  // lock the child out.
  for (const client of [child, stranger]) await client.ask('password.getResetCode', { name: 'Teal Fox' });
  for (let tries = 0; tries < 15; tries++) {
    await stranger.ask('password.getResetCode', { email: `fox${tries}@post.example` });
    await stranger.ask('password.getResetCode', { code: '123456' });
  }
  const code = await codeFor(child, 'teal.fox@post.example');
  // The typos are the single digits 0 to 8, which can't be a code of six digits by chance.
  for (let typos = 0; typos < 9; typos++) await child.ask('password.getResetCode', { code: `${typos}` });
  expect(await child.ask('password.getResetCode', { code })).toMatchObject({ state: 5 });
  expect(await child.ask('password.resetPassword', { password: NEW })).toEqual({ state: 7 });
});

test('whoever is logged in stays in with the new password', async () => {
  const { port } = await freshRealm();
  const child = await TestClient.connect(port);
  const { autologinKey = '' } = await logIn(child, PASSWORD);
  // The new password is a good one here, so the refusal can only be about the old one.
  expect(await child.ask('account.change.password', { password: 'wrong', newpassword: NEW })).toMatchObject({
    oldpass: text(1078),
  });
  expect(await child.ask('account.change.password', { password: PASSWORD, newpassword: 'kite' })).toMatchObject({
    newpass: text(2916),
  });
  // Being logged in takes the place of a code: the first test gets a refusal for the same request.
  expect(await child.ask('password.resetPassword', { password: NEW })).toEqual({ state: 7 });
  const again = await TestClient.connect(port);
  // Unlike a reset by code, this keeps the older key valid.
  expect(await again.ask('landingpage.check', { autologinKey })).toHaveProperty('clientData');
});

test('names that are like the one somebody remembers', async () => {
  const { port } = await freshRealm();
  const child = await TestClient.connect(port);
  const find = async (name: string) => {
    const { suggestions } = await child.ask('account.name.forgot', { name });
    return suggestions.map((account) => account.name);
  };
  expect(await find('tael fox')).toContain('Teal Fox');
  expect(await find('owl')).toContain('Pocket Owl');
  // A search without a match answers with an empty list, not with a refusal.
  expect(await find('marel')).toEqual([]);
});

test('a deleted account is gone for friends at once, and nobody else takes its name', async () => {
  const { port, realm } = await freshRealm();
  const [fox, owl] = [await TestClient.play(port, 'Teal Fox'), await TestClient.play(port, 'Pocket Owl')];
  expect(await fox.ask('account.delete', { password: 'wrong' })).toMatchObject({ errorText: text(1078) });
  await fox.ask('account.delete', { password: PASSWORD });
  // The push arrives in its own time, so the test waits for it before reading the account from it.
  const change = await owl.until(() => owl.pushes('friendbar.friends.relationChange')[0]);
  expect(change.account.accountId).toBe(fox.player);
  await fox.ask('landingpage.logout', { autologinkey: null });
  await fox.until(() => fox.pushes('pipe.loggedOut')[0]);

  const next = await TestClient.connect(port);
  expect(await logIn(next, PASSWORD)).toMatchObject({ errorText: 'name' });
  // The answer differs from the one for a name that never existed, which is "not found": the realm
  // still knows the account.
  expect(await next.ask('password.getResetCode', { name: 'Teal Fox' })).toMatchObject({ errorText: 'deleted' });
  expect(await next.ask('account.create.name.validate', { name: 'Teal Fox' })).toMatchObject({
    nameValidationReasonLumt: 5720,
  });
  expect(realm.store.numbers('select count(*) from messages where sender = ?', fox.player)).toEqual([0]);

  const faults = vi.fn();
  realm.journal.onFault = faults;
  // Faults in the background go to the journal instead of failing a request, so the test listens
  // there while the realm's own players are active around the deleted account.
  realm.isLively = true;
  await new Promise((resolve) => setTimeout(resolve, 2500)); // the world goes on without them
  expect(faults).not.toHaveBeenCalled();
});
