/*
 * Holds the name and icon of each clothing category and the order in which a player sees them.
 * Both orders contain all 21 categories and share the tail `LAST`; they differ in what comes
 * before it. The compiler demands an entry in `CATEGORIES` for each category, but it does not
 * check the orders: a new one has to be added to `LAST` or to both lists, or it gets no button.
 */
import { AvatarGender, AvatarItemCategory as Category } from '../../../../contract/codes/items.ts';
import type { TextId } from '../../../framework/texts/TextId.ts';

/** Name of each category, and its icon in the interface kit. */
export const CATEGORIES: Record<Category, [name: TextId, icon: string]> = {
  [Category.PANTS]: [6248, 'pants'],
  [Category.TOPS]: [6247, 'tops'],
  [Category.SKIRTS]: [6407, 'skirts'],
  [Category.DRESSES]: [6406, 'dresses'],
  [Category.JACKETS]: [6412, 'jackets'],
  [Category.SHOES]: [6249, 'shoes'],
  [Category.GLASSES]: [6416, 'glasses'],
  [Category.BELTS_SCARFS]: [6419, 'scarves'],
  [Category.HATS]: [6408, 'hats'],
  [Category.BAGS]: [6411, 'bags'],
  [Category.JEWELRY]: [6414, 'jewelry'],
  [Category.STUFF]: [6410, 'stuff'],
  [Category.TATOOS]: [6415, 'tattoos'],
  [Category.LIPSTICK]: [6409, 'lipstick'],
  [Category.EYE_MAKEUP]: [6413, 'makeup'],
  [Category.EYE_CONTACTS]: [6418, 'contacts'],
  [Category.PIERCING]: [6417, 'piercing'],
  [Category.HAIR]: [6246, 'hair'],
  [Category.BODIES]: [6244, 'body'],
  [Category.EYES]: [6245, 'eyes'],
  [Category.POSES]: [6420, 'poses'],
};

/** Behind what each gender comes for first. */
const LAST = [
  Category.JACKETS,
  Category.EYE_MAKEUP,
  Category.JEWELRY,
  Category.TATOOS,
  Category.GLASSES,
  Category.PIERCING,
  Category.EYE_CONTACTS,
  Category.BELTS_SCARFS,
  Category.POSES,
];

/**
 * Also used when the gender is not known. The first entry matters most, as the wardrobe opens with
 * it.
 */
const GIRLS = [
  Category.DRESSES,
  Category.TOPS,
  Category.SKIRTS,
  Category.PANTS,
  Category.SHOES,
  Category.HATS,
  Category.HAIR,
  Category.LIPSTICK,
  Category.BODIES,
  Category.EYES,
  Category.STUFF,
  Category.BAGS,
  ...LAST,
];

/**
 * The same categories as in `GIRLS`, with lipstick, skirts and dresses moved behind the rest.
 */
const BOYS = [
  Category.TOPS,
  Category.PANTS,
  Category.SHOES,
  Category.HATS,
  Category.HAIR,
  Category.BODIES,
  Category.EYES,
  Category.STUFF,
  Category.BAGS,
  Category.LIPSTICK,
  Category.SKIRTS,
  Category.DRESSES,
  ...LAST,
];

/** In the order of their buttons. */
export const categoriesFor = (gender: AvatarGender | undefined): readonly Category[] =>
  gender === AvatarGender.BOY ? BOYS : GIRLS;
