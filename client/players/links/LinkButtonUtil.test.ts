/*
 * Sends link commands through `LinkButtonUtil` and looks at what comes out: addresses given to
 * `pavrin.navigateTo`, calls of `window.open`, alerts, and packets on the fake socket. The setup
 * before each test connects a new pipe and puts spies in place of navigation, the tap guard and
 * the realm, so a command runs through the real tables but no page is left. Tests of delayed
 * commands move the clock by hand.
 */
import { afterEach, beforeEach, describe, expect, it, type MockInstance, vi } from 'vitest';
import type { LinkCommand } from '../../../contract/linkCommands.ts';
import type { Account } from '../accounts/Account.ts';
import { AccountDataStore } from '../accounts/AccountDataStore.ts';
import { OverlayController } from '../../framework/overlays/OverlayController.ts';
import { pavrin } from '../../framework/pavrin.ts';
import { FakeSocket } from '../../framework/testing/FakeSocket.ts';
import { startPipe } from '../../framework/testing/startPipe.ts';
import { EventUtil } from '../../framework/util/EventUtil.ts';
import { RealmUtil } from '../../framework/util/RealmUtil.ts';
import { LinkButtonUtil } from './LinkButtonUtil.ts';

let alert: ReturnType<typeof vi.fn>;
let open: MockInstance<typeof window.open>;
let pages: string[];
/**
 * With disco off, `hashtag_search` must choose wallg, and `to_walld` has no effect.
 */
const realm = { isDiscoEnabled: () => false };

beforeEach(() => {
  ({ alert } = startPipe());
  FakeSocket.last.connect();
  OverlayController.init();
  open = vi.spyOn(window, 'open').mockReturnValue(null);
  pages = [];
  // Only notes the address. The current page stays, so one test can follow several navigations in
  // their order.
  vi.spyOn(pavrin, 'navigateTo').mockImplementation((address) => void pages.push(address));
  // Tests click several times in a row, which must not count as spam.
  vi.spyOn(EventUtil, 'clickSpam').mockReturnValue(false);
  vi.spyOn(RealmUtil, 'get').mockReturnValue(realm as RealmUtil);
});
afterEach(() => {
  // The window is shared by the tests of this file, so a flag left on it would reach the next one.
  delete window.isDeviceApp;
});

describe('commands that show a page', () => {
  // The table holds records and one JSON text with spaces around it, which is trimmed before it is
  // parsed. In the last row no platform matches, so the command under `other` runs.
  it.each<[LinkCommand, string]>([
    [{ cmd: 'to_profile', id: 5 }, '/walls/wallm.fjor&accountId=5'],
    [{ cmd: 'to_petshelter', tab: 'all' }, '/rooms/room.fjor&fenbyshop'],
    [{ cmd: 'to_petshelter', tab: '3' }, '/rooms/room.fjor&fenbyshop=3'],
    [{ cmd: 'to_owned_pets', id: 77 }, '/rooms/room.fjor&fenbys&aid=77'],
    [{ cmd: 'to_owned_pets' }, '/rooms/room.fjor&fenbys'],
    [{ cmd: 'to_shop', cat: 2 }, '/shop/shop.fjor&cat=2'],
    [{ cmd: 'to_roomitemshop', cat: 2, col: 1 }, '/rooms/room.fjor&roomshop&col=1&cat=2'],
    [{ cmd: 'hashtag_search', hashtag: 'kite' }, '/walls/wallg.fjor&hashtag=kite'],
    [' {"cmd": "to_videos"} ', '/media/media.fjor'],
    [{ cmd: 'exec_platform', ios: { cmd: 'to_room' }, other: { cmd: 'to_wardrobe' } }, '/shop/wardrobe.fjor'],
  ])('%j', (command, address) => {
    LinkButtonUtil.click(command);
    expect(pages).toEqual([address]);
  });
});

