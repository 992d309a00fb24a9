import type { Colour } from '../base/colours.ts';
import { mirrored, type Svg } from '../base/svg.ts';
import {
  type Category,
  COVERS_BOY_PANTS,
  COVERS_GIRL_PANTS,
  COVERS_GIRL_TOP,
  TORSO_INNER,
} from '../garments/category.ts';
import type { Design, GarmentCloth, Sprite } from '../garments/garment.ts';
import { shirtAndShorts, undershirt, undershorts } from '../garments/underwear.ts';
import { body } from './body.ts';
import { eyes, iris } from './eyes.ts';
import { lashes } from './lashes.ts';
import { type Layer, paint } from './layers.ts';
import { type Gender, type Measures, MEASURES } from './measures.ts';
import { type Mouth, MOUTH_NAMES } from './mouths.ts';
import type { PoseId } from './poses.ts';

/** Something to wear: its category and flags, its design, and what it is sewn from. */
export interface Worn {
  category: Category['name'];
  flags: number;
  draw: Design;
  /** Cut to the other length, see `Measures`. */
  altered?: boolean;
  cloth: GarmentCloth;
}

/** Takes a design from its shelf: `wear(tops, 'hoodie', cloth)`. */
export const wear = <Name extends string>(
  { name: category, flags, designs, flagsOf }: Category & { designs: Record<Name, Design> },
  name: Name,
  cloth: GarmentCloth,
): Worn => ({ category, flags: flags | (flagsOf?.[name] ?? 0), draw: designs[name], cloth });

export interface Look {
  gender: Gender;
  /** One of SKINS, or any other. */
  skin: Colour;
  eyes: Colour;
  /** In wearing order: shoes, pants, top, skirt or dress, jacket, scarf, bag, hair, glasses, hat. */
  worn: Worn[];
  /** 0 sleeps, 1 stands, 2 hand on hip, 3 waves, 4 stands wide, 5 hands together. */
  pose?: PoseId;
  mouth?: Mouth;
  facing?: 'left' | 'right';
}

/** Only one of each is worn, and each has its own place on the face. */
const ONE_AT_A_TIME: Layer['category'][] = ['EYES', 'EYE_CONTACTS', 'EYE_MAKEUP'];

/** What a figure wears where nothing else covers it; the numbers say what does. */
const UNDERWEAR: Record<Gender, [covering: number, category: Category['name'], draw: (cut: Measures) => Sprite[]][]> = {
  girl: [
    [COVERS_GIRL_PANTS, 'PANTS', undershorts],
    [COVERS_GIRL_TOP, 'TOPS', undershirt],
  ],
  boy: [[COVERS_BOY_PANTS, 'PANTS', shirtAndShorts]],
};

/** A dressed figure that stands on (0, 0) and is some 550 units tall. */
export function figure({ gender, skin, eyes: colour, worn, pose = 1, mouth = 'smile', facing = 'right' }: Look): Svg {
  const cut = MEASURES[gender];
  const dressed: Layer[] = worn.map(({ category, flags, draw, altered = false, cloth }) => ({
    category,
    flags,
    sprites: draw({ ...cut, altered }, cloth),
  }));
  const last = (wanted: Layer['category']) => dressed.findLast(({ category }) => category === wanted);
  const inner = (category: Layer['category'], sprites: Sprite[]): Layer => ({ category, flags: TORSO_INNER, sprites });
  const layers = [
    last('EYE_CONTACTS') ?? last('EYES') ?? inner('EYES', eyes(iris(colour))(cut)),
    inner('BODIES', body(cut, skin)),
    last('EYE_MAKEUP') ?? inner('EYE_MAKEUP', lashes(cut)),
    ...UNDERWEAR[gender]
      .filter(([covering]) => !worn.some(({ flags }) => flags & covering))
      .map(([, category, draw]) => inner(category, draw(cut))),
    ...dressed.filter(({ category }) => !ONE_AT_A_TIME.includes(category)),
  ];
  const art = paint(layers, { gender, pose, mouth: 102 + MOUTH_NAMES.indexOf(mouth) });
  return facing === 'right' ? art : mirrored(art);
}
