/*
 * Runs in the page and measures how figures are painted. `setUp` comes first, as it prepares the
 * assets and the wardrobe that the figures are made of. `paintOne` then sets our canvas against a
 * plain replay of the same `drawImage` calls, and `showFriends` follows the frames while many
 * portraits are painted through the shared controller. All three are reached from outside through
 * `window.measurements`.
 */
import { Avatar } from '../../client/players/avatars/Avatar.ts';
import { AvatarPaintCanvas } from '../../client/players/avatars/AvatarPaintCanvas.ts';
import { AvatarPaintController } from '../../client/players/avatars/AvatarPaintController.ts';
import { AvatarPaintTarget } from '../../client/players/avatars/AvatarPaintTarget.ts';
import { JobPainter } from '../../client/players/avatars/JobPainter.ts';
import { fillWardrobe } from '../../client/players/avatars/testing/fillWardrobe.ts';
import { AssetLoader } from '../../client/framework/assets/AssetLoader.ts';
import { Pavrin } from '../../client/framework/pages/Pavrin.ts';
import { installPavrin } from '../../client/framework/pavrin.ts';
import { RealmUtil } from '../../client/framework/util/RealmUtil.ts';
import { Mat3 } from '../../contract/Mat3.ts';
import { median } from '../median.ts';

/**
 * The target, the bare canvas and the area read back share this size, so both sides handle the
 * same number of pixels.
 */
const WIDTH = 400;
const HEIGHT = 700;
const ROUNDS = 60;
/** Paintings that are timed together: one alone is shorter than the clock's step. */
const AT_ONCE = 5;

const frame = () => new Promise(requestAnimationFrame);

/** A picture in which a figure has its own size. */
const target = new AvatarPaintTarget(1, WIDTH, HEIGHT, new Mat3().translate(WIDTH / 2, 660).scale(-1, 1));

type Draw = (context: CanvasRenderingContext2D) => void;

/** Every call that paints the figure, with its matrix ready. */
function record(canvas: AvatarPaintCanvas): Draw[] {
  const context = canvas.getCanvasContext();
  const draws: Draw[] = [];
  // Taken before the method is replaced below; looked up later, it would find the replacement and
  // call itself without end.
  const drawImage = context.drawImage.bind(context) as (...values: unknown[]) => void;
  context.drawImage = (...values: unknown[]) => {
    const matrix = context.getTransform();
    const { a, b, c, d, e, f } = matrix;
    // The matrix is copied as it is at this call, since the context goes on changing it. Set as a
    // whole, it makes each piece independent of the one before.
    draws.push((other) => {
      other.setTransform(a, b, c, d, e, f);
      (other.drawImage as (...same: unknown[]) => void)(...values);
    });
    drawImage(...values);
  };
  // This has to draw before it returns, as the recorder is removed on the next line.
  canvas.tryPaint();
  // The replacement sits on the object itself, so deleting it uncovers the built-in method again.
  // Otherwise the timed paintings would go on recording.
  Reflect.deleteProperty(context, 'drawImage');
  return draws;
}

function time(paint: () => void, context: CanvasRenderingContext2D): number {
  const began = performance.now();
  for (let times = 0; times < AT_ONCE; times++) {
    paint();
    context.getImageData(0, 0, WIDTH, HEIGHT); // or the painting would only have been written down
  }
  // Five paintings in 10 ms give 2 ms each. The reading back is included, for both contenders
  // alike.
  return (performance.now() - began) / AT_ONCE;
}

/** Painted in turns, so that neither has the quieter machine. */
async function paintOne(outfit: string): Promise<{ pieces: number; ours: number; bare: number }> {
  const canvas = new AvatarPaintCanvas(target).setAvatar(Avatar.parse(outfit));
  // The first painting is awaited, so that the later calls of `tryPaint` don't have to wait for
  // the figure's pieces.
  await new Promise<void>((resolve) => canvas.paint({}, resolve));
  const draws = record(canvas);
  const surface = Object.assign(document.createElement('canvas'), { width: WIDTH, height: HEIGHT });
  const bare = surface.getContext('2d') as CanvasRenderingContext2D;
  const paintBare = () => {
    // The last piece leaves its matrix behind, and `clearRect` obeys it: without the reset, the
    // wrong area would be cleared.
    bare.resetTransform();
    bare.clearRect(0, 0, WIDTH, HEIGHT);
    for (const draw of draws) draw(bare);
  };
  const times: [ours: number[], bare: number[]] = [[], []];
  for (let round = 0; round < ROUNDS; round++) {
    times[0].push(time(() => canvas.tryPaint(), canvas.getCanvasContext()));
    times[1].push(time(paintBare, bare));
    // Lets the page draw a frame in rounds 0, 10, 20 and so on, outside the timed stretches.
    if (round % 10 === 0) await frame();
  }
  return { pieces: draws.length, ours: median(times[0]), bare: median(times[1]) };
}

/** Shows portraits as a list of friends does; how long that took, the longest frame meanwhile, and what was painted for it. */
async function showFriends(outfits: string[]): Promise<{ time: number; longest: number; painted: number }> {
  document.body.replaceChildren();
  // The counter runs on over all paintings, so only the difference belongs to this call.
  const before = JobPainter.bytes;
  const began = performance.now();
  let isDone = false;
  const all = outfits.map((outfit) => {
    const portrait = document.createElement('i');
    portrait.style.cssText = 'display: inline-block; width: 34px; height: 34px; background-size: cover';
    document.body.append(portrait);
    return new Promise<void>((resolve) => {
      AvatarPaintController.get().paintAvatar(AvatarPaintTarget.ACCOUNT_THUMBNAIL, outfit, (url) => {
        portrait.style.backgroundImage = `url(${url})`;
        resolve();
      });
    });
  });
  // Not awaited, because the loop below has to watch the frames meanwhile. It ends only when every
  // portrait has reported back.
  void Promise.all(all).then(() => (isDone = true));
  let longest = 0;
  // `last` is read anew before each wait. If something blocks the page for 80 ms, that wait takes
  // at least as long and shows up in `longest`.
  for (let last = performance.now(); !isDone; last = performance.now()) {
    await frame();
    longest = Math.max(longest, performance.now() - last);
  }
  return { time: performance.now() - began, longest, painted: JobPainter.bytes - before };
}

async function setUp(items: string): Promise<void> {
  installPavrin(new Pavrin());
  // Offers just this one method and is in place before the loader starts.
  RealmUtil.get = () => ({ getAssetServers: () => [''] }) as unknown as RealmUtil;
  await new Promise<void>((resolve) => AssetLoader.init(resolve));
  fillWardrobe(items);
}

Object.assign(window, { measurements: { setUp, paintOne, showFriends } });
