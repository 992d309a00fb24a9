/*
 * Paints figures, single items and pets on real canvases and judges the result by its pixels, its
 * error text and its return value. Each test starts from a fresh set of paper items in which the
 * ring is pure red, so that it can be found by colour. Loading is played through getImage: null
 * stands for a sheet on its way, a text for one that has failed, a canvas or image for one that is
 * there. The pet tests put their own pets into a shared slot, which is emptied after each test.
 */
import { afterEach, beforeEach, describe, expect, it, vi } from 'vitest';
import { AvatarSprite } from '../../../contract/AvatarSprite.ts';
import { AvatarGender } from '../../../contract/codes/items.ts';
import { canvasOf } from '../../framework/testing/pictures.ts';
import { pets, type PetVisual } from '../../screens/pets/slot.ts';
import { Avatar } from './Avatar.ts';
import { AvatarPaintCanvas } from './AvatarPaintCanvas.ts';
import { AvatarPaintTarget } from './AvatarPaintTarget.ts';
import { AvatarPet } from './AvatarPet.ts';
import { cutPaper, idOf, itemOf } from './testing/paperDoll.ts';

const { IMG600x700, IMG600x700_LOOKLEFT, DRESSUP_ITEM_ZOOM_NEW, DRESSUP_ITEM_SILHOUETTE } = AvatarPaintTarget;

beforeEach(() => {
  vi.spyOn(console, 'log').mockImplementation(() => undefined);
  cutPaper({ ring: { category: 'JEWELRY', ids: [30], colour: 'rgb(255, 0, 0)' } });
});

afterEach(() => {
  // A pet left in the slot could turn up in the pictures of later tests.
  pets.current = undefined;
});

/** Box around all pixels that pass, or nothing. */
function findPixels(
  { canvas }: CanvasRenderingContext2D,
  passes: (r: number, g: number, b: number, a: number) => boolean,
) {
  const { width, height } = canvas;
  const data = canvas.getContext('2d')?.getImageData(0, 0, width, height).data ?? [];
  const [xs, ys]: [number[], number[]] = [[], []];
  for (let i = 0; i < data.length; i += 4) {
    if (!passes(data[i] ?? 0, data[i + 1] ?? 0, data[i + 2] ?? 0, data[i + 3] ?? 0)) continue;
    // Four bytes make one pixel: in a picture 600 wide, byte 4808 belongs to pixel 1202, which is
    // x 2, y 2.
    xs.push((i / 4) % width);
    ys.push(Math.floor(i / 4 / width));
  }
  // When no pixel passes, Math.min of nothing is Infinity; the silhouette test uses an x of
  // Infinity as its sign for "none found".
  const [left, top] = [Math.min(...xs), Math.min(...ys)];
  // Both edges belong to the box, hence the 1: columns 10 to 14 are 5 wide.
  return { x: left, y: top, width: Math.max(...xs) - left + 1, height: Math.max(...ys) - top + 1 };
}

const isRed = (r: number, g: number, b: number, a: number) => r > 200 && g < 60 && b < 60 && a > 200;

/**
 * Eyes and body are put on in each case, because a figure without eyes is painted as an error
 * text.
 */
const dressed = (pet: AvatarPet | null = null, ...worn: string[]) =>
  new Avatar(AvatarGender.GIRL, 3, ['eyes', 'body', ...worn].map(idOf), pet);

it('turns the figure round for pictures in which it looks left', () => {
  const [right = 0, left = 0] = [IMG600x700, IMG600x700_LOOKLEFT].map((target) => {
    const canvas = new AvatarPaintCanvas(target).setAvatar(dressed(null, 'ring'));
    canvas.paint();
    const { x, width } = findPixels(canvas.getCanvasContext(), isRed);
    return x + width / 2;
  });
  // The hand that waves is on the side to which the figure looks.
  expect(right - 270).toBeGreaterThan(60);
  // In a picture 600 wide, 270 and 330 mirror each other: a ring centred at 350 should move to
  // 250, which is 80 from its point both times. A precision of -0.5 allows a difference of about
  // 1.6 pixels.
  expect(330 - left).toBeCloseTo(right - 270, -0.5);
});

it('makes an item fill its picture, up to three times its size', () => {
  const canvas = new AvatarPaintCanvas(DRESSUP_ITEM_ZOOM_NEW).setItem(idOf('ring'));
  expect(canvas.paint()).toBe(true);
  const { x, y, width, height } = findPixels(canvas.getCanvasContext(), isRed);
  expect([x + width / 2, y + height / 2]).toEqual([expect.closeTo(124, -0.5), expect.closeTo(124, -0.5)]);
  expect(Math.min(width, height)).toBeGreaterThan(27);
  expect(Math.max(width, height)).toBeLessThan(45);
});

it('says so when there is no such item', () => {
  // setItem merely stores the id. The item is looked up at the first painting, which runs at once,
  // so the error reaches the caller of paint.
  expect(() => new AvatarPaintCanvas(DRESSUP_ITEM_ZOOM_NEW).setItem(999).paint()).toThrow('[aiid=999]');
});

it('paints a black shape without filling what is empty', () => {
  const canvas = new AvatarPaintCanvas(DRESSUP_ITEM_SILHOUETTE).setAvatar(dressed());
  canvas.paint();
  const context = canvas.getCanvasContext();
  // No visible pixel may have any colour left.
  expect(findPixels(context, (r, g, b, a) => a > 0 && r + g + b > 0)).toMatchObject({ x: Infinity });
  // A black fill of the whole canvas would be opaque from top to bottom; the limit on the height
  // shows that the surroundings stayed empty.
  expect(findPixels(context, (...pixel) => pixel[3] > 200).height).toBeLessThan(248);
});

