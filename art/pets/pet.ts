/*
 * Draws a complete pet as one SVG string from a breed and an age. The shapes are constants made
 * for an adult, with the ground at y = 0 and height as negative y, so age changes nothing but
 * scales and shifts. pet() settles the colours that a breed leaves out, puts the head together,
 * and then stacks shadow, wings, tail, body and head. The body shrinks more than the head in young
 * pets, which is why the head has to be moved down to meet it.
 */
import { type Colour, dark, GOLD, INK, light, line, mix } from '../base/colours.ts';
import { cord, felt, stitch } from '../base/felt.ts';
import { at, ellipse, fill, rule, type Svg } from '../base/svg.ts';
import { EARS } from './ears.ts';
import { MARKINGS } from './markings.ts';
import { TAILS } from './tails.ts';

/** What a pet is cut from. */
export interface Breed {
  fur: Colour;
  ears: keyof typeof EARS;
  tail: keyof typeof TAILS;
  /**
   * Taken as `none` if left out.
   */
  marking?: keyof typeof MARKINGS;
  /** Muzzle, chest, paws and the tip of the tail. */
  belly?: Colour;
  innerEar?: Colour;
  nose?: Colour;
  /**
   * Without a colour the pet wears no collar.
   */
  collar?: Colour;
  /** Colour of the wings; a pet with wings hovers over its shadow. */
  wings?: Colour;
}

export type Age = 'baby' | 'child' | 'adult';

/** Young pets have a smaller body under the same head, and are smaller as a whole. */
const GROWTH: Record<Age, { body: number; whole: number }> = {
  baby: { body: 0.66, whole: 0.61 },
  child: { body: 0.84, whole: 0.8 },
  adult: { body: 1, whole: 1 },
};

/**
 * Reaches up to y = -130, behind the chin at -108, so that body and head overlap at the neck.
 */
const BODY = 'M-64 -8C-92 -56 -62 -126 -4 -130C48 -130 70 -70 60 -8C30 4 -30 4 -64 -8Z';
const CHEST = 'M4 -130C52 -120 54 -50 40 0H-8C-14 -50 -20 -110 4 -130Z';
const HEAD =
  'M-72 -166C-80 -214 -34 -244 16 -244C70 -244 112 -214 106 -168C116 -158 112 -142 98 -138C84 -116 52 -108 20 -108C-18 -108 -48 -118 -62 -138C-78 -142 -82 -156 -72 -166Z';
const MUZZLE = 'M-8 -144C-2 -178 20 -166 34 -172C50 -166 72 -176 78 -144C84 -110 -14 -110 -8 -144Z';
const NOSE = 'M22 -164C28 -170 42 -170 48 -164C50 -156 40 -150 35 -149C30 -150 20 -156 22 -164Z';
const CHEEKS = 'M-46 -150l5 -9M-36 -147l5 -9M90 -150l5 -9';
/**
 * Shared by the strap and its seam, which therefore keep to the same line.
 */
const COLLAR = 'M-36 -112Q14 -90 66 -112';
const WING = 'M-40 -96C-110 -190 -190 -170 -178 -106C-196 -60 -120 -30 -40 -64Z';

/**
 * All parts are fractions of `size`, so an eye keeps its look at any size. The white light comes
 * last, up and to the left of the centre.
 */
const eye = (x: number, y: number, size: number): Svg =>
  fill(ellipse(x, y, size, size * 1.18), '#1D1730') +
  `<g opacity=".7">${fill(ellipse(x, y + size * 0.5, size * 0.62, size * 0.42), '#7A5A8A')}</g>` +
  fill(ellipse(x - size * 0.32, y - size * 0.42, size * 0.36), '#FFFFFF');

