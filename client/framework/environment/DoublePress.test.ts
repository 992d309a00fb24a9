import { expect, test, vi } from 'vitest';
import { userEvent } from 'vitest/browser';
import { $, $new } from '../dom/ElementSet.ts';
import { DoublePress } from './DoublePress.ts';

test('a double click presses a button twice, but not what the first press has put in its place', async () => {
  DoublePress.init(vi.fn());
  const pressed: string[] = [];
  const button = (name: string, then?: () => void) =>
    $new('button', name, 'Press me').on('click', () => {
      pressed.push(name);
      then?.();
    });
  const $place = $new('div').appendTo(document.body);
  $place.append(button('first', () => $place.empty().append(button('second'))));
  await userEvent.dblClick($('.first').get() as Element);
  expect(pressed).toEqual(['first']);
  await userEvent.dblClick($('.second').get() as Element);
  expect(pressed).toEqual(['first', 'second', 'second']);
});
