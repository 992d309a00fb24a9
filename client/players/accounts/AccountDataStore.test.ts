/*
 * Drives the account store and its views through a fake socket: a test makes a request, looks at
 * the packet that went out, then answers it or pushes an update by hand. A log-in comes before
 * every test, and the store is taken from its singleton after it. The first group checks what is
 * fetched and which pushed records are taken over, the second how views follow an account and let
 * go of it.
 */
import { beforeEach, describe, expect, it, vi } from 'vitest';
import type { AccountRecord } from '../../../contract/accounts.ts';
import { Avatar } from '../avatars/Avatar.ts';
import { AvatarPaintController } from '../avatars/AvatarPaintController.ts';
import { FakeSocket } from '../../framework/testing/FakeSocket.ts';
import { logIn } from '../../testing/logIn.ts';
import { accountRecord } from '../../testing/records.ts';
import type { Account } from './Account.ts';
import { AccountDataStore } from './AccountDataStore.ts';
import { AccountNameView } from './AccountNameView.ts';
import { AccountThumbnailView } from './AccountThumbnailView.ts';

let store: AccountDataStore;

beforeEach(async () => {
  await logIn();
  store = AccountDataStore.get();
});

/**
 * Null stays null and an empty list stays empty, so a failed request can be told from an empty
 * answer.
 */
const idsOf = (accounts: Account[] | null) => accounts?.map((account) => account.getAccountId()) ?? null;

describe('accounts', () => {
  it('are fetched in one request, and only those that are missing', () => {
    const known = store.createAccount(accountRecord(5));
    const onAccounts = vi.fn((accounts: Account[] | null) => idsOf(accounts));
    // Account 5 is in the store already, so the request names 3, 2 and 9, in the order in which
    // they were asked for.
    store.getAccounts([3, 5, 2, 9], onAccounts);
    expect(FakeSocket.last.packet('account.get')).toMatchObject({ accountIds: [3, 2, 9] });
    // Nothing comes back for 9, and that is no error. Fetched accounts go first, in the order of
    // the answer, and known ones follow: 2, 3, then 5.
    FakeSocket.last.answer('account.get', { accounts: [accountRecord(2), accountRecord(3)] });
    expect(onAccounts).toHaveReturnedWith([2, 3, 5]);

    // Emptied so that the check of the names below sees just what the second call sends.
    FakeSocket.last.sent.length = 0;
    store.getAccounts([5, 2], onAccounts);
    expect(onAccounts).toHaveLastReturnedWith([5, 2]);
    expect(FakeSocket.last.names()).not.toContain('account.get');
    store.getAccount(5, (account) => expect(account).toBe(known));
  });

  it('that cannot be had are answered with nothing', () => {
    const onAccount = vi.fn();
    // The empty list has no first account, which becomes null; the refusal gives null for the
    // whole list. Neither puts 77 into the store, so the second round sends a request again.
    for (const answer of [{ accounts: [] }, { errorType: 1, isCustom: true, reason: 'Unknown' }]) {
      store.getAccount(77, onAccount);
      FakeSocket.last.answer('account.get', answer);
    }
    expect(onAccount.mock.calls).toEqual([[null], [null]]);
  });

  it.each<[what: string, change: Partial<AccountRecord>, taken: boolean]>([
    ['the same revision, but online', { revision: 4, online: true }, true],
    ['a newer revision', { revision: 5, level: 3 }, true],
    ['an older revision', { revision: 3, level: 3 }, false],
    ['no revision', { revision: undefined as unknown as number, level: 3 }, false],
    ['another cloth', { revision: 5, bg_pat: 7 }, true],
    ['nothing that anybody sees', { revision: 5, lastOnline: 7 }, false],
  ])('take a pushed record with %s: %s', (_what, change, taken) => {
    // Revision 4 is what the pushed records are measured against. 4 and 5 pass and 3 does not; a
    // missing one becomes NaN, and NaN >= 4 is false. Passing is not enough: a record that differs
    // in lastOnline alone tells no view.
    const account = store.createAccount(accountRecord(5, { revision: 4 }));
    const view = { updateView: vi.fn(), $getInactiveView: () => null };
    account.addView(view);
    FakeSocket.last.push('account.update', { account: accountRecord(5, change) });
    // Whether or not the record is taken, the object that others already hold stays the one in the
    // store.
    expect(store.getAccountIfInStore(5)).toBe(account);
    expect(view.updateView).toHaveBeenCalledTimes(taken ? 1 : 0);
  });

  it('are there when others carry a figure that cannot be read', () => {
    // From here on parsing fails for every avatar, yet the accounts have to be built and handed
    // over.
    vi.spyOn(Avatar, 'parseJson').mockImplementation(() => {
      throw new Error('Checksum error');
    });
    store.createAccount(accountRecord(5, { avatar: 'broken' }));
    const onAccounts = vi.fn((accounts: Account[] | null) => idsOf(accounts));
    store.getAccounts([6], onAccounts);
    // Account 5 comes along unasked. It is known and takes the path of comparing and updating,
    // while 6 is created; both must get past the broken avatar.
    const accounts = [accountRecord(5, { avatar: 'also broken' }), accountRecord(6)];
    FakeSocket.last.answer('account.get', { accounts });
    expect(onAccounts).toHaveReturnedWith([5, 6]);
  });
});

