import type { ElementSet } from '../../framework/dom/ElementSet.ts';
import { OverlayController } from '../../framework/overlays/OverlayController.ts';
import { part } from '../../framework/pages/template.ts';

/** A chat closes by its button, and by a press on the dimmed page beside it. */
export function closesBeside($frame: ElementSet): void {
  const $stage = part($frame, '.chat-stage');
  part($frame, '.chat-closeBtn').on('click', () => OverlayController.get().closeTop());
  $frame.on('click', ({ target }) => {
    if (target === $frame.get() || target === $stage.get()) OverlayController.get().closeTop();
  });
}
