import type { ElementSet } from '../../framework/dom/ElementSet.ts';
import type { PiluItemData } from './PiluItemData.ts';

/** The tile of a creature: what is sent from it, or won by that, flies from there. */
export interface PiluTile {
  getPiluItemData(): PiluItemData;
  getHtml$(): ElementSet;
}
