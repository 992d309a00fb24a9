/*
 * Measures in a browser tab what a change of clothes costs at sign-up, beside painting the same
 * figure directly. `setUp` must be awaited first, since it answers the client's requests itself
 * and fills the wardrobe. `swap` then builds a fresh outfit with two previews, paints its tops
 * beforehand, and times the two ways in turn within one loop.
 */
import { AvatarPaintCanvas } from '../../client/players/avatars/AvatarPaintCanvas.ts';
import { AvatarPaintTarget } from '../../client/players/avatars/AvatarPaintTarget.ts';
import { fillWardrobe } from '../../client/players/avatars/testing/fillWardrobe.ts';
import { NewbieAvatarView } from '../../client/screens/createaccount/NewbieAvatarView.ts';
import type { NewbieItemData } from '../../client/screens/createaccount/NewbieItemData.ts';
import { Outfit } from '../../client/screens/createaccount/Outfit.ts';
import { AssetLoader } from '../../client/framework/assets/AssetLoader.ts';
import { $new, type ElementSet } from '../../client/framework/dom/ElementSet.ts';
import { Page } from '../../client/framework/pages/Page.ts';
import { Pavrin } from '../../client/framework/pages/Pavrin.ts';
import { installPavrin } from '../../client/framework/pavrin.ts';
import { RealmUtil } from '../../client/framework/util/RealmUtil.ts';
import type { StarterItem } from '../../contract/createaccount.ts';

const SWAPS = 50;
const GIRL = 1;
const TOPS = 2;

const frame = () => new Promise(requestAnimationFrame);

async function setUp(packedItems: string, nItems: StarterItem[]): Promise<void> {
  const answers: Record<string, object> = {
    'newbie.items.get': { nItems },
    'realmData.get': { realmName: 'EN', serverTime: Date.now() },
  };
  Object.assign(Page.prototype, {
    addPipeListener: () => undefined,
    // The answer comes within the call itself, so `onSuccess` has run before `pipeRequest`
    // returns. Names that `answers` lacks get an empty object.
    pipeRequest: (name: string, _request: object, onSuccess: (name: string, answer: object) => void) =>
      onSuccess(name, answers[name] ?? {}),
  });
  document.body.innerHTML = '<div id="pavrin_content"></div>';
  installPavrin(new Pavrin());
  await new Promise<void>((resolve) => RealmUtil.init(resolve, () => undefined));
  await new Promise<void>((resolve) => AssetLoader.init(resolve));
  fillWardrobe(packedItems);
}

/** As the pages of sign-up have it: one preview is shown, the other waits on the next page. */
function stand(outfit: Outfit): { $stand: ElementSet; preview: NewbieAvatarView } {
  const $stand = $new('div').append($new('canvas')).appendTo('#pavrin_content');
  return { $stand, preview: new NewbieAvatarView(outfit, $stand) };
}

/**
 * Reading a pixel back makes the browser carry out the drawing still queued for the canvas, so
 * that its cost falls before the clock is read. Without a canvas nothing happens.
 */
const finish = (canvas: HTMLCanvasElement | undefined) => canvas?.getContext('2d')?.getImageData(0, 0, 1, 1);

/** Computing time of fifty swaps of tops, and of painting the same fifty figures once each, in ms. */
async function swap(): Promise<{ swapping: number; painting: number }> {
  const outfit = new Outfit();
  const { $stand, preview } = stand(outfit);
  // This preview is not shown, but it has the same outfit, so whatever it does on a change counts
  // as swapping.
  stand(outfit);
  outfit.setGender(GIRL);
  let tops: NewbieItemData[] = [];
  // `tops` must be filled by the time this call returns, as the loop below reads it at once.
  outfit.store.getDataItems(GIRL, TOPS, 0, 10, (items) => (tops = items));
  const canvas = new AvatarPaintCanvas(AvatarPaintTarget.IMG800x932);
  // Every top is worn and painted once before the clock starts, so that first-time loading stays
  // out of the times.
  for (const top of tops) {
    outfit.worn.addItemToCollection(top);
    await new Promise<void>((resolve) => canvas.setAvatar(outfit.getAvatar()).paint({}, resolve));
  }
  preview.show();
  await frame();
  await frame();

  const times = { swapping: 0, painting: 0 };
  const shown = $stand.find('canvas').get() as HTMLCanvasElement;
  for (let i = 0; i < SWAPS; i++) {
    // Ten tops would be worn five times each. With none, the remainder is NaN, `top` is undefined
    // and the next line throws.
    const top = tops[i % tops.length];
    if (!top) throw new Error('There is nothing to wear');
    const began = performance.now();
    outfit.worn.addItemToCollection(top);
    // Lets microtasks queued by the change run now, so work put off that way still falls before
    // `between`.
    await Promise.resolve();
    finish(shown);
    const between = performance.now();
    canvas.setAvatar(outfit.getAvatar()).paint();
    finish(canvas.getHtmlCanvasElement());
    // With readings of 100, 104 and 107, swapping grows by 4 and painting by 3.
    times.swapping += between - began;
    times.painting += performance.now() - between;
  }
  preview.destroy();
  return times;
}

Object.assign(globalThis, { measurements: { setUp, swap } });
