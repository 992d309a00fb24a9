import { ThingType } from '../../../contract/market.ts';
import type { Turn } from '../../framework/Turn.ts';
import { offer } from '../../market/offers.ts';
import { type Draw, fairPrice, nextSeller } from '../../market/sellers.ts';
import { below } from '../../players/chance.ts';
import { FURNITURE_IDS } from '../catalogue.ts';
import { priceOf } from '../prices.ts';
import { furnitureKind } from '../thingKind.ts';
import { FIRST_SOLD } from './stock.ts';

/** So many offers of the realm's own players make a market. */
export const ENOUGH = 120;

const sold = FURNITURE_IDS.filter((riid) => riid >= FIRST_SOLD);
export const anyFurniture = (draw: Draw): number => sold[draw(sold.length)] ?? FIRST_SOLD;

/** Who lives here parts from something that never stood in their room: that stays as it is furnished. */
export function sellFurniture(turn: Turn): void {
  const seller = nextSeller(turn, ThingType.FURNITURE, ENOUGH);
  if (seller === undefined) return;
  const riid = anyFurniture(below);
  const thing = furnitureKind.make(turn, seller, riid, false);
  offer(turn, seller, ThingType.FURNITURE, thing, fairPrice(priceOf(riid), below));
}
