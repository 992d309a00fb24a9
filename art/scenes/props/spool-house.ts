import { type Colour, dark, GOLD, INK, line, OAT } from '../../base/colours.ts';
import { felt } from '../../base/felt.ts';
import { ellipse, fill, rule, type Svg } from '../../base/svg.ts';
import { LAMPLIGHT, METAL, WOOD } from '../materials.ts';

const disc = (y: number) => `M-46 ${y}H46C52 ${y} 52 ${y + 17} 46 ${y + 17}H-46C-52 ${y + 17} -52 ${y} -46 ${y}Z`;
const THIMBLE = 'M-34 -104C-34 -136 -22 -156 0 -156C22 -156 34 -136 34 -104Z';
const DOOR = 'M-11 -14V-36C-11 -50 11 -50 11 -36V-14Z';

const winds = Array.from({ length: 8 }, (_, i) => `M-40 ${-86 + i * 10}L40 ${-82 + i * 10}`).join('');
const dents = [-114, -126, -138]
  .flatMap((y, row) => [-22, -8, 6, 20].map((x) => ellipse(x + (row % 2) * 3, y, 2.2)))
  .join('');

/** The wound thread between the two discs, with a door in it. */
const walls = (colour: Colour): Svg =>
  `<ellipse cx="6" cy="3" rx="56" ry="9" fill="${INK}" opacity=".18"/>` +
  felt(disc(-13), WOOD, { shade: 4 }) +
  felt('M-34 -92H34V-14H-34Z', colour, { inside: rule(winds, dark(colour, 0.25)) }) +
  felt(disc(-105), WOOD, { shade: 4 }) +
  felt(DOOR, '#6B4A3A', { shade: 3, outline: 2.6 });

/** A house made of a thread spool, with a thimble for a roof. It stands on 0, 0 and is 156 high. */
export const spoolHouse = (colour: Colour): Svg =>
  walls(colour) +
  felt(THIMBLE, METAL, { shade: 8, inside: fill(dents, '#8D94AB') }) +
  fill(ellipse(5, -28, 2), GOLD) +
  felt(ellipse(0, -68, 10), LAMPLIGHT, { shade: 3, outline: 2.8 }) +
  rule('M0 -78V-58M-10 -68H10', line(WOOD));

const CAP = 'M-37 -112C-34 -152 0 -172 40 -146C56 -136 60 -118 62 -104C50 -122 42 -124 36 -112Z';
const BRIM = 'M-42 -118Q0 -128 42 -118V-102Q0 -112 -42 -102Z';

/** The same house asleep: eyes shut, a nightcap on. */
export const sleepingHouse = (colour: Colour, cap: Colour): Svg =>
  walls(dark(colour, 0.28)) +
  felt(CAP, { main: cap, second: OAT, weave: 'stripe' }, { shade: 7 }) +
  felt(BRIM, OAT, { shade: 3 }) +
  felt(ellipse(62, -98, 10), OAT, { shade: 3 }) +
  rule('M-23 -70q8 7.6 16 0M7 -70q8 7.6 16 0', INK, 4) +
  rule('M-5 -57q5 5 10 0', INK, 3);
