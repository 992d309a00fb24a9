import type { ElementSet } from '../dom/ElementSet.ts';
import { BrowserSupport } from '../environment/BrowserSupport.ts';
import { HORIZONTAL } from './axis.ts';
import { MouseDrag } from './MouseDrag.ts';
import { ScrollMotion } from './ScrollMotion.ts';
import { Viewport } from './Viewport.ts';
import { WheelSteps } from './WheelSteps.ts';

/**
 * Lets a mouse move a row of buttons that is wider than its place: by dragging, and with the wheel. Fingers do so anyway.
 * Call what it returns when the row goes.
 */
export function scrollSideways($row: ElementSet): () => void {
  const element = $row.get();
  if (!element || BrowserSupport.get().isDeviceApp()) return () => undefined;
  const view = new Viewport(element, HORIZONTAL);
  const motion = new ScrollMotion(view, () => undefined);
  const helpers = [motion, new MouseDrag(view), new WheelSteps(view, motion)];
  return () => {
    for (const helper of helpers) helper.destroy();
  };
}
