/*
 * Checks that an action runs at once while nobody types, is put off by fresh letters, and runs at
 * once again when the field has left the document.
 */
import { expect, test, vi } from 'vitest';
import { userEvent } from 'vitest/browser';
import { $new } from '../dom/ElementSet.ts';
import { startPipe } from '../testing/startPipe.ts';
import { whenNobodyWrites, Writing } from './writing.ts';

test('what opens by itself waits for the end of a sentence, but not for a field that has gone', async () => {
  startPipe();
  Writing.init(vi.fn());
  const field = $new('input').appendTo(document.body).get() as HTMLElement;
  const open = vi.fn();
  whenNobodyWrites(open);
  expect(open).toHaveBeenCalledOnce();
  await userEvent.type(field, 'I am');
  whenNobodyWrites(open);
  vi.advanceTimersByTime(2000);
  await userEvent.type(field, ' here');
  // The first timer ends at 3000 ms, finds letters from 2000 and waits on until 5000.
  vi.advanceTimersByTime(2999);
  expect(open).toHaveBeenCalledOnce();
  vi.advanceTimersByTime(1);
  expect(open).toHaveBeenCalledTimes(2);
  await userEvent.type(field, '!');
  field.remove();
  whenNobodyWrites(open);
  expect(open).toHaveBeenCalledTimes(3);
});
