/*
 * Checks how gestures over a room become calls to the editor or movements of the view. A real view
 * and a real controller work on a phone-sized area, while the editor consists of mocks that record
 * their calls. Events are sent from the canvas and bubble up to the listeners on the area and the
 * document. What the mocked `mousedown` returns chooses the path: true means the editor holds
 * something, false leaves the press to become a click, a long press or a pan.
 */
import { beforeEach, expect, it, vi } from 'vitest';
import { Page } from '../../../framework/pages/Page.ts';
import { pavrin } from '../../../framework/pavrin.ts';
import { startPipe } from '../../../framework/testing/startPipe.ts';
import type { RoomEditor } from '../RoomEditor.ts';
import { RoomView } from './RoomView.ts';
import { RoomZoomController } from './RoomZoomController.ts';

/**
 * These are the five methods the controller calls. The tests share the object, so calls and return
 * values are reset before each of them.
 */
const editor = {
  mousedown: vi.fn(),
  mousemove: vi.fn(),
  mouseup: vi.fn(),
  cancelPress: vi.fn(),
  mouseclick: vi.fn<RoomEditor['mouseclick']>(),
};
let area: HTMLElement;
let canvas: HTMLCanvasElement;
let view: RoomView;
let page: Page;

beforeEach(() => {
  startPipe();
  document.body.style.margin = '0';
  area = Object.assign(document.createElement('div'), { style: 'position: relative; width: 320px; height: 568px' });
  canvas = Object.assign(document.createElement('canvas'), { width: 1140, height: 938, style: 'position: absolute' });
  area.append(canvas);
  // At the front of a body without margin the area begins in the window's corner, so client
  // coordinates are also those of the view.
  document.body.prepend(area);
  for (const call of Object.values(editor)) call.mockReset();
  editor.mousedown.mockReturnValue(false);
  page = new Page(5, pavrin);
  view = new RoomView(area, canvas);
  view.fit(true);
  new RoomZoomController(area, view, editor as unknown as RoomEditor, page, () => undefined);
  // Vitest runs the returned function after the test. Without the unloading, this controller's
  // listeners on the document would also hear the next test's events.
  return () => page.doUnload();
});

type Point = [x: number, y: number];

function touch(type: 'touchstart' | 'touchmove' | 'touchend', fingers: Point[], lifted: Point[] = []): void {
  const make = ([clientX, clientY]: Point, identifier: number) =>
    new Touch({ identifier, target: canvas, clientX, clientY });
  // A lifted finger is no longer among `touches`; the controller finds its point in
  // `changedTouches`.
  const changedTouches = (type === 'touchend' ? lifted : fingers).map(make);
  const event = new TouchEvent(type, { bubbles: true, cancelable: true, touches: fingers.map(make), changedTouches });
  canvas.dispatchEvent(event);
}
const mouse = (type: string, [clientX, clientY]: Point) =>
  canvas.dispatchEvent(new MouseEvent(type, { bubbles: true, cancelable: true, clientX, clientY }));
/** Where a pixel of the picture is seen. */
const corner = () => canvas.getBoundingClientRect();

it('shows the room a quarter wider than a phone, and brings it closer under the fingers, also from a thing', () => {
  editor.mousedown.mockReturnValue(true);
  // 320 × 1.25 / 1140 is 0.351. The room is then 400 px wide and begins at (320 − 400) / 2 = −40.
  expect([view.getZoom().toFixed(3), Math.round(corner().left)]).toEqual(['0.351', -40]);
  const under = view.toCanvas(100, 200);
  touch('touchstart', [[50, 200]]);
  touch('touchstart', [[50, 200], [150, 200]]); // prettier-ignore
  touch('touchmove', [
    [45, 200],
    [155, 200],
  ]);
  touch('touchmove', [
    [40, 200],
    [160, 200],
  ]);
  // The first move only notes that the fingers are 110 px apart. The second finds 120 and zooms
  // once, by 1.04, from 0.351 to 0.365.
  expect([view.getZoom().toFixed(3), editor.cancelPress.mock.calls.length]).toEqual(['0.365', 1]);
  expect(view.toCanvas(100, 200).map(Math.round)).toEqual(under.map(Math.round));

  const { left } = corner();
  touch('touchend', [[40, 200]], [[160, 200]]);
  touch('touchmove', [[300, 200]]); // the finger that stays doesn't pull the room along
  touch('touchmove', [[290, 200]]);
  touch('touchend', [], [[290, 200]]);
  expect([Math.round(corner().left - left), editor.mouseclick.mock.calls.length]).toEqual([-10, 0]);
});

it.each([
  [4, 'mouseclick'],
  [6, 'mouseup'],
] as const)('a press that moves by %i px is a %s', (distance, expected) => {
  touch('touchstart', [[100, 200]]);
  touch('touchmove', [[100 + distance, 200]]);
  touch('touchend', [], [[100 + distance, 200]]);
  mouse('mousedown', [100, 200]); // as browsers make it from the finger
  // `mousemove` is missing from the list because a press the editor declines pans the view
  // instead.
  expect(Object.entries(editor).flatMap(([name, call]) => (call.mock.calls.length ? [name] : []))).toEqual([
    'mousedown',
    expected,
  ]);
  expect(editor.mousedown).toHaveBeenCalledOnce();
});

it('a long press is answered once, and what is held follows the mouse until the page is left', () => {
  mouse('mousedown', [100, 200]);
  vi.advanceTimersByTime(1100);
  mouse('mouseup', [100, 200]);
  expect(editor.mouseclick.mock.calls.map(([, , isLong]) => isLong)).toEqual([true]);

  editor.mousedown.mockReturnValue(true);
  mouse('mousedown', [100, 200]);
  vi.advanceTimersByTime(1100);
  mouse('mousemove', [120, 200]);
  mouse('mouseup', [120, 200]);
  page.doUnload();
  mouse('mousemove', [140, 200]);
  // The one `mouseclick` is the long press from above: a held thing starts no timer. The move
  // after the unloading isn't counted.
  expect([editor.mouseclick, editor.mousemove, editor.mouseup].map(({ mock }) => mock.calls.length)).toEqual([1, 1, 1]);
});
