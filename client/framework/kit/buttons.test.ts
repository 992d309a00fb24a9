/// <reference types="vite/client" />
import { expect, test, vi } from 'vitest';
import { userEvent } from 'vitest/browser';
import './buttons.css';

test('a press on the upper edge of a button counts, although the patch sinks away from under the finger', async () => {
  const pressed = vi.fn<() => void>();
  document.body.innerHTML = '<button class="button">Save</button>';
  const button = document.body.querySelector('button') ?? expect.unreachable();
  button.addEventListener('click', pressed);

  // The press lands 1 px below the upper edge and lasts 120 ms, so the patch has time to sink
  // before the release that completes the click.
  await userEvent.click(button, { position: { x: 20, y: 1 }, delay: 120 });

  expect(pressed).toHaveBeenCalledOnce();
});
