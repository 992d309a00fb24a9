/*
 * Builds a whole head by joining SVG strings from back to front, as later pieces cover earlier
 * ones. A `Head` holds what differs from kind to kind, and head() fills in what it leaves out,
 * takes the ears from EARS or from the look itself, fits the eyes to the age and lets an entry of
 * MUZZLES draw nose and mouth.
 */
import type { PetAge } from '../../../contract/codes/pets.ts';
import { type Colour, light, mix } from '../../base/colours.ts';
import { felt } from '../../base/felt.ts';
import { fill, type Svg } from '../../base/svg.ts';
import { type Ears, EARS } from './ears.ts';
import { cheeks, eye, type Muzzle, MUZZLES } from './faces.ts';
import { byAge } from './growth.ts';

const SHAPES = {
  round:
    'M-72 -166C-80 -214 -34 -244 16 -244C70 -244 112 -214 106 -168C116 -158 112 -142 98 -138C84 -116 52 -108 20 -108C-18 -108 -48 -118 -62 -138C-78 -142 -82 -156 -72 -166Z',
  tufts:
    'M-70 -176C-74 -216 -32 -244 17 -244C68 -244 110 -216 106 -176C110 -160 118 -150 126 -144C118 -142 112 -142 108 -143C110 -136 112 -130 114 -126C104 -124 96 -126 90 -128C70 -112 48 -108 20 -108C-12 -108 -36 -112 -56 -128C-62 -126 -70 -124 -80 -126C-78 -130 -76 -136 -74 -143C-78 -142 -84 -142 -92 -144C-84 -150 -76 -160 -70 -176Z',
  chubby:
    'M-62 -184C-62 -222 -30 -244 17 -244C64 -244 98 -222 98 -184C122 -166 122 -116 84 -109C62 -105 -26 -105 -48 -109C-86 -116 -88 -166 -62 -184Z',
  wide: 'M-84 -162C-88 -214 -40 -240 17 -240C76 -240 126 -214 120 -162C116 -122 70 -108 18 -108C-34 -108 -80 -122 -84 -162Z',
};

/**
 * Pale patch round the nose, used with the `soft` muzzle alone and laid over the mask.
 */
const MUZZLE = 'M-8 -144C-2 -178 20 -166 34 -172C50 -166 72 -176 78 -144C84 -110 -14 -110 -8 -144Z';

export interface Head extends Muzzle {
  colour: Colour;
  /** Muzzle, chest and paws. */
  belly?: Colour;
  /** By name, or ears of its own. */
  ears?: keyof typeof EARS | Ears;
  /**
   * Like `innerEar`, this counts only for ears chosen by name.
   */
  earColour?: Colour;
  innerEar?: Colour;
  head?: keyof typeof SHAPES;
  muzzle?: keyof typeof MUZZLES;
  /** Where the pale part around the nose isn't as pale as the belly. */
  snout?: Colour;
  /** False where the kind brings its own. */
  eyes?: false;
  cheeks?: false;
  /**
   * Radius of the left eye in an adult, 13 if left out; the right eye gets 0.94 of it.
   */
  eyeSize?: number;
  iris?: Colour;
  rim?: Colour;
  /** Markings on the head, and what lies behind and over it. */
  mask?: Svg;
  /**
   * Painted first of all, even before the ears.
   */
  behind?: Svg;
  over?: Svg;
}

export function head(age: PetAge, look: Head): Svg {
  const { colour, belly = light(colour, 0.6), ears = 'none', iris, rim, muzzle = 'soft' } = look;
  // Ears of its own come ready made. A layer that is missing becomes an empty string, or the word
  // "undefined" would end up in the drawing.
  const { behind = '', front = '' } =
    typeof ears === 'string'
      ? EARS[ears].sew(look.earColour ?? colour, look.innerEar ?? mix(colour, '#E98A8A', 0.5))
      : ears;
  // Young pets have larger eyes set lower: by default a baby gets 13 * 1.2 = 15.6 at y = -172, an
  // adult 13 at y = -178.
  const [size, y] = [(look.eyeSize ?? 13) * byAge(age, 1.2, 1.08, 1), -178 + byAge(age, 6, 3, 0)];
  return (
    (look.behind ?? '') +
    behind +
    felt(SHAPES[look.head ?? 'round'], colour, {
      shade: 12,
      inside: (look.mask ?? '') + (muzzle === 'soft' ? fill(MUZZLE, look.snout ?? belly) : ''),
    }) +
    front +
    (look.eyes === false ? '' : eye(-16, y, size, iris, rim) + eye(78, y, size * 0.94, iris, rim)) +
    MUZZLES[muzzle](colour, belly, look) +
    (look.cheeks === false ? '' : cheeks) +
    (look.over ?? '')
  );
}