describe('sheets', () => {
  const canvas = () => new AvatarPaintCanvas(IMG600x700).setAvatar(dressed(null, 'ring'));

  it('are waited for, and everybody who waits is told', async () => {
    const sheet = vi.spyOn(itemOf('ring'), 'getImage').mockReturnValue(null);
    const painter = canvas();
    const told: string[] = [];
    expect(painter.paint({}, () => told.push('first'))).toBe(false);
    // The second call replaces the parameters that wait, but the callback of the first stays in
    // the list.
    expect(painter.paint({}, () => told.push('second'))).toBe(false);
    // Nobody calls paint again: the attempt already planned for the next animation frame finds the
    // sheet and tells both, in the order in which they asked.
    sheet.mockReturnValue(canvasOf(10, 10));
    await vi.waitFor(() => expect(told).toEqual(['first', 'second']));
  });

  it('that fail are named in the picture until they come after all', () => {
    const sheet = vi.spyOn(itemOf('ring'), 'getImage').mockReturnValue('77');
    const painter = canvas();
    // A failed sheet doesn't hold the painting up. It returns true, with the marker as its error
    // text.
    expect([painter.paint(), painter.getLastError(), painter.hasFailedPictures()]).toEqual([true, '77', true]);
    sheet.mockReturnValue(canvasOf(10, 10));
    expect([painter.paint(), painter.getLastError(), painter.hasFailedPictures()]).toEqual([true, null, false]);
  });

  it('of many pixels are unpacked first, where the file can be read again', async () => {
    // The first round leaves the file readable, the second doesn't; both must end with all
    // pictures ready.
    for (const isThere of [true, false]) {
      const sheet = new Image();
      const file = await new Promise<Blob | null>((resolve) => canvasOf(300, 300).toBlob(resolve));
      sheet.src = URL.createObjectURL(file as Blob);
      await sheet.decode();
      // Revoked only after decoding: the image itself can still be drawn, but its address can't be
      // fetched a second time.
      if (!isThere) URL.revokeObjectURL(sheet.src);
      vi.spyOn(itemOf('ring'), 'getImage').mockReturnValue(sheet);
      const painter = canvas();
      expect(painter.paint()).toBe(false);
      await vi.waitFor(() => expect(painter.getAllImagesStatus()).toBe(true));
    }
  });

  it('that the loader lets go while others still load leave no gap', () => {
    const painter = canvas();
    const slow = vi.spyOn(itemOf('body'), 'getImage').mockReturnValue(null);
    expect(painter.paint()).toBe(false);
    // The ring was there at the first attempt and is gone at the second, when the body has come.
    // Painting succeeds only if the sheet seen earlier was kept.
    vi.spyOn(itemOf('ring'), 'getImage').mockReturnValue(null);
    slow.mockRestore();
    expect(painter.paint()).toBe(true);
    expect(findPixels(painter.getCanvasContext(), isRed).width).toBeLessThan(30);
  });
});

it.each([
  [[999, 998], 'Missing IMGs:\n999,998'],
  [[], 'Missing EYES. aiids='],
])('tells what a figure of %j lacks', (itemIds, error) => {
  const painter = new AvatarPaintCanvas(IMG600x700).setAvatar(new Avatar(AvatarGender.GIRL, 1, itemIds));
  // These errors come from the figure and not from its sheets, so hasFailedPictures stays false:
  // another attempt would bring nothing new. In the first case the eyes are lacking as well, but
  // the unknown ids are named first.
  expect([painter.paint(), painter.getLastError(), painter.hasFailedPictures()]).toEqual([true, error, false]);
});

describe('a pet', () => {
  // An image is ready, null is still loading and false has failed.
  let picture: HTMLImageElement | null | false;

  beforeEach(async () => {
    const image = new Image();
    image.src = canvasOf(100, 100).toDataURL();
    await image.decode();
    picture = image;
    const visual: PetVisual = {
      hash: '12-1',
      getSprite: () => new AvatarSprite(-50, -100, 100, 100, 130, 0),
      getImageNonBlocking: () => picture,
    };
    const level = { getLevelNumber: () => 7, getPetAge: () => 1 as const };
    const type = { getPetCategory: () => 3 as const, getPetVisual: () => visual };
    pets.current = {
      getPetType: () => type,
      getPetLevelByPoints: () => level,
      openPet: vi.fn(),
      showPet: vi.fn(),
      showBaby: vi.fn(),
      followingChanged: vi.fn(),
    };
  });

  const paint = async (target: AvatarPaintTarget) => {
    const painter = new AvatarPaintCanvas(target).setAvatar(dressed(new AvatarPet(12, 340, 904)));
    // The callback comes at once or from a later frame, and also for a picture that shows an
    // error.
    await new Promise<void>((resolve) => painter.paint({}, resolve));
    return painter;
  };

  it('walks beside its figure, even when the star of its level cannot be had', async () => {
    const painter = await paint(IMG600x700);
    expect(painter.getLastError()).toBeNull();
    const isTeal = (r: number, g: number, b: number, a: number) => r < 10 && g > 100 && b > 100 && a > 250;
    const { x, width } = findPixels(painter.getCanvasContext(), isTeal);
    // A precision of -1 allows 5 pixels either way around 421.
    expect(x + width).toBeCloseTo(270 + 130 + 21, -1);
  });

  it('is neither awaited nor seen where only faces are', async () => {
    // Were the pet awaited here, the painting would never finish and the test would time out.
    picture = null;
    const painter = await paint(AvatarPaintTarget.ACCOUNT_THUMBNAIL);
    expect(painter.getLastError()).toBeNull();
  });

  it('that has no picture is named', async () => {
    picture = false;
    // The name is a p followed by the hash of the visual.
    expect((await paint(IMG600x700)).getLastError()).toBe('p12-1');
  });
});
