import {
  type GivenThings,
  type KnownType,
  type ThingRecords,
  type ThingRef,
  ThingType,
} from '../../../contract/market.ts';
import type { Elements } from '../../framework/dom/ElementSet.ts';
import { attempt } from '../../framework/util/attempt.ts';
import { thingKind } from './kinds.ts';

/**
 * The player owns all this from now on: each thing enters the store of its kind, and for each kind an icon flies to where
 * it can be found. Returns what it was, for a list.
 */
export function receiveThings({ avatarItems, fenbys, roomItems }: GivenThings, from?: Elements): ThingRef[] {
  return [
    ...receive(ThingType.CLOTHES, avatarItems, ({ aiid }) => aiid, from),
    ...receive(ThingType.FENBY, fenbys, ({ petTypeId }) => petTypeId, from),
    ...receive(ThingType.FURNITURE, roomItems, ({ b: riid }) => riid, from),
  ];
}

function receive<Type extends KnownType>(
  type: Type,
  things: ThingRecords[Type][] = [],
  idOf: (thing: ThingRecords[Type]) => number,
  from?: Elements,
): ThingRef[] {
  const kind = thingKind(type);
  for (const thing of things) attempt(() => kind?.receive(thing));
  if (things.length > 0) attempt(() => kind?.fly(from));
  return things.map((thing) => [idOf(thing), type]);
}
