import { AvatarGender, AvatarItemCategory as Category, DefaultAvatarItemType } from '../../../contract/codes/items.ts';
import { ItemFlag } from '../../../contract/itemRecord.ts';
import type { Avatar } from './Avatar.ts';
import type { AvatarItem } from './AvatarItem.ts';
import { AvatarItemFactory } from './AvatarItemFactory.ts';

export interface CompleteOutfit {
  /** Everything that is painted, in wearing order: the figure itself, then underwear, then what was chosen. */
  items: AvatarItem[];
  /** How many of them lie on the inner side of the trunk, under what comes later. */
  inner: number;
  /** Why the figure cannot be painted. */
  error: string | null;
}

/** Only the last of each is worn, and it comes first, wherever it was put on. */
const ONE_OF_EACH: Category[] = [Category.EYES, Category.EYE_CONTACTS, Category.BODIES, Category.EYE_MAKEUP];

const { GIRL_UNDERWEAR_TOP, GIRL_UNDERWEAR_PANTS, BOY_UNDERWEAR_PANTS, GIRL_MAKEUP, BOY_MAKEUP } =
  DefaultAvatarItemType;

/** What lies under an outfit, from the inside, and the flag of clothes that make it needless. */
const UNDERWEAR = {
  girl: [
    [GIRL_UNDERWEAR_PANTS, ItemFlag.COVERS_GIRL_PANTS],
    [GIRL_UNDERWEAR_TOP, ItemFlag.COVERS_GIRL_TOP],
  ],
  boy: [[BOY_UNDERWEAR_PANTS, ItemFlag.COVERS_BOY_PANTS]],
} as const;

/** Adds to what an avatar wears what every figure has, so that nobody is ever undressed. */
export function completeOutfit(avatar: Avatar): CompleteOutfit {
  const factory = AvatarItemFactory.get();
  const aiids = avatar.getItemIds();
  const found = aiids.map((aiid) => factory.getItem(aiid));
  const missing = aiids.filter((_aiid, i) => !found[i]);
  if (missing.length > 0) return { items: [], inner: 0, error: `Missing IMGs:\n${missing.join(',')}` };

  const worn = found.filter((item) => item !== null);
  const last = (category: Category) => worn.findLast((item) => item.getCategory() === category);
  const ordinary = worn.filter((item) => !ONE_OF_EACH.includes(item.getCategory()));
  const isBoy = avatar.getGender() === AvatarGender.BOY;

  const eyes = last(Category.EYE_CONTACTS) ?? last(Category.EYES);
  const body = last(Category.BODIES);
  const makeup = last(Category.EYE_MAKEUP) ?? factory.getDefaultItem(isBoy ? BOY_MAKEUP : GIRL_MAKEUP);
  const underwear = UNDERWEAR[isBoy ? 'boy' : 'girl']
    .filter(([, covering]) => !ordinary.some((item) => item.hasFlag(covering)))
    .map(([type]) => factory.getDefaultItem(type));

  const figure = [eyes, body, makeup, ...underwear].filter((item) => item !== undefined);
  const lastInner = ordinary.findLastIndex((item) => item.hasFlag(ItemFlag.PG_TORSO_INNER));
  const lacking = (!eyes && 'EYES') || (!body && 'BODIES');
  return {
    items: [...figure, ...ordinary],
    inner: figure.length + lastInner + 1,
    error: lacking ? `Missing ${lacking}. aiids=${aiids.join(',')}` : null,
  };
}
