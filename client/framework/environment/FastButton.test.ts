import { expect, test, vi } from 'vitest';
import { startPipe } from '../testing/startPipe.ts';
import { BrowserSupport } from './BrowserSupport.ts';
import { FastButton } from './FastButton.ts';

const clicks = vi.fn();
let button: HTMLElement;

function press(x: number, y: number, moveTo = x): void {
  const touch = (clientX: number) => new Touch({ identifier: 1, target: button, clientX, clientY: y });
  const fire = (type: string, at: number) =>
    button.dispatchEvent(new TouchEvent(type, { bubbles: true, touches: type === 'touchend' ? [] : [touch(at)] }));
  fire('touchstart', x);
  if (moveTo !== x) fire('touchmove', moveTo);
  fire('touchend', moveTo);
  vi.advanceTimersByTime(100);
}

const click = (clientX: number, clientY: number, target = button) =>
  target.dispatchEvent(new MouseEvent('click', { bubbles: true, cancelable: true, detail: 1, clientX, clientY }));

test('a finger clicks once, a scroll never, and a mouse beside the touch screen as always', () => {
  startPipe();
  vi.spyOn(BrowserSupport.get(), 'hasTouch').mockReturnValue(true);
  const ready = vi.fn();
  FastButton.init(ready, vi.fn());
  expect(ready).toHaveBeenCalledOnce();
  button = document.createElement('button');
  button.addEventListener('click', clicks);
  document.getElementById('pavrin_content')?.append(button);
  const count = () => clicks.mock.calls.length;

  press(100, 100);
  expect(count()).toBe(1);
  click(101, 99); // the web view's own click for that tap
  expect(count()).toBe(1);
  vi.advanceTimersByTime(400);
  click(110, 90); // and once more, late
  expect(count()).toBe(1);

  press(300, 100, 311);
  expect(count()).toBe(1);
  press(300, 100, 310);
  expect(count()).toBe(2);

  vi.advanceTimersByTime(3000);
  press(5, 5);
  vi.advanceTimersByTime(400);
  press(200, 200); // our own click has no position, yet a tap in the corner must not eat it
  expect(count()).toBe(4);

  vi.advanceTimersByTime(3000);
  click(50, 50);
  vi.advanceTimersByTime(301);
  click(50, 50);
  expect(count()).toBe(6);

  press(80, 80);
  button.click(); // by a key or a script
  expect(count()).toBe(8);

  vi.advanceTimersByTime(3000);
  const label = document.createElement('label');
  const box = Object.assign(document.createElement('input'), { type: 'checkbox' });
  label.append('Yes', box);
  button.after(label);
  click(50, 50, label);
  expect(box.checked).toBe(true);
});
