/*
 * Paints rooms and single things on real canvases and checks them by the colour of chosen pixels,
 * by spies and by what the painters report. Each test first calls `bringFurniture`, with pictures
 * of its own where it needs plain colours, a late picture or a missing one. Painting a room is
 * awaited through its callback, whereas a single thing whose picture is there is painted at once.
 */
import { beforeEach, expect, it, vi } from 'vitest';
import { ROOM_PICTURE, ROOM_SIZE } from '../../../contract/roomString.ts';
import { canvasOf } from '../../framework/testing/pictures.ts';
import { Room } from './Room.ts';
import { RoomItemPaintCanvas } from './RoomItemPaintCanvas.ts';
import { RoomPaintCanvas } from './RoomPaintCanvas.ts';
import { RoomPlacedItem } from './RoomPlacedItem.ts';
import { bringFurniture, type Kind, riidOf } from './testing/furniture.ts';

const nextFrame = () => new Promise(requestAnimationFrame);
const painted = (painter: RoomPaintCanvas, snapshot = false) =>
  new Promise<HTMLCanvasElement>((resolve) => painter.paint({ snapshot }, resolve));
const colourAt = (canvas: HTMLCanvasElement, x: number, y: number) =>
  [...canvas.getContext('2d')!.getImageData(x, y, 1, 1).data].slice(0, 3);

const put = (kind: Kind, x?: number, y?: number, angle = 0) => new RoomPlacedItem(riidOf(kind), x, y, angle);
const MISSING = 'data:image/png;base64,nothing';

beforeEach(() => {
  vi.spyOn(console, 'log').mockImplementation(() => undefined);
});

it('paints once a frame, however often it is asked to, and answers all', async () => {
  bringFurniture();
  const painter = new RoomPaintCanvas();
  const room = new Room(1, [...ROOM_SIZE], [], [put('sofa', 2, 2)]);
  painter.setRoom(room);
  expect(await painted(painter)).toMatchObject(ROOM_PICTURE);
  // Spied on only after the first painting, so that the count covers just the twenty calls below,
  // which all fall into one frame.
  const paint = vi.spyOn(room, 'getPlacedItems');
  const onPainted = vi.fn();
  for (let i = 0; i < 20; i++) painter.paint({}, onPainted);
  await nextFrame();
  expect([paint.mock.calls.length, onPainted.mock.calls.length]).toEqual([1, 20]);
});

it('tells how far it is, and keeps what it shows meanwhile', async () => {
  let send: () => void = () => undefined;
  const late = new Image();
  const hasCome = new Promise<void>((resolve) => (late.onload = () => resolve()));
  send = () => void (late.src = canvasOf(80, 90, 'red').toDataURL());
  // An image without a source reports itself as complete, so it would pass for loaded before
  // `send` has run; its width tells the truth.
  Object.defineProperty(late, 'complete', { get: () => late.naturalWidth > 0 });
  bringFurniture({ wallpaper: canvasOf(80, 90, 'blue'), otherWallpaper: late });
  const progress = vi.fn();
  const painter = new RoomPaintCanvas(undefined, progress);
  const room = new Room(1, [14, 14, 8], [put('wallpaper'), null, put('floor')], [put('sofa', 2, 2)]);
  painter.setRoom(room);
  const canvas = await painted(painter);
  expect(colourAt(canvas, 800, 300)).toEqual([0, 0, 255]);

  room.setPatternPlacedItem(1, put('otherWallpaper'));
  painter.clearAllImagesStatus();
  // Kept and not awaited: the picture comes only with `send` further down, so waiting here would
  // never end.
  const again = painted(painter);
  await nextFrame();
  expect(progress).toHaveBeenLastCalledWith(0.775);
  expect(colourAt(canvas, 800, 300)).toEqual([0, 0, 255]);
  send();
  await hasCome;
  await again;
  // 229 of 255 is about nine tenths of the full red.
  expect(colourAt(canvas, 300, 300)).toEqual([229, 0, 0]); // the left wall has less light
  expect(progress).toHaveBeenLastCalledWith(1);
});

it('hands out no picture of a room in which something is missing', async () => {
  bringFurniture({ chair: MISSING });
  const painter = new RoomPaintCanvas();
  painter.setRoom(new Room(1, [14, 14, 8], [], [put('chair', 2, 2), put('sofa', 6, 6)]));
  const snapshot = await new Promise((resolve) => painter.createRoomSnapshotCanvas({}, resolve));
  // An ordinary painting still answers when a picture is missing; only the snapshot is refused
  // with null.
  await painted(painter);
  expect([snapshot, painter.getLastError()]).toEqual([null, 'img 65']);
});

it('a small picture shows a thing in the middle, no larger than it is, and turned when asked for', () => {
  const halves = canvasOf(120, 40, 'red');
  const context = halves.getContext('2d')!;
  context.fillStyle = 'blue';
  context.fillRect(60, 0, 60, 40);
  bringFurniture({ table: halves }, -20);
  const show = (angle: number) => {
    const painter = new RoomItemPaintCanvas(200, 100);
    // The scale is the least of 200 / 120, 100 / 40 and 1, so the thing keeps its 120 pixels and
    // lies between x = 40 and x = 160. Thus 30 and 170 fall outside it, 70 and 130 into its two
    // halves.
    expect(painter.paint(riidOf('table'), { angle })).toBe(true);
    return [30, 70, 130, 170].map((x) => colourAt(painter.getCanvas(), x, 50));
  };
  // Cleared pixels are transparent black, and `colourAt` drops the alpha, hence three zeros.
  const [nothing, red, blue] = [
    [0, 0, 0],
    [255, 0, 0],
    [0, 0, 255],
  ];
  expect([show(0), show(1)]).toEqual([
    [nothing, red, blue, nothing],
    [nothing, blue, red, nothing],
  ]);
});
