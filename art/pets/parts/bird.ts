/*
 * Draws a standing bird from a set of options, filling in what is left out. The body is scaled by
 * age, while the head keeps its size and is lowered onto it, which gives the young their big
 * heads. Pieces supplied by the caller are slipped in between the built-in ones, and the order of
 * joining decides what covers what.
 */
import type { PetAge } from '../../../contract/codes/pets.ts';
import { type Colour, dark, GOLD, light, line } from '../../base/colours.ts';
import { felt, stitch } from '../../base/felt.ts';
import { at, fill, rule, type Svg } from '../../base/svg.ts';
import { cheeks, eye, nostrils } from './faces.ts';
import { bodySize, byAge, grown } from './growth.ts';

/**
 * The keys are also the values allowed for bill, so a beak added here can be chosen at once. Each
 * entry is a function, even none, because the result of the lookup is called.
 */
const BEAKS = {
  cone: (colour: Colour): Svg =>
    felt('M16 -166C24 -178 46 -178 54 -166C50 -150 40 -141 35 -141C30 -141 20 -150 16 -166Z', colour, { shade: 4 }) +
    rule('M20 -161Q35 -153 50 -161', line(colour), 3),
  flat: (colour: Colour): Svg =>
    felt(
      'M-2 -154C4 -172 24 -166 35 -171C46 -166 68 -172 74 -154C76 -138 52 -134 36 -134C20 -134 -4 -138 -2 -154Z',
      colour,
      { shade: 5 },
    ) +
    nostrils(colour, -160, 9) +
    rule('M4 -150Q36 -138 68 -150', line(colour), 3),
  hook: (colour: Colour): Svg =>
    felt('M22 -168C26 -180 44 -180 48 -168C50 -154 42 -144 35 -138C30 -144 20 -154 22 -168Z', colour, { shade: 4 }),
  none: (): Svg => '',
};

export interface Bird {
  colour: Colour;
  belly?: Colour;
  wing?: Colour;
  feet?: Colour;
  bill?: keyof typeof BEAKS;
  beak?: Colour;
  /** Where the eyes are; a head from the side has one. */
  eyes?: number[];
  /**
   * Size before age is applied: the default 13 becomes 15.6 for a baby.
   */
  eyeSize?: number;
  iris?: Colour;
  rim?: Colour;
  /**
   * Can only be turned off; left out, the cheeks are painted.
   */
  cheeks?: false;
  /** Behind the body, on it, and on the head. */
  tail?: Svg;
  coat?: Svg;
  mask?: Svg;
  /** Behind the head, under its eyes, and over everything. */
  behind?: Svg;
  under?: Svg;
  over?: Svg;
  wear?: Svg;
  /** Height in drawing units, and that of an adult in pixels. */
  top?: number;
  tall?: number;
}

/**
 * Reaches up to -146 while the head comes down to -112, so the head hides the joint.
 */
const BODY = 'M-74 -66C-86 -122 -44 -146 8 -146C62 -146 88 -112 80 -66C74 -22 42 -8 6 -8C-36 -8 -64 -26 -74 -66Z';
const HEAD =
  'M-58 -172C-60 -218 -28 -242 18 -242C66 -242 98 -218 96 -172C94 -128 62 -112 20 -112C-24 -112 -54 -128 -58 -172Z';

const foot = (x: number, colour: Colour): Svg =>
  felt(
    `M${x - 16} -2C${x - 18} -10 ${x - 8} -12 ${x - 4} -14H${x + 8}C${x + 14} -12 ${x + 24} -10 ${x + 22} -2Z`,
    colour,
    { shade: 3, outline: 2.8 },
  ) + rule(`M${x - 3} -3v-5M${x + 9} -3v-5`, line(colour), 2.6);

/** A bird on its feet, with one wing folded. */
export function bird(age: PetAge, look: Bird): Svg {
  const { colour, belly = light(colour, 0.6), wing = dark(colour, 0.12), feet = '#E98A3A', iris, rim } = look;
  const size = bodySize(age);
  // The body's point at y -106 moves to -106 times size; this shift takes the head's to the same
  // height.
  const drop = 106 * (1 - size);
  const eyeSize = (look.eyeSize ?? 13) * byAge(age, 1.2, 1.08, 1);
  // Tail and feet come before the body, and the folded wing lies over it.
  const body =
    (look.tail ?? '') +
    foot(-16, feet) +
    foot(32, feet) +
    felt(BODY, colour, {
      shade: 12,
      inside: fill('M22 -150C76 -150 92 -30 30 0C-20 0 -26 -130 22 -150Z', belly) + (look.coat ?? ''),
    }) +
    felt('M-66 -104C-44 -124 -12 -106 -14 -74C-18 -48 -54 -38 -84 -48C-78 -58 -76 -84 -66 -104Z', wing, { shade: 7 }) +
    stitch('M-58 -94C-42 -108 -24 -96 -24 -76M-64 -74C-52 -84 -38 -76 -36 -62', light(wing, 0.6), 2.8);
  const head =
    (look.behind ?? '') +
    felt(HEAD, colour, { shade: 11, inside: look.mask ?? '' }) +
    (look.under ?? '') +
    (look.eyes ?? [-12, 76]).map((x) => eye(x, -180, eyeSize, iris, rim)).join('') +
    BEAKS[look.bill ?? 'cone'](look.beak ?? GOLD) +
    (look.cheeks === false ? '' : `<g transform="translate(-1.48 0) scale(.88 1)">${cheeks}</g>`) +
    (look.over ?? '') +
    (look.wear ?? '');
  // The height loses what the head was lowered by. The default 244 just clears a head that ends at
  // -242.
  return grown(age, (look.top ?? 244) - drop, at(0, 0, size, body) + at(0, drop, 1, head), look.tall);
}
