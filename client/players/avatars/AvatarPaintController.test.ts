/*
 * Checks the shared queue that turns figures and items into picture addresses: it must go on after
 * broken requests, paint a look once for all who ask, let important pictures pass and survive a
 * device that doesn't answer. Requests go through a helper that makes a promise of the two
 * callbacks, and each test uses looks of its own, since finished pictures outlive the test in the
 * shared controller. Whether something was really painted shows in the running byte count of
 * JobPainter.
 */
import { afterEach, beforeAll, beforeEach, describe, expect, it, vi } from 'vitest';
import { AvatarGender } from '../../../contract/codes/items.ts';
import { AssetLoader } from '../../framework/assets/AssetLoader.ts';
import { Pavrin } from '../../framework/pages/Pavrin.ts';
import { installPavrin } from '../../framework/pavrin.ts';
import { canvasOf } from '../../framework/testing/pictures.ts';
import { Avatar } from './Avatar.ts';
import { AvatarPaintController } from './AvatarPaintController.ts';
import { AvatarPaintTarget } from './AvatarPaintTarget.ts';
import { JobPainter } from './JobPainter.ts';
import type { PaintParams } from './PaintParams.ts';
import { cutPaper, idOf, itemOf } from './testing/paperDoll.ts';

const { GIRL } = AvatarGender;
const { ACCOUNT_THUMBNAIL, FRIEND_BAR_LO, DRESSUP_ITEM_LEVEL_REWARD } = AvatarPaintTarget;
const PICTURE = /^data:image\/png;base64,/;

// Needed once, before the first request; the tests of important pictures also use the file system
// that the loader provides.
beforeAll(async () => {
  installPavrin(new Pavrin());
  await new Promise<void>((resolve) => AssetLoader.init(resolve));
});

beforeEach(() => {
  vi.spyOn(console, 'log').mockImplementation(() => undefined);
  cutPaper({ ring: { category: 'JEWELRY', ids: [30] } });
});

afterEach(() => {
  // The controller is shared, so a test that fails while it is paused must not hold up those after
  // it.
  AvatarPaintController.get().removePause('');
});

/** A look that no other test has: unknown to the painter, and ready to be painted. */
let looks = 0;
const newLook = (...worn: string[]): Avatar => {
  // The binary digits of the counter become clothes: 5 is 101, so shirt, shorts, shirt. Different
  // numbers give different lists, and therefore different looks.
  const order = Array.from((looks++).toString(2), (digit) => (digit === '1' ? 'shirt' : 'shorts'));
  return new Avatar(GIRL, 1, ['eyes', 'body', ...order, ...worn].map(idOf));
};

const ask = (avatar: Avatar | string, params?: PaintParams, target = ACCOUNT_THUMBNAIL): Promise<string> =>
  new Promise((resolve, reject) => {
    // Failure becomes a rejection with a text that tests can expect; without it a lost picture
    // would show only as a timeout.
    AvatarPaintController.get().paintAvatar(target, avatar, resolve, params, () => reject(new Error('No picture')));
  });

describe('the queue goes on', () => {
  it.each<[after: string, start: () => Promise<string>]>([
    ['an account whose own picture is missing', () => ask('{"mugshotAsset":"/none.png"}')],
    ['a figure of no known gender', () => ask(Avatar.parseString('AzADABAPng/f'))],
    ['a figure that wears what nobody knows', () => ask(new Avatar(GIRL, 1, [3, 1, 4321]))],
    [
      'somebody who cannot use the picture',
      () => {
        const avatar = newLook();
        // The first listener throws, and the second, who waits for the same picture, must still be
        // served.
        AvatarPaintController.get().paintAvatar(ACCOUNT_THUMBNAIL, avatar, () => {
          throw new Error('The page has gone');
        });
        return ask(avatar); // joins the request before it
      },
    ],
    [
      'a sheet that has failed',
      () => {
        vi.spyOn(itemOf('ring'), 'getImage').mockReturnValue('77');
        return ask(newLook('ring'));
      },
    ],
  ])('after %s', async (_after, start) => {
    vi.spyOn(console, 'error').mockImplementation(() => undefined);
    const first = start();
    // The healthy request is made right behind the broken one, so it can only finish if the queue
    // gets past that.
    const [broken, next] = await Promise.all([first, ask(newLook())]);
    // Even the broken request ends with a picture.
    expect([broken, next]).toEqual([expect.stringMatching(PICTURE), expect.stringMatching(PICTURE)]);
  });

  it('without a picture that cannot be painted at all', async () => {
    const log = vi.spyOn(console, 'error').mockImplementation(() => undefined);
    const waiting = ask(newLook());
    const broken = ask(newLook('ring'));
    vi.spyOn(itemOf('ring'), 'getAvatarSpriteArray').mockImplementation(() => {
      throw new Error('The default make-up is missing');
    });
    await expect(broken).rejects.toThrow('No picture');
    // One broken painting is logged once, and its error must not spread to the requests before and
    // after it, which the next line awaits.
    expect(log).toHaveBeenCalledOnce();
    expect(await Promise.all([waiting, ask(newLook())])).toHaveLength(2);
  });

  it('past a picture whose sheet is slow', async () => {
    const sheet = vi.spyOn(itemOf('ring'), 'getImage').mockReturnValue(null);
    const order: string[] = [];
    const slow = ask(newLook('ring')).then(() => order.push('slow'));
    // Would hang if the queue waited for the ring, whose sheet comes only after this line.
    await ask(newLook()).then(() => order.push('quick'));
    sheet.mockReturnValue(canvasOf(10, 10));
    await slow;
    expect(order).toEqual(['quick', 'slow']);
  });
});

