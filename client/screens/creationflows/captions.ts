/*
 * Replaces the labels of the media buttons found below the given elements, looking each up by its
 * class name.
 */
import type { ElementSet } from '../../framework/dom/ElementSet.ts';
import { Lumt } from '../../framework/texts/Lumt.ts';
import type { TextId } from '../../framework/texts/TextId.ts';

const CAPTIONS: Record<string, TextId> = {
  'imageFlow-selectRoom': 3299,
  'imageFlow-selectImage': 3300,
  'lookFlow-selectLook': 3301,
  'videoFlow-selectVideo': 3302,
  'imageFlow-captureImage': 3303,
};

/** Where the buttons stand in rows their words are shorter. */
export function captionButtons($buttons: ElementSet): void {
  // A key must equal the class name on its button, or that button keeps its longer label.
  for (const [name, caption] of Object.entries(CAPTIONS)) {
    $buttons.find(`.${name} .mediaFlow-label`).text(Lumt.get(caption));
  }
}
