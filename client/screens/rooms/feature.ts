import type { Feature, Initialised } from '../../framework/start/Feature.ts';
import { addThingKind } from '../../players/market/kinds.ts';
import { FurnitureTrades } from './FurnitureTrades.ts';
import { RoomItemFactory } from './RoomItemFactory.ts';
import { roomThing } from './roomThing.ts';

const catalogue: Initialised = {
  init(onSuccess) {
    addThingKind(roomThing);
    RoomItemFactory.init(onSuccess);
  },
};

export const rooms: Feature = {
  beforeLogin: { RoomItemFactory: catalogue },
  afterLogin: { FurnitureTrades },
  pages: { room: { load: () => import('./page/RoomPageController.ts') } },
};
