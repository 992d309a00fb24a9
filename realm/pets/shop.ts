import type { Kind } from '../../art/pets/kind.ts';
import { GROUPS } from '../../art/pets/kinds.ts';
import { measurePets, placed } from '../../art/pets/pictures.ts';
import type { PetCategory } from '../../contract/codes/pets.ts';
import { NEWBIE_PET, type PetTypeRecord } from '../../contract/pets.ts';
import type { Price } from '../accounts/purse.ts';

const DAY = 86_400;
const FIRST_NAMES = 5600;
const VOICES: Kind['voice'][] = ['dog', 'cat', 'rodent', 'chicken'];

/** Before the name of a pet's picture, in its address. */
export const PICTURES = '/fenbys/';

const diamonds = (price: number): Price => ({ diamonds: price });
const sapphires = (price: number): Price => ({ sapphires: price });

/** What the kinds cost, group by group. */
const PRICES: Record<keyof typeof GROUPS, Price[]> = {
  1: [sapphires(18), diamonds(1400), diamonds(1300), diamonds(1250), sapphires(15), diamonds(1200)],
  2: [diamonds(1150), diamonds(1100), sapphires(12), diamonds(950), diamonds(900), diamonds(1050)],
  3: [diamonds(800), diamonds(850), diamonds(800), diamonds(900), diamonds(850), diamonds(900)],
  4: [diamonds(850), diamonds(750), diamonds(900), diamonds(800), diamonds(950), diamonds(900)],
  5: [diamonds(0), diamonds(500), diamonds(450), diamonds(550), diamonds(500), diamonds(600)],
  6: [diamonds(700), diamonds(650), diamonds(750), diamonds(950), diamonds(550), diamonds(600)],
  7: [diamonds(500), diamonds(900), diamonds(950), diamonds(900), diamonds(1000), sapphires(10)],
  8: [diamonds(900), diamonds(950), diamonds(800), diamonds(1000), diamonds(650), diamonds(850)],
};

interface Article {
  kind: Kind;
  group: PetCategory;
  price: Price;
}

export const ARTICLES: ReadonlyMap<number, Article> = new Map(
  Object.entries(GROUPS).flatMap(([key, kinds]) => {
    const group = Number(key) as keyof typeof GROUPS;
    return kinds.map((kind, place) => [kind.id, { kind, group, price: PRICES[group][place] ?? {} }] as const);
  }),
);

/** These come and go by the day: each stays for three, and is away until all others were there. */
const TRAVELLERS = [21, 54, 12, 34, 26, 57, 3, 33, 22, 39, 59, 20, 42, 52];
const STAY = 3;

interface Stay {
  isThere: boolean;
  isNew: boolean;
  since: number;
  /** Only on the last day: before, it doesn't matter yet. */
  until: number;
}

/** When a kind is sold that doesn't always live in the shop. */
function stayOf(id: number, now: number): Stay | undefined {
  const place = TRAVELLERS.indexOf(id);
  if (place < 0) return undefined;
  const today = Math.floor(now / DAY);
  const night = (((today - place) % TRAVELLERS.length) + TRAVELLERS.length) % TRAVELLERS.length;
  const since = (today - night) * DAY;
  const isLast = night === STAY - 1;
  return { isThere: night < STAY, isNew: night === 0, since, until: isLast ? since + STAY * DAY : 0 };
}

export function isSold(id: number, now: number): boolean {
  return id !== NEWBIE_PET && ARTICLES.has(id) && (stayOf(id, now)?.isThere ?? true);
}

const measured = measurePets();
measured.catch(() => undefined); // whoever needs it hears of it

/** The picture of that name, to be painted. */
export const pictureCalled = async (name: string) => (await measured).find((picture) => picture.name === name);

const costsSapphires = ({ price }: Article): number => Number(price.sapphires !== undefined);

/** All kinds, as clients know them and as the shop shows them: like all shops it begins with what can be had for diamonds. */
export async function petTypes(now: number): Promise<PetTypeRecord[]> {
  const pictures = await measured;
  const articles = [...ARTICLES.values()].toSorted((one, other) => costsSapphires(one) - costsSapphires(other));
  return articles.map(({ kind, group, price }) => {
    const { id, voice } = kind;
    const stay = stayOf(id, now);
    return {
      typeId: id,
      petCategory: group,
      defaultNameLumt: FIRST_NAMES + id,
      treatSoundId: VOICES.indexOf(voice) + 1,
      priceDiamonds: price.diamonds ?? 0,
      ...(price.sapphires && { priceSapphires: price.sapphires }),
      isBuyable: isSold(id, now),
      isNew: stay?.isNew ?? false,
      ...(stay && { tsIn: stay.since }),
      ...(stay?.until && { tsOut: stay.until }),
      petVisuals: pictures
        .filter((picture) => picture.kind === id)
        .map((picture) => ({ assetPath: `${PICTURES}${picture.name}.png`, ...placed(picture) })),
    };
  });
}
