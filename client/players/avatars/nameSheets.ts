import type { Avatar } from './Avatar.ts';
import { completeOutfit } from './completeOutfit.ts';

/** A short name for the sheets that a figure is painted from. Clothes that are drawn anew give it another one. */
export function nameSheets(avatar: Avatar): string {
  const sheets = completeOutfit(avatar).items.map((item) => item.getSheetPath());
  let hash = 0;
  for (const character of sheets.join()) hash = (Math.imul(hash, 31) + character.charCodeAt(0)) >>> 0;
  return hash.toString(36);
}
