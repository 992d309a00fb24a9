/*
 * Plays touches and browser clicks against FastButton and counts what reaches the buttons.
 * FastButton is set up once and keeps its taps from test to test, so the tests share one root
 * element and a fake clock that has to move on. A tap without a click shows what FastButton does
 * by itself once its 100 ms are over.
 */
import { beforeAll, beforeEach, expect, test, vi } from 'vitest';
import { startPipe } from '../testing/startPipe.ts';
import { BrowserSupport } from './BrowserSupport.ts';
import { FastButton } from './FastButton.ts';

const clicked: string[] = [];
let root: HTMLElement;
/** Nobody remembers the taps of the last test. */
let today = 0;

beforeAll(() => {
  startPipe();
  // Without touch, init would report success just the same but listen to nothing.
  vi.spyOn(BrowserSupport.get(), 'hasTouch').mockReturnValue(true);
  const ready = vi.fn();
  FastButton.init(ready, vi.fn());
  expect(ready).toHaveBeenCalledOnce();
  root = document.getElementById('pavrin_content') as HTMLElement;
});

beforeEach(() => {
  vi.useFakeTimers({ toFake: ['performance', 'setTimeout', 'clearTimeout'] });
  // Each test goes 10 s further than the one before: older taps are then past the 2500 ms for
  // which they count.
  vi.advanceTimersByTime((today += 10_000));
  // FastButton listens on this very element, so it is put back and emptied, not made anew.
  document.body.append(root);
  clicked.length = 0;
  root.replaceChildren();
});

function add(name: string, onClick?: (button: HTMLButtonElement) => void): HTMLButtonElement {
  const button = document.createElement('button');
  button.addEventListener('click', () => {
    clicked.push(name);
    onClick?.(button);
  });
  root.append(button);
  return button;
}

/** A finger presses and lifts. What the browser makes of it comes with `click`. */
function tap(target: HTMLElement, x: number, moveTo = x, identifier = 1): void {
  const fire = (type: string, clientX: number) => {
    const changedTouches = [new Touch({ identifier, target, clientX, clientY: 100 })];
    target.dispatchEvent(new TouchEvent(type, { bubbles: true, changedTouches }));
  };
  fire('touchstart', x);
  if (moveTo !== x) fire('touchmove', moveTo);
  fire('touchend', moveTo);
}

/**
 * With detail 0 the click would pass as that of a key or a script. An empty pointerType fits any
 * tap.
 */
const click = (target: HTMLElement, clientX: number, pointerType = '') =>
  target.dispatchEvent(
    new PointerEvent('click', { bubbles: true, cancelable: true, detail: 1, clientX, clientY: 100, pointerType }),
  );

const wait = (ms: number) => vi.advanceTimersByTime(ms);

test('one tap is one click: at once where the browser clicks, else a moment later', () => {
  const button = add('button');
  tap(button, 100);
  click(button, 101);
  expect(clicked).toHaveLength(1);
  wait(200);
  // No click follows within 100 ms, so the timer makes one, and the tap then awaits its ghost.
  tap(button, 100);
  wait(100);
  expect(clicked).toHaveLength(2);
  click(button, 101); // that of the browser comes late
  wait(400);
  click(button, 110); // and once more
  expect(clicked).toHaveLength(2);
});

test('what has gone with the first click is not clicked again, and what stands in its place not at all', () => {
  const button = add('first', (pressed) => pressed.replaceWith(add('second')));
  tap(button, 100);
  click(button, 100);
  wait(200);
  expect(clicked).toEqual(['first']);
  root.replaceChildren();
  tap(
    add('slow', (pressed) => pressed.replaceWith(add('below'))),
    300,
  );
  // After 100 ms the timer has clicked slow, which put below in its place. The browser's late
  // click hits below and is swallowed.
  wait(300);
  click(root.querySelector('button') as HTMLElement, 300);
  expect(clicked).toEqual(['first', 'slow']);
});

test('quick taps in different places count in their order, with two thumbs as well', () => {
  const [a, b, c] = [add('a'), add('b'), add('c')];
  tap(a, 100);
  wait(50);
  tap(b, 200);
  // Settling b clicks a first, whose timer still had 50 ms to run; c is left to its own timer.
  click(b, 200); // while the first still waits for its click
  tap(c, 300, 300, 2);
  wait(200);
  expect(clicked).toEqual(['a', 'b', 'c']);
});

test('a finger that scrolls clicks nothing, one that trembles does', () => {
  const button = add('button');
  // 11 px are a movement, 10 px are still a tap.
  tap(button, 100, 111);
  wait(100);
  expect(clicked).toHaveLength(0);
  tap(button, 100, 110);
  wait(100);
  expect(clicked).toHaveLength(1);
});

test('mouse and keys count beside the fingers, however quick they are', () => {
  const button = add('button');
  // The tap takes over this pointer, so the mouse and pen clicks match no tap and get through.
  document.dispatchEvent(new PointerEvent('pointerdown', { pointerType: 'touch' }));
  tap(button, 100);
  click(button, 100, 'touch');
  click(button, 100, 'mouse');
  click(button, 100, 'mouse');
  click(button, 100, 'pen');
  button.click(); // by a key or a script
  expect(clicked).toHaveLength(5);
});

test('a disabled button, and what lies in it, hears nothing', () => {
  const button = add('button');
  button.disabled = true;
  const icon = button.appendChild(document.createElement('i'));
  for (const pressed of [button, icon]) {
    tap(pressed, 100);
    wait(100);
  }
  expect(clicked).toHaveLength(0);
});

test('a label passes its click on to its field', () => {
  const label = document.createElement('label');
  const box = Object.assign(document.createElement('input'), { type: 'checkbox' });
  label.append('Yes', box);
  root.append(label);
  tap(label, 50);
  click(label, 50);
  wait(200);
  // A swallowed click would leave the box empty, and a second one from the timer would clear it
  // again.
  expect(box.checked).toBe(true);
});
