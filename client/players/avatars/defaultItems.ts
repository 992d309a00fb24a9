import { AvatarGender, DefaultAvatarItemType as Type } from '../../../contract/codes/items.ts';

/** Items that are the same in every realm; the underwear and the plain make-up come from the server. */
export const FIXED_ITEMS = {
  [Type.GIRL_EYES]: 3,
  [Type.BOY_EYES]: 815,
  [Type.GIRL_BODY]: 1,
  [Type.BOY_BODY]: 2,
  [Type.GIRL_HAIR]: 2864,
  [Type.BOY_HAIR]: 455,
  [Type.GIRL_HAIR_CREATION]: 15,
} as const;

/** Eyes, body and hair of the figure in which somebody new begins. */
export function itemsForCreation(gender: AvatarGender): number[] {
  const types =
    gender === AvatarGender.BOY
      ? ([Type.BOY_EYES, Type.BOY_BODY, Type.BOY_HAIR] as const)
      : ([Type.GIRL_EYES, Type.GIRL_BODY, Type.GIRL_HAIR_CREATION] as const);
  return types.map((type) => FIXED_ITEMS[type]);
}
