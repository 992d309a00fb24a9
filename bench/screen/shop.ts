/*
 * Runs in a browser tab and offers its steps to the outside as `window.measurements`. `start` has
 * to come first: it sets up the client, fills the shared `things` and `figures`, and builds a view
 * whose layering holds `basket` and `worn`. `tryOn` then changes that basket thing by thing, while
 * `paintOnce` paints the stored figures on a canvas of its own and leaves the basket alone. Both
 * wait two frames after a thing, so their costs can be set side by side.
 */
import { AssetLoader } from '../../client/framework/assets/AssetLoader.ts';
import { $, $new } from '../../client/framework/dom/ElementSet.ts';
import { Page } from '../../client/framework/pages/Page.ts';
import { Pavrin } from '../../client/framework/pages/Pavrin.ts';
import { installPavrin } from '../../client/framework/pavrin.ts';
import { Lumt } from '../../client/framework/texts/Lumt.ts';
import { RealmUtil } from '../../client/framework/util/RealmUtil.ts';
import { AccountDataStore } from '../../client/players/accounts/AccountDataStore.ts';
import { ClientContext } from '../../client/players/accounts/ClientContext.ts';
import { ClientData } from '../../client/players/accounts/ClientData.ts';
import { Avatar } from '../../client/players/avatars/Avatar.ts';
import { AvatarPaintCanvas } from '../../client/players/avatars/AvatarPaintCanvas.ts';
import { AvatarPaintTarget } from '../../client/players/avatars/AvatarPaintTarget.ts';
import { fillWardrobe } from '../../client/players/avatars/testing/fillWardrobe.ts';
import { DressUpItemCollection } from '../../client/players/items/DressUpItemCollection.ts';
import { DressUpItemLayering } from '../../client/players/items/DressUpItemLayering.ts';
import { ShopAvatarItemData } from '../../client/players/items/ShopAvatarItemData.ts';
import { ShopItemAvatarItemRef } from '../../client/players/items/ShopItemAvatarItemRef.ts';
import { UpdateJob } from '../../client/players/items/UpdateJob.ts';
import { WardrobeItemData } from '../../client/players/items/WardrobeItemData.ts';
import { AvatarView } from '../../client/screens/shop/page/AvatarView.ts';
import { playerRecord } from '../../client/testing/records.ts';
import type { ShopOffer, WardrobeThing } from '../../contract/items.ts';

const THINGS = 50;

/** An id of the catalogue, and its category. */
type Wearable = [aiid: number, category: number];

const frame = () => new Promise(requestAnimationFrame);

const offerOf = ([aiid, category]: Wearable): ShopAvatarItemData => {
  // The offer and its reference get this same object, not two equal ones.
  const colour = { aiid, hex: '' };
  const terms = { sid: aiid, gid: aiid, diamonds: 1, sapphires: 0, inTs: 1, toTs: 0, gender: 1, colId: 0 };
  const offer = { ...terms, category, colors: [colour] } as ShopOffer;
  return new ShopAvatarItemData(offer, new ShopItemAvatarItemRef(colour), new UpdateJob());
};
const ownedOf = ([aiid, category]: Wearable): WardrobeItemData =>
  new WardrobeItemData({ uiid: aiid, aiid, category } as WardrobeThing);

const worn = new DressUpItemCollection<WardrobeItemData>();
const basket = new DressUpItemCollection<ShopAvatarItemData>();
let things: ShopAvatarItemData[] = [];
/** The figures that come of them, in turn. */
let figures: Avatar[] = [];

async function start(items: string, figure: Wearable[], goods: Wearable[]): Promise<void> {
  Object.assign(Page.prototype, { addPipeListener: () => undefined, pipeRequest: () => undefined });
  Object.assign(Lumt, { get: (id: number) => `Text ${id}` });
  document.body.innerHTML = '<div id="pavrin_content"><div id="frame"></div></div>';
  installPavrin(new Pavrin());
  // The object has just these two methods, and the cast hides that from the compiler: calling
  // another one would throw.
  RealmUtil.get = () => ({ getAssetServers: () => [''], getServerTimeSecs: () => 100 }) as unknown as RealmUtil;
  await new Promise<void>((resolve) => AssetLoader.init(resolve));
  fillWardrobe(items);
  AccountDataStore.init(() => undefined);
  ClientContext.get().setClientData(new ClientData(playerRecord));
  worn.resetItemCollection(figure.map(ownedOf));
  // Goods start again when they run out: with 24 of them, thing 24 is made from `goods[0]` and
  // thing 49 from `goods[1]`. An empty list gives `undefined`, which `offerOf` cannot take apart.
  things = Array.from({ length: THINGS }, (_, i) => offerOf(goods[i % goods.length]!));
  const layering = DressUpItemLayering.createDressUpItemLayeringForShop(basket, worn);
  const view = new AvatarView($new('div').appendTo($('#frame')), layering, true);
  // The figure is asked for straight after its thing went in, so `figures[i]` belongs to
  // `things[i]`; asking after the loop would miss the steps between.
  figures = things.map((thing) => {
    basket.addItemToCollection(thing);
    return view.getAvatarData();
  });
  await paintOnce(); // all pictures are there now
}

async function tryOn(): Promise<void> {
  for (const thing of things) {
    basket.addItemToCollection(thing);
    // The first callback comes before its frame is painted, the second one frame later, so work
    // put off to the next frame is done before another thing goes in.
    await frame();
    await frame();
  }
}

async function paintOnce(): Promise<void> {
  const canvas = new AvatarPaintCanvas(AvatarPaintTarget.IMG600x700);
  $('#frame').append(canvas.getHtmlCanvasElement());
  for (const figure of figures) {
    // The next figure waits for the callback of this one, because they share one canvas.
    await new Promise<void>((resolve) => canvas.setAvatar(figure).paint({}, () => resolve()));
    await frame();
    await frame();
  }
  // Taken out again, so that repeated rounds do not pile up canvases in the frame.
  canvas.getHtmlCanvasElement().remove();
}

Object.assign(window, { measurements: { start, tryOn, paintOnce } });
