import { AvatarGender } from '../../contract/codes/items.ts';
import type { Outfit } from '../../contract/avatarString.ts';
import { CAST } from '../figure/cast.ts';
import { eyes, iris } from '../figure/eyes.ts';
import type { Look } from '../figure/figure.ts';
import type { Design } from '../garments/garment.ts';
import { PALETTES } from '../garments/palettes.ts';
import { bodyOf } from './bodies.ts';
import type { Item } from './item.ts';

/** The first item id of each guide. Only the realm has these items: nobody else wears them. */
const FIRST_IDS = { marel: 20_001, toben: 20_021, drummel: 20_041 } as const;

export type Guide = keyof typeof FIRST_IDS;
export const GUIDES = Object.keys(FIRST_IDS) as Guide[];

const lookOf = (guide: Guide): Look => CAST[guide];
const drawEyes: Design = (cut, { main }) => eyes(iris(main))(cut);

/** The body, the eyes and the clothes of a guide, by id, in wearing order. */
export function guideItems(guide: Guide): [id: number, item: Item][] {
  const { gender, skin, eyes: colour, worn } = lookOf(guide);
  const items: Item[] = [
    bodyOf(gender, skin),
    { category: 'EYES', gender, flags: 0, draw: drawEyes, cloth: { ...PALETTES[0], main: colour } },
    ...worn.map((item) => ({ ...item, gender })),
  ];
  return items.map((item, i) => [FIRST_IDS[guide] + i, item]);
}

export function guideOutfit(guide: Guide): Outfit {
  const { gender, pose } = lookOf(guide);
  return {
    gender: gender === 'girl' ? AvatarGender.GIRL : AvatarGender.BOY,
    poseId: pose ?? 1,
    itemIds: guideItems(guide).map(([id]) => id),
  };
}
