/*
 * Stages the shop: single tiles in their various states, the whole shop page, adverts, filters,
 * the price dialog and offers between players. Small builders make the records for offers,
 * second-hand clothes and wardrobe things, and the same builders feed both the stage's answers and
 * the tiles. Those answers are worked out when a request comes, after the clothes have been
 * loaded. The item stores are started once the stage is set, and the scenes are registered after
 * the wardrobe cache has reported that it is ready.
 */
import { $, $new, type ElementSet } from '../../../client/framework/dom/ElementSet.ts';
import { FeatureUsageTracker } from '../../../client/framework/util/FeatureUsageTracker.ts';
import { OverlayController } from '../../../client/framework/overlays/OverlayController.ts';
import { Avatar } from '../../../client/players/avatars/Avatar.ts';
import { AvatarItemFactory } from '../../../client/players/avatars/AvatarItemFactory.ts';
import { DressUpItemDataStore } from '../../../client/players/items/DressUpItemDataStore.ts';
import { ItemCollectionController } from '../../../client/players/items/ItemCollectionController.ts';
import { PoseItemData } from '../../../client/players/items/PoseItemData.ts';
import { ShopAvatarItemData } from '../../../client/players/items/ShopAvatarItemData.ts';
import { ShopItemAvatarItemRef } from '../../../client/players/items/ShopItemAvatarItemRef.ts';
import { SHRINKING_ITEM } from '../../../client/players/items/turnMeSmall.ts';
import { UpdateJob } from '../../../client/players/items/UpdateJob.ts';
import { WardrobeItemData } from '../../../client/players/items/WardrobeItemData.ts';
import { CollectionAdOverlayController } from '../../../client/players/items/advert/CollectionAdOverlayController.ts';
import { clothesThing } from '../../../client/players/items/clothesThing.ts';
import { FilterOverlay } from '../../../client/players/market/filters/FilterOverlay.ts';
import { addThingKind, paintThing } from '../../../client/players/market/kinds.ts';
import { PriceDialog } from '../../../client/players/market/price/PriceDialog.ts';
import { TradesOverlay } from '../../../client/players/market/trades/TradesOverlay.ts';
import { ShopItemView } from '../../../client/screens/shop/page/ShopItemView.ts';
import { WardrobeItemView } from '../../../client/screens/shop/page/WardrobeItemView.ts';
import { start as startShop } from '../../../client/screens/shop/page/startShop.ts';
import { writeAvatarString } from '../../../contract/avatarString.ts';
import type { Advert, OfferedClothes, ShopOffer, WardrobeThing } from '../../../contract/items.ts';
import { ThingType } from '../../../contract/market.ts';
import { accountRecord } from '../../../client/testing/records.ts';
import { openInTurn } from './openInTurn.ts';
import { pause } from './prepare.ts';
import { outfits, setStage } from './standIns.ts';

/**
 * Whole seconds, the unit of the inTs and toTs stamps below. A toTs of 0 is the default of offer,
 * for things without an end.
 */
const now = Math.floor(Date.now() / 1000);
const DAY = 86_400;
const LIGHTHOUSE = 2;

/**
 * Goes up with each call of offer, also through sold, so no two offers on the page share a sid
 * unless more sets one.
 */
let offers = 0;
/** Something new, for diamonds. */
const offer = (aiid: number, more: Partial<ShopOffer> = {}): ShopOffer => ({
  sid: ++offers,
  gid: aiid,
  diamonds: 120,
  sapphires: 0,
  inTs: now - 30 * DAY,
  toTs: 0,
  gender: 1,
  category: AvatarItemFactory.get().getItem(aiid)?.getCategory() ?? 2,
  colId: 0,
  colors: [{ aiid, hex: '#ffffff' }],
  ...more,
});
/**
 * A second-hand offer from account 60. The uiid is simply the aiid, so one piece of clothing
 * shouldn't be listed twice among the offers of one seller.
 */
const sold = (aiid: number, secondsLeft: number, diamonds: number, sapphires = 0): OfferedClothes => ({
  ...offer(aiid, { diamonds, sapphires, inTs: now - 1000, toTs: now + secondsLeft }),
  said: 60,
  uiid: aiid,
});
/**
 * The first number is the owned piece, the second the catalogue item. The category comes from the
 * catalogue, and is 2 when the item isn't found there.
 */