describe('addresses', () => {
  it.each([
    [' www.example.org/a ', 'http://www.example.org/a'],
    ['market://details?id=1', 'market://details?id=1'],
  ])('%j opens outside', (address, opened) => {
    LinkButtonUtil.click(address);
    expect(open).toHaveBeenCalledExactlyOnceWith(opened, '_system', 'noopener');
  });

  it('go through the server in the phone app', () => {
    window.isDeviceApp = true;
    LinkButtonUtil.openUrl('https://example.org/?a=1&b=2');
    // The address is encoded as a whole, so that its own "&b=2" stays part of `url` and does not
    // become a parameter of the redirect.
    expect(open.mock.calls[0]?.[0]).toMatch(/\/redir\?url=https%3A%2F%2Fexample.org%2F%3Fa%3D1%26b%3D2$/);
  });

  it('never run as script', () => {
    LinkButtonUtil.click('javascript:alert(document.cookie)//');
    expect(open).not.toHaveBeenCalled();
    expect(alert).toHaveBeenCalledWith(expect.stringContaining('Illegal link button url'));
  });
});

describe('one after the other', () => {
  it('the next command follows after its delay, whatever page is shown by then', () => {
    // The first `after` brings its own delay of 5000. The second is JSON text, which can't carry a
    // delay for `runRecord` to read, so it waits the usual 2000.
    LinkButtonUtil.click({ cmd: 'to_room', after: { cmd: 'to_wallf', delay: 5000, after: '{"cmd":"to_wallg"}' } });
    // Timers of a page could end with it; these belong to the global page and must outlive this
    // one.
    pavrin.getPage().doUnload();
    vi.advanceTimersByTime(4999);
    expect(pages).toHaveLength(1);
    // 4999 + 2001 = 7000, which is 5000 for wallf and another 2000 for wallg.
    vi.advanceTimersByTime(2001);
    expect(pages).toEqual(['/rooms/room.fjor', '/walls/wallf.fjor', '/walls/wallg.fjor']);
  });

  it('a command without effect passes on, one that nobody knows does not', () => {
    // `runRecord` plans the next command whatever the first one did, so two of the three clicks
    // lead to the room. The name "constructor" would be found on a plain object, but not in the
    // Map, and `runRecord` returns before it plans anything.
    LinkButtonUtil.click({ cmd: 'to_walld', after: { cmd: 'to_room' } });
    LinkButtonUtil.click({ cmd: 'change_name', after: { cmd: 'to_room' } });
    LinkButtonUtil.click({ cmd: 'constructor', after: { cmd: 'to_room' } } as unknown as LinkCommand);
    expect(alert).toHaveBeenCalledExactlyOnceWith("Illegal link button cmd: 'constructor'");
    vi.advanceTimersByTime(2000);
    expect(pages).toEqual(['/rooms/room.fjor', '/rooms/room.fjor']);
  });
});

describe('taps', () => {
  const tracked = () => FakeSocket.last.names().filter((name) => name === 'adtracking.track').length;

  it('are reported for content of the server, before their command runs', () => {
    // The report goes out before the text is parsed, so broken JSON is still counted as a tap, and
    // the error ends as an alert.
    LinkButtonUtil.click('{"cmd": broken', 'BANNER_CLICKED', 7);
    expect(FakeSocket.last.packet('adtracking.track')).toMatchObject({ type: 'BANNER_CLICKED', id: 7 });
    expect(alert).toHaveBeenCalledWith(expect.stringContaining('SyntaxError'));
    LinkButtonUtil.click({ cmd: 'to_room' }, 'WALL_POST_LINK_CLICK', 0);
    // Still the one report from before: a content id of 0 adds none, though the command itself
    // runs.
    expect(tracked()).toBe(1);
  });

  it('that come too soon do nothing at all', () => {
    vi.spyOn(EventUtil, 'clickSpam').mockReturnValue(true);
    LinkButtonUtil.click({ cmd: 'to_room' }, 'BANNER_CLICKED', 7);
    expect([pages.length, tracked()]).toEqual([0, 0]);
  });
});

describe('friend requests', () => {
  it('tell by name how they ended', () => {
    const account = { getName: () => 'Mille' } as Account;
    // Calls back at once, so the request has already been sent when `click` returns.
    const accounts = { getAccount: (_id: number, onAccount: (account: Account) => void) => onAccount(account) };
    vi.spyOn(AccountDataStore, 'get').mockReturnValue(accounts as unknown as AccountDataStore);
    LinkButtonUtil.click({ cmd: 'friend_invite', id: '12' });
    expect(FakeSocket.last.packet('friendship.request.send')).toMatchObject({ receiverId: 12 });
    // An answer without flags is the plain success, which shows a single alert.
    FakeSocket.last.answer('friendship.request.send', {});
    expect(alert).toHaveBeenCalledOnce();
  });
});
