import { beforeEach, expect, it, vi } from 'vitest';
import { writeAvatarString } from '../../../contract/avatarString.ts';
import { AvatarPaintController } from '../../players/avatars/AvatarPaintController.ts';
import { $new } from '../../framework/dom/ElementSet.ts';
import { pavrin } from '../../framework/pavrin.ts';
import { ImageOverlayController } from '../../players/image/ImageOverlayController.ts';
import { logIn } from '../../testing/logIn.ts';
import { LookBookController } from './LookBookController.ts';

const [GIRL, BOY] = [1, 2] as const;

/** Answers of the painter, in the order in which it was asked. */
let painted: ((picture: string) => void)[];

beforeEach(async () => {
  await logIn();
  vi.spyOn(pavrin, 'getHostUrlPrefix').mockReturnValue('//realm');
  painted = [];
  const paintAvatar = (_target: unknown, _look: unknown, onPainted: (picture: string) => void) =>
    painted.push(onPainted);
  vi.spyOn(AvatarPaintController, 'get').mockReturnValue({ paintAvatar } as unknown as AvatarPaintController);
});

const lookOf = (gender: typeof GIRL | typeof BOY, bgId?: number): string =>
  JSON.stringify({ avatarString: writeAvatarString({ gender, poseId: 3, itemIds: [] }), bgId });

it.each<[look: string, isTeskuLite: boolean, picture: string]>([
  [lookOf(GIRL), false, 'lookbook/img/look_bg_1.jpg'],
  [lookOf(BOY), false, 'lookbook/img/look_bg_2.jpg'],
  [lookOf(BOY, -5), true, 'lookbook/img/look_bg_5.jpg'],
  [lookOf(BOY, -39), false, 'assets/movetoclient/v68_look_bg_39.jpg'],
  [lookOf(BOY, 36), false, '//realm/i0/10'],
  [lookOf(BOY, 36), true, 'lookbook/img/look_bg_2.jpg'],
])('a look %s (Tesku Lite: %s) stands before %s', (look, isTeskuLite, picture) => {
  const $look = $new('div');
  LookBookController.get().getLookContent($look, look, null, null, isTeskuLite);
  expect($look.get()?.style.backgroundImage).toContain(picture);
});

it('an element shows the look that it was given last, whichever is painted first', () => {
  const $look = $new('div');
  const onPainted = vi.fn();
  for (const gender of [GIRL, BOY]) LookBookController.get().getLookContent($look, lookOf(gender), null, onPainted);
  painted[1]?.('boy.png');
  painted[0]?.('girl.png');
  expect($look.get()?.style.backgroundImage).toBe('url("boy.png"), url("lookbook/img/look_bg_2.jpg")');
  expect(onPainted).toHaveBeenCalledOnce();
});

it.each<[forcedBgId: number | string | undefined, noBackground: boolean, background: string | null]>([
  [0, false, 'lookbook/img/look_bg_0.jpg'],
  ['NaN', false, 'lookbook/img/look_bg_4.jpg'],
  [undefined, true, null],
])('opens large before the background %s', (forcedBgId, noBackground, background) => {
  const open = vi.spyOn(ImageOverlayController, 'openLookFullscreenOverlay').mockReturnValue();
  LookBookController.get().displayFullScreen(lookOf(GIRL, -4));
  LookBookController.get().displayFullScreen(lookOf(GIRL, -4), noBackground, false, forcedBgId, 7);
  for (const onPainted of painted) onPainted('girl.png');
  expect(open).toHaveBeenCalledExactlyOnceWith('girl.png', background, 7);
});
