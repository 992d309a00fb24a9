/*
 * Double-clicks real buttons and collects their names in pressed, to show that DoublePress drops
 * the second half of a double click once the first has changed what stands there.
 */
import { expect, test, vi } from 'vitest';
import { userEvent } from 'vitest/browser';
import { $, $new } from '../dom/ElementSet.ts';
import { DoublePress } from './DoublePress.ts';

test('a double click presses a button twice, but not what the first press has put in its place', async () => {
  DoublePress.init(vi.fn());
  const pressed: string[] = [];
  const button = (name: string, then?: () => void) =>
    $new('button', name, 'Press me')
      .css({ display: 'block', height: 20 })
      .on('click', () => {
        pressed.push(name);
        then?.();
      });
  const find = (name: string) => $(`.${name}`).get() as Element;
  const $place = $new('div').appendTo(document.body);
  $place.append(button('first', () => $place.empty().append(button('second')))).after(button('neighbour'));
  await userEvent.dblClick(find('first'));
  expect(pressed.splice(0)).toEqual(['first']);
  // Longer than the 400 ms within which a press can belong to the last one, so the next double
  // click starts afresh.
  await new Promise((resolve) => setTimeout(resolve, 500));
  await userEvent.dblClick(find('second'));
  await userEvent.click(find('neighbour'));
  expect(pressed).toEqual(['second', 'second', 'neighbour']);
});