describe('a picture', () => {
  it('is painted once for all who ask, now and later', async () => {
    const avatar = newLook();
    const before = JobPainter.bytes;
    const first = await ask(avatar);
    const size = JobPainter.bytes - before;
    let later = '';
    // A clone is another object with the same look, so this passes only if pictures are found by
    // look and not by identity.
    AvatarPaintController.get().paintAvatar(ACCOUNT_THUMBNAIL, avatar.clone(), (url) => {
      later = url;
    });
    expect(later).toBe(first); // at once
    expect(await ask(avatar, { noCache: true })).toBe(first);
    await ask(avatar, {}, FRIEND_BAR_LO);
    // The first painting accounts for one size, so the requests after it must have painted more
    // than one size again; a picture taken from memory would add nothing.
    expect(JobPainter.bytes - before).toBeGreaterThan(2 * size);
  });

  it('stays for the portraits of a long list of friends', async () => {
    const friends = Array.from({ length: 60 }, () => newLook());
    await Promise.all(friends.map((avatar) => ask(avatar)));
    const before = JobPainter.bytes;
    await Promise.all(friends.map((avatar) => ask(avatar)));
    // An unchanged count proves that none of the 60 was painted a second time.
    expect(JobPainter.bytes).toBe(before);
  });

  it('with a failed sheet is painted again when somebody asks again', async () => {
    const avatar = newLook('ring');
    const sheet = vi.spyOn(itemOf('ring'), 'getImage').mockReturnValue('77');
    const broken = await ask(avatar);
    sheet.mockReturnValue(canvasOf(10, 10));
    // The picture with the error text must not be served again once the sheet is there.
    expect(await ask(avatar)).not.toBe(broken);
  });

  it('that is important comes first, and is kept on the device', async () => {
    const order: string[] = [];
    const painter = AvatarPaintController.get();
    // Holds the painting back until all three requests are in, so that their order is decided by
    // the queue and not by speed.
    painter.addPause('a list that is being moved');
    const guide = newLook();
    const all = [
      ask(newLook()).then(() => order.push('current')),
      ask(newLook()).then(() => order.push('friend')),
      ask(guide, { important: true }).then((url) => order.push(url.slice(0, 10))),
    ];
    await new Promise(requestAnimationFrame);
    // After a whole frame nothing has been painted. Two wait in the queue, because the first
    // request has already left it as the current one.
    expect([order, painter.getQueueSize()]).toEqual([[], 2]);
    painter.removePause('any other');
    await Promise.all(all);
    // The important picture overtakes the friend but not the one already begun. Its entry is the
    // first ten letters of its address, which show that it comes from a file and not from a data
    // URL.
    expect(order).toEqual(['current', 'filesystem', 'friend']);
  });

  it('that is important needs no device that answers, nor do those behind it', async () => {
    vi.useFakeTimers({ toFake: ['setTimeout'] });
    const root = AssetLoader.get().getFileSystem()!.getRoot();
    // Returns without calling either callback, like a device that stays silent.
    const search = vi.spyOn(root, 'getFile').mockReturnValue();
    const pictures = Promise.all([
      ask(newLook(), { important: true }),
      ask(newLook(), { important: true }),
      ask(newLook()),
    ]);
    await vi.waitFor(() => expect(search).toHaveBeenCalled());
    // Moves the faked clock on by a second, so that the wait for the device runs out without the
    // test having to sit through it.
    vi.advanceTimersByTime(1000);
    // With no file to point to, the important pictures arrive as data URLs too.
    expect(await pictures).toEqual(Array(3).fill(expect.stringMatching(PICTURE)));
  });
});

it('shows an item on somebody, if there is such an item', async () => {
  const painter = AvatarPaintController.get();
  const picture = new Promise((resolve) => painter.paintItem(DRESSUP_ITEM_LEVEL_REWARD, idOf('ring'), resolve));
  expect(await picture).toMatch(PICTURE);
  // An unknown item is answered with null at once, and not through the queue.
  expect(painter.paintItem(DRESSUP_ITEM_LEVEL_REWARD, 999, () => undefined)).toBeNull();
});
