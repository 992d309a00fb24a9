/*
 * Turns a player's offer on the market into the entry that the shop shows, adding design, colour,
 * category and gender from the catalogue.
 */
import { AvatarGender } from '../../contract/codes/items.ts';
import { ItemFlag, readItemRecord } from '../../contract/itemRecord.ts';
import type { OfferedClothes } from '../../contract/items.ts';
import type { Offer } from '../market/kinds.ts';
import { recordOf, runs } from './catalogue.ts';
import { designOf } from './prices.ts';

const coloursOf = new Map(runs);

/** The colour by which something is told from its neighbours. */
export const colourOf = (aiid: number): string => {
  // Colours of a design have consecutive ids, so in a run that begins at 200 item 202 has the
  // third colour. An item outside the runs gets white.
  const design = designOf(aiid);
  return coloursOf.get(design)?.[aiid - design] ?? '#ffffff';
};

/** An offer of a player, as the shop shows it. */
export function secondHandOffer(offer: Offer, aiid: number): OfferedClothes {
  const { thing, seller, diamonds, sapphires, made, ends } = offer;
  const { category, flags } = readItemRecord(recordOf(aiid) ?? '');
  const gender = (flags & ItemFlag.GENDER_MASK) as AvatarGender;
  const price = { diamonds, sapphires, inTs: made, toTs: ends };
  const colors = [{ aiid, hex: colourOf(aiid) }];
  return { sid: 0, gid: designOf(aiid), ...price, gender, category, colId: 0, colors, said: seller, uiid: thing };
}
