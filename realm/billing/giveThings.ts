import { type GivenThings, type KnownType, ThingType } from '../../contract/market.ts';
import type { Turn } from '../framework/Turn.ts';
import { giveThing } from '../market/giveThing.ts';
import { anyTreasure } from './treasures.ts';

const { CLOTHES, FURNITURE, FENBY } = ThingType;

/** Gives one thing of each of these kinds that no shop has at the moment, whichever chance picks. */
export function giveThings(turn: Turn, player: number, types: readonly KnownType[]): Required<GivenThings> {
  const give = <Type extends KnownType>(wanted: Type) =>
    types
      .filter((type) => type === wanted)
      .map(() => giveThing(turn, player, wanted, anyTreasure(turn, player, wanted)));
  return { avatarItems: give(CLOTHES), roomItems: give(FURNITURE), fenbys: give(FENBY) };
}
