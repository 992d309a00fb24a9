import type { Colour } from '../base/colours.ts';
import { mirrored, type Svg } from '../base/svg.ts';
import { type Category, type Garment, type GarmentCloth, type Sprite, TORSO_INNER } from '../garments/garment.ts';
import { body } from './body.ts';
import { eyes, iris } from './eyes.ts';
import { lashes } from './lashes.ts';
import { type Layer, paint } from './layers.ts';
import { type Gender, MEASURES } from './measures.ts';
import { type Mouth, MOUTH_NAMES } from './mouths.ts';
import type { PoseId } from './poses.ts';

export interface Look {
  gender: Gender;
  /** One of SKINS, or any other. */
  skin: Colour;
  eyes: Colour;
  /** In wearing order: shoes, pants, top, skirt or dress, jacket, scarf, bag, hair, glasses, hat. */
  worn: [garment: Garment, cloth: GarmentCloth][];
  /** 0 sleeps, 1 stands, 2 hand on hip, 3 waves, 4 stands wide, 5 hands together. */
  pose?: PoseId;
  mouth?: Mouth;
  facing?: 'left' | 'right';
}

/** Only one of each is worn, and each has its own place on the face. */
const ONE_AT_A_TIME: Category[] = ['EYES', 'EYE_CONTACTS', 'EYE_MAKEUP'];

/** A dressed figure that stands on (0, 0) and is some 550 units tall. */
export function figure({ gender, skin, eyes: colour, worn, pose = 1, mouth = 'smile', facing = 'right' }: Look): Svg {
  const cut = MEASURES[gender];
  const dressed = worn.map(([{ category, flags, draw }, cloth]) => ({ category, flags, sprites: draw(cut, cloth) }));
  const last = (wanted: Category) => dressed.findLast(({ category }) => category === wanted);
  const bare = (category: Category, sprites: Sprite[]): Layer => ({ category, flags: TORSO_INNER, sprites });
  const layers = [
    last('EYE_CONTACTS') ?? last('EYES') ?? bare('EYES', eyes(iris(colour))(cut)),
    bare('BODIES', body(cut, skin)),
    last('EYE_MAKEUP') ?? bare('EYE_MAKEUP', lashes(cut)),
    ...dressed.filter(({ category }) => !ONE_AT_A_TIME.includes(category)),
  ];
  const art = paint(layers, { gender, pose, mouth: 102 + MOUTH_NAMES.indexOf(mouth) });
  return facing === 'right' ? art : mirrored(art);
}
