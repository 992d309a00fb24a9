import type { PetAge } from '../../../contract/codes/pets.ts';
import { type Colour, dark, line } from '../../base/colours.ts';
import { felt } from '../../base/felt.ts';
import { at, ellipse, fill, rule, type Svg } from '../../base/svg.ts';
import { byAge } from './growth.ts';
import { faint, spots } from './pieces.ts';

/** An eye with two lights in it; `rim` is a disc of another colour around it. */
export const eye = (x: number, y: number, radius = 13, iris = '#8A6A9C', rim?: Colour): Svg =>
  at(
    x,
    y,
    radius / 12,
    (rim ? fill(ellipse(0, 0, 16, 18.4), rim) : '') +
      fill(ellipse(0, 0, 12, 14.4), '#1D1730') +
      fill('M-9.4 4C-6 13.4 6 13.4 9.4 4C4 8.6 -4 8.6 -9.4 4Z', iris) +
      fill(ellipse(-4, -5.4, 4.8), '#FFFFFF') +
      `<g opacity=".9">${fill(ellipse(4.8, 4.6, 2.1), '#FFFFFF')}</g>`,
  );

export const cheeks = faint('M-47 -148l5 -9M-37 -145l5 -9M91 -148l5 -9M100 -151l4 -8', '#E0484F', 4.4, 0.6);

export const nostrils = (colour: Colour, y: number, distance: number): Svg =>
  spots(dark(colour, 0.5), [35 - distance, y, 4, 5.4], [35 + distance, y, 4, 5.4]);

/** The mouth of cats and dogs, hanging from the nose. */
export const mouth = (colour: Colour, y = -149): Svg =>
  rule(
    `M35 ${y}v7C30 ${y + 17} 18 ${y + 17} 14 ${y + 9}M35 ${y + 7}C40 ${y + 17} 52 ${y + 17} 56 ${y + 9}`,
    line(colour),
    3.8,
  );

export const grin = (colour: Colour, y: number, width: number): Svg =>
  rule(`M${35 - width} ${y}Q35 ${y + width} ${35 + width} ${y}`, line(colour), 3.8);

const tongue =
  `<path d="M25 -135C24 -116 46 -116 45 -135L35 -140Z" fill="#E8788A" stroke="#8E2F4C" stroke-width="3" stroke-linejoin="round"/>` +
  rule('M35 -134v7', '#8E2F4C', 2.2);

const NOSE = 'M22 -164C28 -170 42 -170 48 -164C50 -156 40 -150 35 -149C30 -150 20 -156 22 -164Z';

export interface Muzzle {
  /** Colour of the nose, and its outline where it has one of its own. */
  nose?: Colour;
  noseShape?: string;
  tongue?: true;
}

/** What lies below the eyes, from the colours of the head and of its pale parts. */
export const MUZZLES = {
  soft: (colour: Colour, _belly: Colour, { nose = '#3A2A3E', noseShape = NOSE, tongue: shown }: Muzzle): Svg =>
    felt(noseShape, nose, { shade: 2, outline: 0, rim: 0 }) +
    faint('M29 -164h8', '#FFFFFF', 3, 0.45) +
    (shown ? tongue : '') +
    mouth(colour),
  snout: (colour: Colour, belly: Colour, { nose = belly }: Muzzle): Svg =>
    grin(colour, -128, 15) + felt(ellipse(35, -148, 29, 20), nose, { shade: 5 }) + nostrils(nose, -148, 10),
  broad: (_colour: Colour, belly: Colour): Svg =>
    felt(
      'M-16 -138C-18 -166 10 -164 36 -164C62 -164 90 -166 88 -138C86 -108 62 -102 36 -102C10 -102 -14 -108 -16 -138Z',
      belly,
      { shade: 7 },
    ) +
    nostrils(belly, -144, 20) +
    grin(belly, -126, 17),
  plain: (colour: Colour): Svg => nostrils(colour, -158, 6) + grin(colour, -146, 24),
  none: (): Svg => '',
};

/** The face of those who have no head of their own. */
export const smallFace = (x: number, y: number, size: number, age: PetAge, colour: Colour, iris: Colour): Svg =>
  at(
    x,
    y,
    size,
    eye(-27, 0, byAge(age, 17, 15, 13.5), iris) +
      eye(27, 0, byAge(age, 16.5, 14.5, 13), iris) +
      rule('M-13 17Q0 32 13 17', line(colour), 4.2) +
      faint('M-52 26l5 -9M-43 28l5 -9M41 28l5 -9M50 26l5 -9', '#E0484F', 4.6, 0.6),
  );
