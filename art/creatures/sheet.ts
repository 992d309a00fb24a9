import { at, type Svg } from '../base/svg.ts';
import { CREATURES, type CreatureName } from './creatures.ts';

/** The creatures in the order of their type numbers: cell in the sheet, and how far each reaches to both sides. */
const CELLS: [who: CreatureName, start: number, width: number, left: number, right: number][] = [
  ['bobble', 0, 91, -43, 43],
  ['pin', 91, 95, -42, 42],
  ['spool', 188, 104, -38, 53],
  ['sock', 293, 69, -28, 46],
  ['tuft', 362, 83, -46, 44],
  ['mitt', 444, 95, -32, 48],
  ['toggle', 540, 114, -40, 40],
  ['patch', 655, 114, -38, 38],
  ['thimble', 768, 84, -40, 40],
  ['zip', 851, 84, -32, 32],
  ['bead', 935, 114, -52, 52],
  ['ribbon', 1051, 114, -50, 50],
  ['yarn', 1166, 114, -39, 52],
  ['tape', 1275, 114, -48, 52],
];

/** The style sheets know the cells, and that the last one stays empty until there is a fifteenth creature. */
export const CREATURE_SHEET = { width: 1496, height: 114 };

/** All creatures side by side, each as large as its cell allows. */
export const creatureSheet = (): Svg =>
  CELLS.map(([who, start, width, left, right]) => {
    const scale = Math.min(1.1, (width - 4) / (right - left));
    return at(start + width / 2 - ((left + right) / 2) * scale, 58, scale, CREATURES[who]);
  }).join('');
