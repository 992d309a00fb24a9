import { type KnownType, sellersShare } from '../../contract/market.ts';
import { give, giveOpenly, type Price, take, type Vouchers } from '../accounts/purse.ts';
import { perRealm } from '../framework/perRealm.ts';
import { refusal } from '../framework/Refusal.ts';
import { text } from '../framework/text.ts';
import type { Turn } from '../framework/Turn.ts';
import { notify } from '../notifications/notify.ts';
import type { Store } from '../store.ts';
import { kindOf, type Offer } from './kinds.ts';
import { endOffer, offerOf, SOLD } from './offers.ts';

const HOUR = 3600;
/** How many things somebody can buy from other players in an hour, of all kinds together, at the normal price. */
const MOST_AN_HOUR = 10;
const FEE = 1.5;

const TAKEN_BACK = 5731;
const PRICE_HAS_CHANGED = 5944;

export interface Purchase {
  /** Offers of players. */
  things: { type: KnownType; thing: number; seller?: number }[];
  /** What new things cost that are bought with them. */
  fresh?: Price;
  /** Pay new things alone. */
  vouchers?: Vouchers['kind'];
  /** What the buyer was shown. */
  shown: Required<Price>;
  /** The buyer has agreed to pay more, as the limit of the hour is reached. */
  paysFee: boolean;
}

type Sum = Required<Price>;

/** What each buyer was last told that it costs with the fee: whoever agrees, agrees to that. */
const quotes = perRealm(() => new Map<number, Sum>());

const isSame = (one: Sum, other?: Sum): boolean =>
  one.diamonds === other?.diamonds && one.sapphires === other.sapphires;

const plus = (one: Price, other: Price): Sum => ({
  diamonds: (one.diamonds ?? 0) + (other.diamonds ?? 0),
  sapphires: (one.sapphires ?? 0) + (other.sapphires ?? 0),
});

/**
 * Buys things from other players, and new ones with them: all or nothing. The realm's prices count; where the buyer was
 * shown others, nothing happens.
 */
export function buy(turn: Turn, buyer: number, purchase: Purchase): void {
  const { realm, store, now } = turn;
  const { fresh = {}, vouchers, shown, paysFee } = purchase;
  const offers = purchase.things.map((wanted) => findOffer(turn, wanted));
  const used = offers.reduce(plus, { diamonds: 0, sapphires: 0 });
  const withFee = plus(fresh, { diamonds: Math.ceil(used.diamonds * FEE), sapphires: Math.ceil(used.sapphires * FEE) });

  const fromOthers = offers.filter(({ seller }) => seller !== buyer);
  const wait = paysFee ? 0 : secondsToWait(store, now, buyer, fromOthers.length);
  if (wait > 0) {
    quotes(realm).set(buyer, withFee);
    throw refusal<'shop.items.buy'>({
      feeDiamonds: withFee.diamonds,
      feeSapphires: withFee.sapphires,
      timeleft: `${Math.ceil(wait / 60)} min`,
    });
  }
  const price = paysFee ? withFee : plus(fresh, used);
  const agreed = paysFee ? quotes(realm).get(buyer) : shown;
  if (!isSame(price, agreed)) throw refusal({ errorText: text(PRICE_HAS_CHANGED) });
  take(store, buyer, price, paysFee || !vouchers ? undefined : { kind: vouchers, upTo: fresh.diamonds ?? 0 });
  fromOthers.forEach(() => store.insert('bought_from_players', { player: buyer, bought: now }));
  // Whatever stands twice on the list is gone by the second time.
  for (const offer of offers) changeHands(turn, buyer, findOffer(turn, offer));
}

function findOffer({ store, now }: Turn, { type, thing, seller }: Purchase['things'][number]): Offer {
  const offer = offerOf(store, type, thing);
  if (offer && offer.ends > now && (seller === undefined || seller === offer.seller)) return offer;
  const owner = kindOf(type).ownerOf(store, thing);
  const msg = owner !== undefined && owner === seller ? TAKEN_BACK : SOLD;
  throw refusal<'shop.items.buy'>({ errorText: text(msg), uiid: thing, msg });
}

/** Until so many more things can be bought at the normal price; nothing for those who may at once. */
export function secondsToWait(store: Store, now: number, buyer: number, amount: number): number {
  if (amount === 0) return 0;
  if (amount > MOST_AN_HOUR) return HOUR;
  const sql = 'select bought from bought_from_players where player = ? and bought > ? order by bought desc';
  const bought = store.numbers(sql, buyer, now - HOUR);
  const inTheWay = bought[MOST_AN_HOUR - amount];
  return inTheWay === undefined ? 0 : inTheWay + HOUR - now;
}

function changeHands(turn: Turn, buyer: number, offer: Offer): void {
  const { type, thing, seller } = offer;
  const kind = kindOf(type);
  // What is left can be nothing, and is still said in the currency that was paid.
  const gain: Price =
    offer.sapphires > 0 ? { sapphires: sellersShare(offer.sapphires) } : { diamonds: sellersShare(offer.diamonds) };
  endOffer(turn, type, thing);
  if (seller === buyer) {
    // The answer brings the thing back. Word that it was sold would come behind it, and take it away again.
    giveOpenly(turn, seller, gain);
    return;
  }
  kind.move(turn, thing, buyer);
  give(turn.store, seller, gain);
  kind.tellSold(turn, offer, { diamonds: 0, sapphires: 0, ...gain });
  const picture = kind.pictureOf(turn.store, thing);
  notify(turn, { player: seller, other: buyer, type: kind.soldNews, referrerId: picture, price: gain });
}
