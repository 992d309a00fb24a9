import type { ThingType } from '../../../contract/market.ts';
import type { ShopFilter } from '../accounts/ClientContext.ts';
import { ownsThing } from './kinds.ts';

/** What a list of offers is filtered and sorted by. */
export interface ListedOffer {
  getDiamondPrice(): number;
  getSapphirePrice(): number;
  /** Since when it is on offer. */
  getInTimestamp(): number;
}

/** In diamonds, where offers in both currencies stand in one row. */
const SAPPHIRE = 300;

const priceOf = (offer: ListedOffer): number => offer.getDiamondPrice() + SAPPHIRE * offer.getSapphirePrice();

type Key<Offer> = (offer: Offer) => number;

/** By the number of each order: what counts, and 1 where the least of it comes first. */
const orders = <Offer extends ListedOffer>(idOf: Key<Offer>): [Key<Offer>, 1 | -1][] => [
  [(offer) => offer.getInTimestamp(), -1],
  [(offer) => offer.getInTimestamp(), 1],
  [priceOf, 1],
  [priceOf, -1],
  [idOf, -1],
  [idOf, 1],
];

/** The offers of players that somebody wants to see, in the order that they want. `idOf` is the id in the catalogue of its kind. */
export function filterOffers<Offer extends ListedOffer>(
  offers: readonly Offer[],
  [showsDiamonds, showsSapphires, showsOwned, order]: Readonly<ShopFilter>,
  type: ThingType,
  idOf: Key<Offer>,
): Offer[] {
  const isWanted = (offer: Offer) => {
    if (!showsOwned && ownsThing([idOf(offer), type])) return false;
    return (showsDiamonds && offer.getDiamondPrice() !== 0) || (showsSapphires && offer.getSapphirePrice() !== 0);
  };
  const showsAll = showsDiamonds && showsSapphires && showsOwned;
  const [keyOf, direction] = orders(idOf)[order - 1] ?? [idOf, 1];
  return (showsAll ? [...offers] : offers.filter(isWanted)).sort(
    (one, other) => direction * (keyOf(one) - keyOf(other)),
  );
}
