import type { PetAge } from '../../../contract/codes/pets.ts';
import { type Colour, dark, light } from '../../base/colours.ts';
import { felt, stitch } from '../../base/felt.ts';
import { at, fill, type Svg } from '../../base/svg.ts';
import { EARS } from './ears.ts';
import { bodySize, byAge, grown } from './growth.ts';
import { head, type Head } from './head.ts';
import { TAILS } from './tails.ts';

export interface Sitting extends Head {
  leg?: Colour;
  paw?: Colour;
  tail?: keyof typeof TAILS;
  tailColour?: Colour;
  /** The tail's other colour. */
  tip?: Colour;
  /** Behind the body; on it; on its thigh; before everything, such as what it holds. */
  back?: Svg;
  coat?: Svg;
  thigh?: Svg;
  front?: Svg;
  /** A woollen body in place of the felt one. */
  fleece?: Svg;
  /** What it has round its neck. */
  wear?: Svg;
  /** Length of a neck that can be seen, in an adult, and its markings. */
  neck?: number;
  neckCoat?: Svg;
  /** How far the head is tilted, in degrees. */
  tilt?: number;
  /** Height in drawing units, where the ears don't tell it, and that of an adult in pixels. */
  top?: number;
  tall?: number;
}

const BODY = 'M-64 -8C-92 -56 -62 -126 -4 -130C48 -130 70 -70 60 -8C30 4 -30 4 -64 -8Z';
const CHEST = 'M4 -130C52 -120 54 -50 40 0H-8C-14 -50 -20 -110 4 -130Z';

/** Hind leg and paw at the left, and two front legs. */
const legs = (leg: Colour, paw: Colour, thigh = ''): Svg =>
  felt('M-70 -4C-86 -34 -62 -66 -34 -56C-12 -46 -12 -16 -22 0H-62C-68 2 -70 0 -70 -4Z', leg, {
    shade: 8,
    inside: thigh,
  }) +
  stitch('M-62 -14C-70 -36 -52 -52 -36 -46C-24 -40 -22 -26 -24 -18', light(leg, 0.55), 2.4, '6 6') +
  felt('M-56 4C-62 -14 -38 -18 -20 -14C-10 -10 -8 2 -16 4Z', paw, { shade: 4 }) +
  felt('M-6 4C-10 -18 -8 -50 -4 -66H18C20 -50 22 -18 20 4C14 8 0 8 -6 4Z', leg, {
    shade: 6,
    inside: fill('M-20 -12H30V10H-20Z', paw),
  }) +
  felt('M30 4C26 -18 28 -50 32 -62H50C54 -50 56 -18 54 4C48 8 36 8 30 4Z', dark(leg, 0.06), {
    shade: 6,
    inside: fill('M20 -12H70V10H20Z', paw),
  });

/** A pet on its haunches. */
export function sitting(age: PetAge, look: Sitting): Svg {
  const { colour, belly = light(colour, 0.6), ears = 'none' } = look;
  const size = bodySize(age);
  const neck = (look.neck ?? 0) * byAge(age, 0.25, 0.6, 1);
  /** How much lower the head is than that of an adult. */
  const drop = 116 * (1 - size) - neck;
  const body =
    (look.back ?? '') +
    TAILS[look.tail ?? 'none'](look.tailColour ?? colour, look.tip ?? belly) +
    (look.fleece ?? felt(BODY, colour, { shade: 11, inside: fill(CHEST, belly) + (look.coat ?? '') })) +
    legs(look.leg ?? colour, look.paw ?? belly, look.thigh);
  const shown = neck
    ? felt(
        `M-28 ${-60 * size}C-24 -100 -20 ${-130 + drop} -16 ${-140 + drop}H50C52 ${-130 + drop} 50 -100 52 ${-60 * size}Z`,
        colour,
        { shade: 10, inside: look.neckCoat ?? '' },
      )
    : '';
  const top = look.top ?? (typeof ears === 'string' ? EARS[ears].top : EARS.none.top);
  return grown(
    age,
    top - drop,
    shown +
      at(0, 0, size, at(0, -8, 1, body)) +
      `<g transform="translate(0 ${drop}) rotate(${look.tilt ?? 0} 17 -110)">${head(age, look)}${look.wear ?? ''}</g>` +
      (look.front ?? ''),
    look.tall,
  );
}
