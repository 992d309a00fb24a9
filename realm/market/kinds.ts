import type { NotificationType } from '../../contract/codes/chat.ts';
import type { KnownType, ThingRecords } from '../../contract/market.ts';
import type { Price } from '../accounts/purse.ts';
import type { Turn } from '../framework/Turn.ts';
import type { Store } from '../store.ts';

/** Something that a player sells. It stays theirs until it is bought. */
export interface Offer extends Required<Price> {
  type: KnownType;
  /** Its number among the things of its kind, whoever owns it. */
  thing: number;
  seller: number;
  /** Unix seconds. */
  made: number;
  ends: number;
}

/** How things of one kind are had, and who hears of it. Every feature with such things adds its own. */
export interface Kind<Type extends KnownType = KnownType> {
  type: Type;
  /** Makes one more for a player; returns its number. A gift is wrapped until it is opened. */
  make(turn: Turn, player: number, id: number, isGift: boolean): number;
  /** As its owner's client reads it. */
  recordOf(store: Store, thing: number): ThingRecords[Type];
  ownerOf(store: Store, thing: number): number | undefined;
  /** Gives it another owner, and takes it away from wherever the last one had it on or stood it up. */
  move(turn: Turn, thing: number, owner: number): void;
  /** Why this one can't be sold, as a text, where there is a reason. */
  refusesSale?(store: Store, thing: number): string | undefined;
  /** Nobody can ask for less. */
  least?: Required<Price>;
  /** Whether a player has any use for it. */
  suits?(store: Store, thing: number, player: number): boolean;
  /** What another one costs in the shop, or did when it was there. */
  priceAsNew(store: Store, thing: number): Price;

  /** Tells the player of one that they did not ask for; where it can't, they find it after their next start. */
  tellGiven?(turn: Turn, player: number, record: ThingRecords[Type]): void;
  tellOffered?(turn: Turn, offer: Offer): void;
  tellGone(turn: Turn, offer: Offer): void;
  /** Tells the seller: it is gone, and `gain` is theirs. */
  tellSold(turn: Turn, offer: Offer, gain: Required<Price>): void;
  /** What the bell says of it, and which picture it shows. */
  soldNews: NotificationType;
  pictureOf(store: Store, thing: number): number;
}

const kinds = new Map<KnownType, Kind>();

/** Called once, where the feature is defined. */
export function addKind<Type extends KnownType>(kind: Kind<Type>): void {
  kinds.set(kind.type, kind as unknown as Kind);
}

export function kindOf<Type extends KnownType>(type: Type): Kind<Type> {
  const kind = kinds.get(type);
  if (!kind) throw new Error(`There are no things of kind ${type}`);
  return kind as unknown as Kind<Type>;
}
