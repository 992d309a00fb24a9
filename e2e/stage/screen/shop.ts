import { DressUpItemDataStore } from '../../../client/players/items/DressUpItemDataStore.ts';
import { ItemCollectionController } from '../../../client/players/items/ItemCollectionController.ts';
import { clothesThing } from '../../../client/players/items/clothesThing.ts';
import { FilterOverlay } from '../../../client/players/market/filters/FilterOverlay.ts';
import { addThingKind, paintThing } from '../../../client/players/market/kinds.ts';
import { PriceDialog } from '../../../client/players/market/price/PriceDialog.ts';
import { TradesOverlay } from '../../../client/players/market/trades/TradesOverlay.ts';
import type { OfferedClothes } from '../../../contract/items.ts';
import { ThingType } from '../../../contract/market.ts';
import { openInTurn } from './openInTurn.ts';
import { setStage } from './standIns.ts';

const now = Math.floor(Date.now() / 1000);
const offer = (aiid: number, secondsLeft: number, diamonds: number, sapphires = 0): OfferedClothes => ({
  sid: 1,
  gid: aiid,
  diamonds,
  sapphires,
  inTs: now - 1000,
  toTs: now + secondsLeft,
  gender: 1,
  category: 2,
  colId: 0,
  colors: [{ aiid, hex: '#ffffff' }],
  said: 60,
  uiid: aiid,
});

await setStage({
  'shop.2ndhand.get.from': ({ aid }: { aid: number }) => ({
    aid,
    n: '<b>Noah</b>',
    t: [offer(59, 2 * 86_400, 120), offer(77, 19_200, 0, 3), offer(5000, 1084, 65)],
  }),
});
ItemCollectionController.init(() => undefined);
DressUpItemDataStore.init(() => undefined);
addThingKind(clothesThing);

openInTurn({
  filters: () => new FilterOverlay({ wishes: [true, true, false, 3], onChanged: () => undefined }),
  price: () =>
    new PriceDialog({
      picture: paintThing([5000, ThingType.CLOTHES], true),
      least: { diamonds: 1, sapphires: 1 },
      start: 120,
      sell: () => undefined,
    }),
  ownOffers: () => new TradesOverlay(50, ThingType.CLOTHES),
  offers: () => new TradesOverlay(60, ThingType.CLOTHES),
});
