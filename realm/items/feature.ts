/*
 * Answers what clients ask about things to wear: the catalogue in chunks, the collections of the
 * week, the shop's stock and the player's wardrobe. The handlers mostly pass the request and the
 * time of the turn on to neighbouring modules. Loading the module also has an effect of its own,
 * since it hands clothes to the market.
 */
import { AvatarGender } from '../../contract/codes/items.ts';
import type { ItemMessages } from '../../contract/items.ts';
import { fields, flag, optional, whole } from '../framework/checks.ts';
import type { Feature } from '../framework/Feature.ts';
import type { Handlers } from '../framework/handlers.ts';
import type { Turn } from '../framework/Turn.ts';
import { addKind } from '../market/kinds.ts';
import { advertOf } from './adverts.ts';
import { chunk } from './catalogue.ts';
import { clothesKind, clothesOf, clothesTables, sinceColumn, wardrobeThing } from './clothes.ts';
import { collectionRecords, weekOf } from './collections.ts';
import { sendSheet } from './sendSheet.ts';
import { stockOf } from './stock.ts';

/**
 * The request carries no fields, so the gender is bound here, once for each of the two shop
 * messages.
 */
const offers = (gender: AvatarGender) =>
  ({
    takes: {},
    isKept: true,
    // The stock of the whole week is sent, also pieces whose inTs is still to come, so the answer
    // changes only with the week number.
    answer: (_request: unknown, { now }: Turn) => ({ sItems: stockOf(weekOf(now), gender) }),
  }) as const;

const handlers: Handlers<ItemMessages> = {
  'avataritems.get': {
    takes: { ceparams: fields({ id: whole }) },
    withoutLogin: true,
    isKept: true,
    answer: ({ ceparams: { id } }) => chunk(id),
  },
  'item.collections.get': {
    takes: {},
    withoutLogin: true,
    isKept: true,
    answer: (_request, { now }) => ({ itemCollections: collectionRecords(weekOf(now)) }),
  },
  'item.collection.view': {
    takes: { colId: whole, views: whole, d: optional(flag) },
    // Nobody is greeted twice by the same, unless they ask for it.
    answer: ({ colId, views, d = false }, call) => (views === 0 || d ? advertOf(call, colId) : { id: colId }),
  },
  'shop.items_girl.get': offers(AvatarGender.GIRL),
  'shop.items_boy.get': offers(AvatarGender.BOY),
  'dressup.items.get': {
    takes: {},
    // Reading can write here: clothesOf first fills the wardrobe of a player who has none yet.
    answer: (_request, { store, player }) => ({
      wItems: clothesOf(store, player).map((row) => wardrobeThing(store, row)),
    }),
  },
};

/** Everything that there is to wear, and its pictures. */
export const items = {
  name: 'items',
  steps: [(store) => store.exec(clothesTables), sinceColumn],
  handlers,
  addresses: { '/ai/': { get: sendSheet } },
} satisfies Feature;

addKind(clothesKind);
