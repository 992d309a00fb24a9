import { BrowserSupport } from '../environment/BrowserSupport.ts';
import { startTimeout } from '../pages/timers.ts';

const SHORT = 100;
const LONG = 1000;

/** Some Android web views leave traces of what has moved until something near it changes: nudges them to paint again. */
export function androidForceDomTreeRepaint(repaintFlyingStuff: boolean, repaintOverlayContainer: boolean): void {
  if (!BrowserSupport.get().isAndroid()) return;
  const nudge = document.createElement('div');
  nudge.id = 'removeme';
  const layers = [repaintFlyingStuff && 'flyingStuff', repaintOverlayContainer && 'overlayContainer'];
  for (const layer of layers) {
    if (!layer) continue;
    const touch = () => document.getElementById(layer)?.append(nudge);
    startTimeout(() => {
      touch();
      nudge.remove();
    }, SHORT);
    startTimeout(() => {
      touch();
      startTimeout(() => nudge.remove(), SHORT);
    }, LONG);
  }
}