/** Sitting body: hind leg and paw at the left, two front legs. */
function body(fur: Colour, belly: Colour): Svg {
  // A block 50 wide, broader than the leg it colours, so it belongs in that leg's `inside`:
  // `paw(-20)` spans x = -20 to 30, the leg about -10 to 22.
  const paw = (x: number) => fill(`M${x} -12H${x + 50}V10H${x}Z`, belly);
  return (
    felt(BODY, fur, { shade: 11, inside: fill(CHEST, belly) }) +
    felt('M-70 -4C-86 -34 -62 -66 -34 -56C-12 -46 -12 -16 -22 0H-62C-68 2 -70 0 -70 -4Z', fur, { shade: 8 }) +
    felt('M-56 4C-62 -14 -38 -18 -20 -14C-10 -10 -8 2 -16 4Z', belly, { shade: 4 }) +
    felt('M-6 4C-10 -18 -8 -50 -4 -66H18C20 -50 22 -18 20 4C14 8 0 8 -6 4Z', fur, { shade: 6, inside: paw(-20) }) +
    felt('M30 4C26 -18 28 -50 32 -62H50C54 -50 56 -18 54 4C48 8 36 8 30 4Z', dark(fur, 0.06), {
      shade: 6,
      inside: paw(20),
    })
  );
}

const collar = (colour: Colour): Svg =>
  cord(COLLAR, colour, 11, 17) +
  stitch(COLLAR, '#FFF7DD', 2, '5 5') +
  felt(ellipse(16, -90, 11), GOLD, { shade: 3, outline: 2.4 });

/**
 * Two discs, the smaller on the larger, make the spot on the wing.
 */
const wing = (colour: Colour): Svg =>
  felt(WING, colour, { shade: 10 }) +
  fill(ellipse(-128, -112, 20), '#C8473A') +
  fill(ellipse(-128, -112, 9), '#FFF3DC') +
  stitch('M-54 -88C-110 -160 -166 -150 -160 -106C-172 -74 -110 -52 -54 -70', '#FFF7DD', 2.6, '7 6');

/** A pet that sits on 0, 0 and looks right. An adult without long ears is 270 high, a child 200, a baby 140. */
export function pet(breed: Breed, age: Age = 'adult'): Svg {
  const { fur, belly = light(fur, 0.6), innerEar = mix(fur, '#E98A8A', 0.5), nose = '#3A2A3E' } = breed;
  // The body is scaled by both numbers: a baby's comes to 0.66 * 0.61, about 0.40 of an adult's,
  // while its head comes to 0.61.
  const { body: size, whole } = GROWTH[age];
  const ears = EARS[breed.ears](fur, innerEar);
  // The marking goes in before the muzzle, so the pale patch covers it round the nose. The collar
  // is part of the head and keeps the head's scale.
  const head =
    (ears.behind ?? '') +
    felt(HEAD, fur, { shade: 12, inside: MARKINGS[breed.marking ?? 'none'](fur) + fill(MUZZLE, belly) }) +
    (ears.front ?? '') +
    eye(-16, -176, 12) +
    eye(78, -176, 11) +
    fill(NOSE, nose) +
    rule('M35 -149V-142M35 -142C30 -132 18 -132 14 -140M35 -142C40 -132 52 -132 56 -140', line(fur), 3.6) +
    `<g opacity=".6">${rule(CHEEKS, '#E0484F', 4)}</g>` +
    (breed.collar ? collar(breed.collar) : '');
  // Lifts the pet but not its shadow. The lift is scaled with the whole, so a baby rises 46 *
  // 0.61, about 28.
  const lift = breed.wings ? 46 : 0;
  // Follows the size of the body and is narrower under a hovering pet: 84 for a sitting adult, 60
  // * 0.66 = 39.6 for a winged baby.
  const shadow = (breed.wings ? 60 : 84) * size;
  // A point 116 above the ground sinks by 116 * (1 - size) as the body shrinks, and the head is
  // moved down by just that: 39.44 for a baby, 0 for an adult.
  return at(
    0,
    0,
    whole,
    `<ellipse cx="0" cy="2" rx="${shadow}" ry="${shadow * 0.18}" fill="${INK}" opacity=".14"/>` +
      at(
        0,
        -lift,
        1,
        at(0, 0, size, (breed.wings ? wing(breed.wings) : '') + TAILS[breed.tail](fur, belly) + body(fur, belly)) +
          at(0, 116 * (1 - size), 1, head),
      ),
  );
}
