import { at, type Svg } from '../base/svg.ts';
import { CREATURES, type CreatureName } from './creatures.ts';

/**
 * The creatures in the order of their type numbers: their window in the sheet, and how far each reaches to both sides.
 * `client/screens/pilus/pilu.css` shows these windows. Those of phones lie up to 6 px further right and are up to 6 px narrower.
 */
const WINDOWS: [who: CreatureName, start: number, width: number, left: number, right: number][] = [
  ['bobble', 0, 91, -43, 43],
  ['pin', 91, 95, -42, 42],
  ['spool', 188, 104, -38, 53],
  ['sock', 293, 69, -28, 46],
  ['tuft', 363, 80, -46, 44],
  ['mitt', 444, 95, -32, 48],
  ['toggle', 541, 113, -40, 40],
  ['patch', 656, 112, -38, 38],
  ['thimble', 769, 82, -40, 40],
  ['zip', 852, 82, -32, 32],
  ['bead', 936, 106, -52, 52],
  ['ribbon', 1056, 108, -50, 50],
  ['yarn', 1169, 106, -39, 52],
  ['tape', 1281, 100, -48, 52],
  ['knot', 1389, 106, -45, 47],
];

export const CREATURE_SHEET = { width: 1496, height: 114 };

/** All creatures side by side, each as large as its window allows. */
export const creatureSheet = (): Svg =>
  WINDOWS.map(([who, start, width, left, right]) => {
    const scale = Math.min(1.1, (width - 4) / (right - left));
    return at(start + width / 2 - ((left + right) / 2) * scale, 58, scale, CREATURES[who]);
  }).join('');
