/*
 * Measures what painting a furnished room costs beside the bare canvas calls that it comes down
 * to. A room is filled at random from the given texts and painted once; then the calls of one more
 * painting are recorded and replayed on a second canvas, in turns with the real painter. Last, it
 * counts how many paintings a hundred wishes in a row lead to. The medians and that count are
 * returned to whoever calls the function on window.
 */
import { AssetLoader } from '../../client/framework/assets/AssetLoader.ts';
import { Pavrin } from '../../client/framework/pages/Pavrin.ts';
import { installPavrin } from '../../client/framework/pavrin.ts';
import { RealmUtil } from '../../client/framework/util/RealmUtil.ts';
import { Room } from '../../client/screens/rooms/Room.ts';
import { DisplayGroup, RoomItem } from '../../client/screens/rooms/RoomItem.ts';
import { RoomItemFactory } from '../../client/screens/rooms/RoomItemFactory.ts';
import { RoomPaintCanvas } from '../../client/screens/rooms/RoomPaintCanvas.ts';
import { RoomPlacedItem } from '../../client/screens/rooms/RoomPlacedItem.ts';
import { FILE_PREFIX_LENGTH } from '../../contract/roomItemRecord.ts';
import { RNG } from '../../contract/RNG.ts';
import { ROOM_SIZE } from '../../contract/roomString.ts';
import { median } from '../median.ts';

const ROUNDS = 40;
/** Paintings that are timed together: one alone is shorter than the clock's step. */
const AT_ONCE = 3;
const WALLPAPER = 46;
const FLOOR = 28;

const frame = () => new Promise(requestAnimationFrame);

type Context = CanvasRenderingContext2D;
type Draw = (context: Context) => void;

/**
 * Before these calls the properties in STATE are compared and, if changed, recorded.
 */
const DRAWS = ['clearRect', 'fillRect', 'fill', 'stroke', 'drawImage', 'fillText', 'strokeText'] as const;
/**
 * Points of a path are transformed when they are added, so the matrix is followed for these calls
 * too, while colours and widths matter only once something is drawn.
 */
const PATHS = ['beginPath', 'moveTo', 'lineTo', 'closePath', 'rect', 'ellipse'] as const;
/**
 * A property has to be listed here to reach the replay.
 */
const STATE = ['fillStyle', 'strokeStyle', 'globalAlpha', 'lineWidth'] as const;

/** Every call that draws something, with its values ready: what a painter would do that knows nothing of rooms. */
function record(painter: RoomPaintCanvas): Draw[] {
  const context = painter.getHtmlCanvasElement().getContext('2d') as Context;
  const calls = context as unknown as Record<string, (...values: unknown[]) => void>;
  const draws: Draw[] = [];
  // No matrix reads like this, so the first recorded call is preceded by a setTransform.
  let last = '';
  const set: Record<string, unknown> = {};
  for (const name of [...DRAWS, ...PATHS]) {
    // The original is bound before its name is taken by the wrapper, which lies on the context
    // itself and hides the prototype's method.
    const original = calls[name]!.bind(context);
    calls[name] = (...values) => {
      // Only the resulting matrix is recorded, however the painter arrived at it, and only when it
      // differs from the one before.
      const { a, b, c, d, e, f } = context.getTransform();
      const matrix = [a, b, c, d, e, f].join();
      if (matrix !== last) draws.push((other) => other.setTransform(a, b, c, d, e, f));
      last = matrix;
      for (const key of (DRAWS as readonly string[]).includes(name) ? STATE : []) {
        const value = context[key];
        // Two rectangles in the same colour record that colour once, so the replay does no
        // needless setting.
        if (set[key] !== value) draws.push((other) => void Object.assign(other, { [key]: value }));
        set[key] = value;
      }
      draws.push((other) => (other as unknown as typeof calls)[name]!(...values));
      // The real call still goes through, so the painter's canvas is painted as usual.
      original(...values);
    };
  }
  painter.tryPaint();
  // Removing the wrappers lets the prototype's methods show through again; left in place, they
  // would slow the painter down and keep recording while it is timed.
  for (const name of [...DRAWS, ...PATHS]) Reflect.deleteProperty(context, name);
  return draws;
}

