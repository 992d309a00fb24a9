import type { KnownType, ThingRecords } from '../../contract/market.ts';
import type { Turn } from '../framework/Turn.ts';
import { kindOf } from './kinds.ts';

/**
 * Makes something that a player owns from now on, by its id in the catalogue of its kind. The record belongs into the
 * answer that brings it; where nothing was asked, `giveThingOpenly` tells the player.
 */
export function giveThing<Type extends KnownType>(
  turn: Turn,
  player: number,
  type: Type,
  id: number,
  isGift = false,
): ThingRecords[Type] {
  const kind = kindOf(type);
  return kind.recordOf(turn.store, kind.make(turn, player, id, isGift));
}

export function giveThingOpenly<Type extends KnownType>(
  turn: Turn,
  player: number,
  type: Type,
  id: number,
  isGift = false,
): ThingRecords[Type] {
  const record = giveThing(turn, player, type, id, isGift);
  kindOf(type).tellGiven?.(turn, player, record);
  return record;
}
