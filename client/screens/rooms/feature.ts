/*
 * Makes rooms known to the rest of the client: their page, their kind of thing for the market, and
 * two painters that other screens reach through shared slots. The page and both painters come by
 * dynamic import, so starting does not wait for their scripts.
 */
import type { Feature, Initialised } from '../../framework/start/Feature.ts';
import { late } from '../../framework/start/late.ts';
import { bringQuietly } from '../../framework/start/quietly.ts';
import { addThingKind } from '../../players/market/kinds.ts';
import { type RoomPictures, roomPictures } from '../creationflows/roomPictures.ts';
import { SoldFurniture } from './SoldFurniture.ts';
import { RoomItemFactory } from './RoomItemFactory.ts';
import { roomThing } from './roomThing.ts';
import { roomPainter } from './slot.ts';

const paintOwnRoom = late(
  () => import('./post/paintOwnRoom.ts'),
  (script, ...wanted: Parameters<RoomPictures['paint']>) => script.paintOwnRoom(...wanted),
);

/** Nobody waits for it: it shows rooms where there is something else to see, too. */
const painter = new Promise<typeof import('./post/paintRoomOf.ts')>((resolve) => {
  bringQuietly(() => import('./post/paintRoomOf.ts'), resolve);
});

const catalogue: Initialised = {
  init(onSuccess) {
    addThingKind(roomThing);
    roomPictures.current = { paint: paintOwnRoom };
    // The slot is filled before the script is there. A picture asked for early waits on the
    // promise and is painted when it resolves.
    roomPainter.current = { paint: (...wanted) => void painter.then(({ paintRoomOf }) => paintRoomOf(...wanted)) };
    // `onSuccess` is passed on, so this step counts as done only when the factory reports it.
    RoomItemFactory.init(onSuccess);
  },
};

export const rooms: Feature = {
  beforeLogin: { RoomItemFactory: catalogue },
  afterLogin: { SoldFurniture },
  pages: { room: { load: () => import('./page/RoomPageController.ts') } },
};