const thing = (uiid: number, aiid: number, more: Partial<WardrobeThing> = {}): WardrobeThing => ({
  uiid,
  aiid,
  category: AvatarItemFactory.get().getItem(aiid)?.getCategory() ?? 2,
  inTs: 1,
  visibleTs: 1,
  isGift: false,
  sapphireItem: false,
  colId: 0,
  isForSale: false,
  ...more,
});

/** Some tops of the catalogue. */
const TOPS = [5000, 5040, 5080, 5120, 5160, 5200, 5240, 5280, 5320, 5360];
/**
 * With the ten tops above, FIRST is 5000 and OTHERS runs from 5040 at index 0 to 5360 at index 8.
 * The tiles below pick from OTHERS by index, so shortening TOPS can leave them without an item.
 */
const [FIRST = 0, ...OTHERS] = TOPS;

/**
 * Parsed anew on each call, and not before setStage has filled outfits. Until then there is no
 * girls list to read from.
 */
const figure = () => Avatar.parseString(outfits.girls[1] ?? '');
// The first two tops (5000 and 5040) came in a day ago, and those at 3 and 7 (5120 and 5280) leave
// in three days. Wardrobe things are numbered from 1 in the order of the figure's items, and the
// worn look uses the same numbers, so both answers must keep that order. The second-hand offers
// have two days, 5 h 20 min and 18 min 4 s left, to show different lengths of the remaining time.
await setStage(
  {
    'account.get': () => ({ accounts: [accountRecord(60, { name: 'Noah' })] }),
    'item.collections.get': () => ({ itemCollections: [{ id: LIGHTHOUSE, type: 3, iconId: -6 }] }),
    'shop.items_girl.get': () => ({
      sItems: TOPS.map((aiid, i) =>
        offer(aiid, { ...(i < 2 && { inTs: now - DAY }), ...(i % 4 === 3 && { toTs: now + 3 * DAY }) }),
      ),
    }),
    'dressup.items.get': () => ({
      wItems: figure()
        .getItemIds()
        .map((aiid, i) => thing(i + 1, aiid)),
    }),
    'wardrobe.data.get': () => ({
      uiidAvatarString: writeAvatarString({
        gender: 1,
        poseId: 3,
        itemIds: figure()
          .getItemIds()
          .map((_aiid, i) => i + 1),
      }),
      totalLookSlots: 3,
      availableLookSlots: 3,
    }),
    'shop.2ndhand.get.from': ({ aid }: { aid: number }) => ({
      aid,
      n: '<b>Noah</b>',
      t: [sold(59, 2 * DAY, 120), sold(77, 19_200, 0, 3), sold(5000, 1084, 65)],
    }),
  },
  { sbg: 5, sbgl: 5, sbgc: '#43467c', shop_voucher_currency: 12 },
);
ItemCollectionController.init(() => undefined);
DressUpItemDataStore.init(() => undefined);
FeatureUsageTracker.init(() => undefined);
// Clothes have to be a known kind before the price and trades scenes ask for ThingType.CLOTHES.
addThingKind(clothesThing);
// Holds back the scenes until the wardrobe is loaded, since shrink changes this store and the shop
// is opened on top of it.
await new Promise<void>((resolve) => DressUpItemDataStore.get().addNotifyCallbackOnCacheReady(resolve));

// Tiles

const nobody = { addItemToBasket: () => undefined, removeItemFromBasket: () => undefined };
/**
 * Stands in for the wardrobe page a tile talks to. It always reports one worn item and ignores
 * being told to put on or take off.
 */
const wardrobe = { countWorn: () => 1, addItemToWornItems: () => undefined, removeItemFromWornItems: () => undefined };

/**
 * The record needs at least one colour, because the first one becomes the item shown.
 */
const inShop = (record: ShopOffer, isChosen = false): ElementSet => {
  const item = new ShopAvatarItemData(record, new ShopItemAvatarItemRef(record.colors[0]!), new UpdateJob());
  // Set before the view is made, so the tile is built from the final state.
  item.setIsSelectedState(isChosen);
  return ShopItemView.createForItemList(item, nobody).$element;
};
const owned = (record: WardrobeThing, change: (item: WardrobeItemData) => void = () => undefined): ElementSet => {
  const item = new WardrobeItemData(record);
  // Also before the view, for the same reason: callers use it to mark an item as selected, new or
  // deleted.
  change(item);
  return WardrobeItemView.createForItemList(item, wardrobe).$element;
};

