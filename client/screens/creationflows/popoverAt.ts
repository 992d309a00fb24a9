import type { WantedFile } from '../../framework/device/bridge.ts';
import type { ElementSet } from '../../framework/dom/ElementSet.ts';

/** Where tablets hang the phone's picker: on the button that has opened it. */
export function popoverAt($button: ElementSet): WantedFile['popover'] {
  const { x = 0, y = 0, width = 0, height = 0 } = $button.get()?.getBoundingClientRect() ?? {};
  return { x, y, width, height };
}
