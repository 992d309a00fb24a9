import { type AvatarGender, AvatarItemCategory } from '../../contract/codes/items.ts';
import { ItemFlag, readItemRecord } from '../../contract/itemRecord.ts';
import type { ShopOffer } from '../../contract/items.ts';
import { designs, recordOf, runs } from './catalogue.ts';
import { collectedDesigns, collectionsOf, type Hung, RETURN, weekOf } from './collections.ts';
import { designOf, priceOf } from './prices.ts';
import { inShopOrder, passing } from './shelf.ts';

/** A collection has so many pieces of each design. */
const OF_A_DESIGN = 4;

type Piece = Pick<ShopOffer, 'gid' | 'category' | 'gender' | 'colors' | 'diamonds' | 'sapphires'>;

const pieces = new Map(
  runs.map(([gid, colours]): [number, Piece] => {
    const { category, flags } = readItemRecord(recordOf(gid) ?? '');
    const gender = (flags & ItemFlag.GENDER_MASK) as AvatarGender;
    const colors = colours.map((hex, place) => ({ aiid: gid + place, hex }));
    return [gid, { gid, category, gender, colors, ...priceOf(gid) }];
  }),
);
const inCollections = new Set(collectedDesigns.flatMap((design) => designs[design] ?? []));

const hang = (piece: Piece, inTs: number, toTs: number, colId = 0): ShopOffer => ({
  sid: weekOf(inTs),
  ...piece,
  inTs,
  toTs,
  colId,
});

/** The next collection of the same kind has other pieces. */
function collected({ designs: names, id, since, until }: Hung, gender: AvatarGender): ShopOffer[] {
  return names.flatMap((name) => {
    const all = (designs[name] ?? []).flatMap((gid) => pieces.get(gid) ?? []).filter((piece) => piece.gender & gender);
    const from = (Math.floor(weekOf(since) / RETURN) * OF_A_DESIGN) % (all.length || 1);
    return [...all.slice(from), ...all.slice(0, from)]
      .slice(0, OF_A_DESIGN)
      .map((piece) => hang(piece, since, until, id));
  });
}

function plan(week: number, gender: AvatarGender): ShopOffer[] {
  const others = [...pieces.values()].filter((piece) => piece.gender & gender && !inCollections.has(piece.gid));
  const shelfOf = (category: AvatarItemCategory) => others.filter((piece) => piece.category === category);
  return [
    ...Object.values(AvatarItemCategory).flatMap((category) =>
      passing(shelfOf(category), category, week).map(({ piece, inTs, toTs }) => hang(piece, inTs, toTs)),
    ),
    ...collectionsOf(week).flatMap((hung) => collected(hung, gender)),
  ].sort(inShopOrder);
}

const planned = new Map<AvatarGender, { week: number; offers: ShopOffer[] }>();

/**
 * All that hangs in the shop in the course of a week, in its order there. It follows from the date alone: each start and
 * each realm has the same.
 */
export function stockOf(week: number, gender: AvatarGender): ShopOffer[] {
  const known = planned.get(gender);
  if (known?.week === week) return known.offers;
  const offers = plan(week, gender);
  planned.set(gender, { week, offers });
  return offers;
}

const ofThemes = new Map(
  collectionsOf(0).flatMap(({ id, designs: names, until }) =>
    until === 0 ? names.flatMap((name) => designs[name] ?? []).map((gid): [number, number] => [gid, id]) : [],
  ),
);

/** The collection whose sign something carries for good, in the wardrobe too; 0 for none. */
export const collectionOf = (aiid: number): number => ofThemes.get(designOf(aiid)) ?? 0;

/** Whether something can be bought new now. */
export const isInShop = (now: number, aiid: number, gender: AvatarGender): boolean =>
  stockOf(weekOf(now), gender).some(
    ({ inTs, toTs, colors }) =>
      inTs <= now && (toTs === 0 || toTs > now) && colors.some((colour) => colour.aiid === aiid),
  );