describe('a view of an account', () => {
  it('follows its name, its level and whether it is online, until it is closed', () => {
    const account = store.createAccount(accountRecord(5, { name: '<b>Luna</b>', level: 9 }));
    const view = new AccountNameView(account, { addView: true, showOnlineStatus: true });
    const element = view.getNameDomElement$();
    const shown = () => [element.text(), element.hasClass('isOnline')];
    // The text of the container runs name and level together, hence the 9 at the end. The tags
    // come back as written because the name is set as text.
    expect(shown()).toEqual(['<b>Luna</b>9', false]);
    account.updateData(accountRecord(5, { name: '<b>Sol</b>', level: 9 }));
    account.setOnline(true);
    account.setLevel(10);
    expect(shown()).toEqual(['<b>Sol</b>10', true]);
    // The star has been drawn more than once by now; a single svg shows that it is replaced, not
    // added to.
    expect(element.find('svg').length).toBe(1);
    view.closeView();
    account.setOnline(false);
    expect(shown()).toEqual(['<b>Sol</b>10', true]);
    expect(account.hasViews()).toBe(false);
  });

  it('shows the newest portrait in every place, whatever is painted last', () => {
    const avatar = { getAvatarPet: () => null, getAvatarCustom: () => null, getAvatarJson: () => '' };
    vi.spyOn(Avatar, 'parseJson').mockReturnValue(avatar as unknown as Avatar);
    // This list grows with later calls. Entry 2 of a call is the callback that takes the finished
    // portrait.
    const painted = vi.mocked(AvatarPaintController.get().paintAvatar).mock.calls;
    const account = store.createAccount(accountRecord(5, { avatar: 'a', bg_pat: 2 }));
    const view = new AccountThumbnailView(5);
    const places = [view.getThumbnail$(), view.getCloneThumbnail$()];
    // Drawing waits for a timeout of 0. Without this step the update below would overtake the
    // first drawing, and there would be one painting instead of two.
    vi.advanceTimersByTime(0);
    account.updateData(accountRecord(5, { avatar: 'b', bg_pat: 20 }));
    vi.advanceTimersByTime(0);
    // The newer portrait is delivered first. The older one then carries an outdated drawing number
    // and must not replace it.
    painted[1]?.[2]('new.png');
    painted[0]?.[2]('old.png');
    for (const place of places) {
      expect(place.get()?.style.backgroundImage).toMatch(/new\.png.*pattern20\.png/);
      expect(place.attr('class')).toBe('accountThumbnail pattern-20');
    }
  });

  it('shows an empty frame when the account cannot be had, and nothing when it comes too late', () => {
    const [missing, closed] = [new AccountThumbnailView(70), new AccountThumbnailView(71)];
    const packets = FakeSocket.last.sent.flat().filter(({ _ }) => _.h === 'account.get');
    closed.closeView();
    for (const [i, accounts] of [[], [accountRecord(71)]].entries()) {
      const { s, p, c } = packets[i]?._ ?? {};
      // Each answer repeats fields of its own request, so view 70 gets the empty list and view 71
      // its record, after it was closed.
      FakeSocket.last.receive({ accounts, _: { h: 'account.get', r: s, p, c, s: 100 + i } });
    }
    expect(missing.getThumbnail$().attr('class')).toBe('accountThumbnail');
    // The record still enters the store; the closed view just does not attach itself to the
    // account.
    expect(store.getAccountIfInStore(71)?.hasViews()).toBe(false);
  });
});
