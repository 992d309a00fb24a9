import { RoomItemCategory } from '../../../contract/codes/items.ts';
import type { RoomShopOffer } from '../../../contract/roomShop.ts';
import { collectionsOf, type Hung, RETURN, weekOf } from '../../items/collections.ts';
import { inShopOrder, passing, type Stay } from '../../items/shelf.ts';
import { FURNITURE_IDS, furnitureRecord } from '../catalogue.ts';
import { designOf, priceOf } from '../prices.ts';
import { collectedDesigns, idOfDesign, THEMES } from './themes.ts';

/** Everybody has what lies below; it is never sold new. */
export const FIRST_SOLD = 1000;
/** A collection has each of its designs in so many colours. */
const COLOURS = 3;

/** The ids of each design, one for each colour. */
const designs = new Map<number, number[]>();
for (const riid of FURNITURE_IDS) {
  if (riid < FIRST_SOLD) continue;
  const design = designOf(riid);
  designs.set(design, [...(designs.get(design) ?? []), riid]);
}

const offer = ({ piece, inTs, toTs }: Stay<number>, colId = 0): RoomShopOffer[] => {
  const category = furnitureRecord(piece)?.category;
  return category ? [{ a: piece, b: category, colId, ...priceOf(piece), inTs, toTs, sid: weekOf(inTs) }] : [];
};

/** Neighbours on a shelf are of different designs and colours; each comes back when all others were there. */
function shelfOf(category: RoomItemCategory): number[] {
  const all = [...designs]
    .filter(([design, [first = 0]]) => !collectedDesigns.has(design) && furnitureRecord(first)?.category === category)
    .map(([, colours]) => colours);
  const rounds = Math.max(0, ...all.map(({ length }) => length));
  return Array.from({ length: rounds }, (_, round) =>
    all.flatMap((colours, place) =>
      round < colours.length ? (colours[(round + 3 * place) % colours.length] ?? []) : [],
    ),
  ).flat();
}

const shelves = Object.values(RoomItemCategory).map((category) => ({ category, shelf: shelfOf(category) }));

/** The next collection of the same kind has other colours. */
function collected({ name, id, since: inTs, until: toTs }: Hung): RoomShopOffer[] {
  return THEMES[name].flatMap((design) => {
    const colours = designs.get(idOfDesign(design)) ?? [];
    const from = (Math.floor(weekOf(inTs) / RETURN) * COLOURS) % (colours.length || 1);
    const chosen = [...colours.slice(from), ...colours.slice(0, from)].slice(0, COLOURS);
    return chosen.flatMap((piece) => offer({ piece, inTs, toTs }, id));
  });
}

const plan = (week: number): RoomShopOffer[] =>
  [
    ...shelves.flatMap(({ category, shelf }) => passing(shelf, category, week).flatMap((stay) => offer(stay))),
    ...collectionsOf(week).flatMap(collected),
  ].sort(inShopOrder);

let planned: { week: number; offers: RoomShopOffer[] } | undefined;

/** All that the shop has for rooms in the course of a week, in its order there. It follows from the date alone. */
export function stockOf(week: number): RoomShopOffer[] {
  if (planned?.week !== week) planned = { week, offers: plan(week) };
  return planned.offers;
}

/** Whether something can be bought new now. */
export const isInShop = (now: number, riid: number): boolean =>
  stockOf(weekOf(now)).some(({ a, inTs, toTs }) => a === riid && inTs <= now && (!toTs || toTs > now));
