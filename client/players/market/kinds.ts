import type { PetAge } from '../../../contract/codes/pets.ts';
import type { LevelRewardId } from '../../../contract/codes/levelRewards.ts';
import type { KnownType, Offered, ThingRecords, ThingRef } from '../../../contract/market.ts';
import type { MessageName } from '../../../contract/messages.ts';
import { $new, type Elements } from '../../framework/dom/ElementSet.ts';
import type { TextId } from '../../framework/texts/TextId.ts';

/** How the offers of one player are shown, bought and taken back: a tab of its own in the overview of trades. */
export interface ThingTrades {
  /** Of the tab. The icon is one of the interface kit. */
  icon: string;
  name: TextId;
  /** Whoever doesn't own this reward can't buy yet. */
  reward?: LevelRewardId;
  /** Brings what a player sells. */
  list: Extract<MessageName, `${string}2ndhand.get.from`>;
  takeBack: Extract<MessageName, `${string}item.cancelsale`>;
  /** A picture of 80 x 80. As the two below, it may take offers of its own kind alone. */
  paintOffer(offer: Offered): Elements;
  /** Buys it, with `buyFromPlayer`. */
  buy(offer: Offered, outcome: { onBought: () => void; onEnd: () => void }): void;
  /** The player's own thing stays with them. */
  setNotForSale(uiid: number): void;
}

/** What a client does with things of one kind, whoever shows, sells or hands them out. */
export interface ThingKind<Type extends KnownType = KnownType> {
  readonly type: Type;
  /** A picture by the id in the catalogue of its kind, which fills in when it has loaded. Fenbys grow. */
  paint(id: number, isLarge: boolean, age?: PetAge): Elements;
  /** Whether the player has one already, by the id in the catalogue. */
  owns(id: number): boolean;
  /** The player owns this from now on, or it has changed: its record goes into the store of its kind. */
  receive(record: ThingRecords[Type]): void;
  /** An icon flies to the button behind which the thing can be found. */
  fly(from?: Elements): void;
  /** Where players sell them to each other. */
  readonly trades?: ThingTrades;
}

const kinds = new Map<number, ThingKind>();

/** Called by the feature that has these things, before the log-in. */
export function addThingKind<Type extends KnownType>(kind: ThingKind<Type>): void {
  kinds.set(kind.type, kind as unknown as ThingKind);
}

/** Those that players sell to each other, in the order of their tabs. */
export const tradedKinds = (): (ThingKind & { trades: ThingTrades })[] =>
  [...kinds.values()]
    .filter((kind): kind is ThingKind & { trades: ThingTrades } => kind.trades !== undefined)
    .sort((one, other) => one.type - other.type);

/** Nothing while the feature is not there. */
export const thingKind = <Type extends KnownType>(type: Type): ThingKind<Type> | undefined =>
  kinds.get(type) as ThingKind<Type> | undefined;

/** Whether the player has one of these, whatever it is. */
export const ownsThing = ([id, type]: ThingRef): boolean => kinds.get(type)?.owns(id) ?? false;

/** The picture of anything that can be had; of an unknown kind an empty one. */
export function paintThing([id, type]: ThingRef, isLarge = false, age?: PetAge): Elements {
  const $frame = $new('div', 'image-background');
  const picture = kinds.get(type)?.paint(id, isLarge, age);
  return picture ? $frame.append(picture) : $frame;
}