/** What a tile may look like. */
const tiles = (): ElementSet[] => [
  owned(thing(101, FIRST), (item) => item.setIsSelectedState(true)),
  owned(thing(102, OTHERS[0]!), (item) => item.setIsNew(true)),
  owned(thing(103, OTHERS[1]!, { isForSale: true })),
  owned(thing(104, OTHERS[2]!, { isGift: true, sapphireItem: true })),
  owned(thing(105, OTHERS[3]!, { colId: LIGHTHOUSE }), (item) => item.setIsDeletedState(true)),
  WardrobeItemView.createForItemList(new PoseItemData(3), wardrobe).$element,
  inShop(offer(OTHERS[3]!), true),
  inShop(offer(figure().getItemIds().at(-1)!, { diamonds: 85 })),
  inShop(offer(OTHERS[4]!, { diamonds: 0, sapphires: 4, toTs: now + 3 * DAY + 60 })),
  inShop({ ...sold(OTHERS[5]!, DAY, 60) }),
  inShop(offer(OTHERS[6]!, { diamonds: 150, sapphires: 2, colId: LIGHTHOUSE, inTs: now - DAY })),
];

/**
 * Takes away overlays as well as the page, so what an earlier scene left open doesn't cover the
 * next one.
 */
function clear(): void {
  OverlayController.get().closeAll();
  $('#frame').empty();
}

function showTiles(): void {
  clear();
  const $shelf = $new('div', 'dressUp-view').css({ 'flex-flow': 'row wrap', gap: '20px 8px', padding: '24px' });
  // append gets a flat list of elements here, so each tile's set is spread into its elements
  // first.
  $('#frame').append($shelf.css('background', '#f3e6cc').append(tiles().flatMap(($tile) => [...$tile])));
}

/** Before a picture of its own, as a sponsor may have it. */
function showShop(): void {
  clear();
  $('#frame').append(
    $new('div').attr('id', 'dressUp').addClass('dressUp-shopView').append($new('div', 'dressUp-content')),
  );
  // The shop is started after its container is in the page. fillBasket later looks for the tiles
  // inside that container.
  startShop();
}

async function fillBasket(): Promise<void> {
  showShop();
  // The first wait lets the offers arrive and become tiles, the second lets the basket take up the
  // click. A tile or bag that isn't there yet is passed over silently, and the picture then shows
  // the shop without the checkout.
  await pause(1500);
  $('#dressUp .dressUp-item').get()?.click();
  await pause(300);
  $('#dressUp .checkoutBag').get()?.click();
}

async function shrink(): Promise<void> {
  showShop();
  await pause(1000);
  // Added while the shop is open, so the change reaches a page already on screen. Number 200 is
  // apart from the 101 to 105 of the tiles.
  DressUpItemDataStore.get().createOrUpdateWardrobeItemData(thing(200, SHRINKING_ITEM));
}

/**
 * Returns a function, so the overlay is made when its scene is opened and not while the list of
 * scenes is being written. The id doubles as the background picture unless more names another.
 */
const advert =
  (id: number, more: Partial<Advert> = {}) =>
  () =>
    new CollectionAdOverlayController({ id, backgroundImage: id, ...more });

openInTurn({
  tiles: showTiles,
  shop: showShop,
  checkout: fillBasket,
  small: shrink,
  advertAlone: advert(2, { b1action: { cmd: 'to_shop' } }),
  advert: advert(1, {
    title: '<i>Hello</i>, puddles!',
    mainText: 'Raincoats & wellies.',
    b1text: "Let's see",
    b2text: 'My wardrobe',
  }),
  advertOfSponsor: advert(4, { title: 'Ten thousand buttons', b1text: 'To the museum', trcId: 1 }),
  // Written out because this one passes a second argument, which the advert helper has no room
  // for.
  advertFromElsewhere: () =>
    new CollectionAdOverlayController({ id: 5, backgroundImage: 5, title: 'Good night!', trcId: 1 }, 'rooms'),
  filters: () => new FilterOverlay({ wishes: [true, true, false, 3], onChanged: () => undefined }),
  // Opens at 120 with a minimum of 1 in either currency. Selling does nothing, so the scene can't
  // alter the wardrobe.
  price: () =>
    new PriceDialog({
      picture: paintThing([FIRST, ThingType.CLOTHES], true),
      least: { diamonds: 1, sapphires: 1 },
      start: 120,
      sell: () => undefined,
    }),
  // 50 is the account of the player on the stage, 60 that of Noah. The stage answers a request for
  // second-hand offers with the same three pieces for either, and repeats the id it was asked for.
  ownOffers: () => new TradesOverlay(50, ThingType.CLOTHES),
  offers: () => new TradesOverlay(60, ThingType.CLOTHES),
});