/** So many things from all over the catalogue, on the floor, on the walls and under the feet. */
function furnish(texts: Record<string, string>, amount: number): Room {
  // The seed is fixed, so the same texts and amount lead to the same choice of things and places.
  const rng = new RNG(7);
  const ids = Object.keys(texts).map(Number);
  const room = new Room(
    1,
    [...ROOM_SIZE],
    [WALLPAPER, WALLPAPER, FLOOR].map((riid) => new RoomPlacedItem(riid)),
  );
  const { WALL, FLOOR: STANDING, CARPETS } = DisplayGroup;
  // Looks at each cell the item would cover, with x2 and y2 left out: from x 3 to x2 5, the
  // columns 3 and 4. Walls are asked by angle, the floor by display group.
  const isFree = (item: RoomPlacedItem): boolean => {
    const group = item.getDisplayGroup();
    for (let x = item.x; x < item.x2; x++) {
      for (let y = item.y; y < item.y2; y++) {
        const taken =
          group === WALL ? room.getItemOnWallGridPos(x, y, item.angle) : room.getItemOnFloorGridPos(x, y, group);
        if (taken !== null) return false;
      }
    }
    return true;
  };
  // Tries that do not fit are thrown away and drawn anew, so the amount has to be one that the
  // room can hold.
  while (room.getPlacedItems().length < amount) {
    const riid = ids[rng.nextRange(0, ids.length)]!;
    const group = RoomItemFactory.get().getItem(riid)?.getDisplayGroup();
    // Also passes over ids that the factory does not know, whose group is undefined.
    if (group !== WALL && group !== STANDING && group !== CARPETS) continue;
    const item = new RoomPlacedItem(
      riid,
      rng.nextRange(0, 14),
      rng.nextRange(0, group === WALL ? 8 : 14),
      rng.nextRange(0, 2),
    );
    if (isFree(item)) room.addItem(item);
  }
  return room;
}

function time(paint: () => void, context: Context): number {
  const { width, height } = context.canvas;
  const began = performance.now();
  for (let times = 0; times < AT_ONCE; times++) {
    paint();
    context.getImageData(0, 0, width, height); // or the painting would only have been written down
  }
  return (performance.now() - began) / AT_ONCE;
}

/** Painted in turns, so that neither has the quieter machine. */
async function paintRoom(texts: Record<string, string>, amount: number) {
  installPavrin(new Pavrin());
  RealmUtil.get = () => ({ getAssetServers: () => [''] }) as unknown as RealmUtil;
  await new Promise<void>((resolve) => AssetLoader.init(resolve));
  // Must come before furnish, which asks the factory for each thing's group. Each text is cut in
  // two: its prefix goes in as the last argument, the rest as the one before.
  RoomItemFactory.initLocalLookup(
    Object.entries(texts).map(([riid, text]) =>
      RoomItem.parseData(Number(riid), text.slice(FILE_PREFIX_LENGTH), text.slice(0, FILE_PREFIX_LENGTH)),
    ),
  );
  const painter = new RoomPaintCanvas();
  const room = furnish(texts, amount);
  painter.setRoom(room);
  // Waits for the first painting to report back, and takes from it the canvas that is timed later.
  const canvas = await new Promise<HTMLCanvasElement>((resolve) => painter.paint({}, resolve));
  const draws = record(painter);
  // Of the same size, so that reading the pixels back costs both sides alike.
  const surface = Object.assign(document.createElement('canvas'), { width: canvas.width, height: canvas.height });
  const bare = surface.getContext('2d') as Context;
  const paintBare = () => {
    for (const draw of draws) draw(bare);
  };
  const times: [ours: number[], bare: number[]] = [[], []];
  for (let round = 0; round < ROUNDS; round++) {
    times[0].push(time(() => painter.tryPaint(), canvas.getContext('2d') as Context));
    times[1].push(time(paintBare, bare));
    // Lets the browser have a frame in rounds 0, 10, 20 and 30, outside the timed parts.
    if (round % 10 === 0) await frame();
  }

  let paintings = 0;
  const getPlacedItems = room.getPlacedItems.bind(room);
  // Each call counts as one painting. The counter is put in only now, because furnish calls this
  // method too and the timed paintings are not to be counted.
  room.getPlacedItems = () => {
    paintings++;
    return getPlacedItems();
  };
  // All hundred wishes are made without a pause, and the two frames after them give the painter
  // time to act.
  for (let wish = 0; wish < 100; wish++) painter.paint();
  await frame();
  await frame();
  return { ours: median(times[0]), bare: median(times[1]), paintings };
}

Object.assign(window, { measurements: { paintRoom } });
