/*
 * Checks that a pointer which entered an empty list still brings up the bar by moving once the
 * rows overflow.
 */
import { expect, test } from 'vitest';
import { ScrollBar } from './ScrollBar.ts';
import './ScrollBar.css';

test('a pointer that has come before the rows finds the bar as soon as there is something to scroll', () => {
  document.body.innerHTML = '<div style="height: 100px; overflow: auto"><p></p></div>';
  const [list, rows] = document.querySelectorAll<HTMLElement>('div, p');
  if (!list || !rows) throw new Error('no list');
  const bar = new ScrollBar(list);
  const isShown = () => list.querySelector('.scroll-bar')?.matches('.needed.visible');
  const move = () => list.dispatchEvent(new PointerEvent('pointermove', { bubbles: true }));

  list.dispatchEvent(new PointerEvent('pointerenter'));
  // Sets `visible` but not `needed`, so the entry stays expected.
  move();
  expect(isShown()).toBe(false);
  rows.style.height = '500px';
  // Growth alone refreshes nothing; the next move measures 500 > 100 + 1.
  expect(isShown()).toBe(false);
  move();
  expect(isShown()).toBe(true);
  bar.destroy();
});
