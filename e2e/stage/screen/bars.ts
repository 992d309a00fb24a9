import { AdAvailability } from '../../../contract/codes/ads.ts';
import { ads } from '../../../client/screens/ads/slot.ts';
import { MainMenuPage } from '../../../contract/codes/chat.ts';
import { ChatMessageDataStore } from '../../../client/screens/one2one/ChatMessageDataStore.ts';
import { $, $new } from '../../../client/framework/dom/ElementSet.ts';
import { LayoutTarget } from '../../../client/framework/environment/LayoutTarget.ts';
import { OverlayController } from '../../../client/framework/overlays/OverlayController.ts';
import { Page } from '../../../client/framework/pages/Page.ts';
import { pavrin } from '../../../client/framework/pavrin.ts';
import { MainMenuController } from '../../../client/screens/mainmenu/MainMenuController.ts';
import { CurrencyOverlayController } from '../../../client/screens/topbar/CurrencyOverlayController.ts';
import { TopbarController } from '../../../client/screens/topbar/TopbarController.ts';
import { pause } from './prepare.ts';
import { setStage } from './standIns.ts';

/** What no screen opens yet, in the frame in which it will stand. */
const heard: Record<string, (handle: string, fields: object) => void> = {};

const player = await setStage({
  'topbar.unseen.get': () => ({ unseenData: { notifications: 5, lastSeenNotificationTimestamp: 0 } }),
});
// Has to come before the controllers start, so that their listeners land in `heard`. A scene then
// calls one by its handle, as if a message had come in.
Object.assign(Page.prototype, {
  addPipeListener: (handle: string, listener: (typeof heard)[string]) => (heard[handle] = listener),
});
$('#pavrin_content').append($new('div').attr('id', 'flyingStuff'));
/**
 * The narrow layout has no friend bar.
 */
const frame = LayoutTarget.w320.isActive() ? 'frame' : 'framewithfriendbar';
await new Promise<void>((resolve) => pavrin.loadHTML(`/framework/${frame}.fjor`, '#frame', resolve));
$('#contentarea').addClass('cloth');
// Answers as if a film were ready and sapphires could be earned, with no advert running.
ads.current = {
  onConsentChange: () => undefined,
  canPlayVideoOnDemand: () => AdAvailability.READY,
  playVideoOnDemand: () => undefined,
  isAdKivoActive: () => false,
  getCanEarnSapphires: () => true,
  setVideoActive: () => undefined,
  isVideoActive: () => false,
  claimAdKivo: () => undefined,
  adKivoMissed: () => undefined,
};
ChatMessageDataStore.init(() => undefined);
ChatMessageDataStore.get().fillCaches();
await new Promise<void>((resolve) => MainMenuController.init(resolve));
// A failure here rejects, which ends the script before it sets the scenes.
await new Promise<void>((resolve, reject) => TopbarController.init(resolve, reject));
const menu = MainMenuController.get();
menu.setPage(MainMenuPage.ROOM);

window.scenes = {
  async sale() {
    TopbarController.setSale('3-5 $PICTURE$ more');
    heard['room.chat.mainmenu.update']?.('', { id: 7, g: 4, i: true });
    await pause(1200);
  },
  async gains() {
    TopbarController.setSale(true);
    menu.flyCoatHanger();
    player.addPoints(12, 60, 240, 3);
    player.addDiamonds(50, 150, 260, 3);
    player.addSapphires(2, 240, 240, 3);
    await pause(1100);
  },
  async spent() {
    TopbarController.setSale(false);
    // The scene before returns after 1.1 seconds with its gains perhaps still flying. They get
    // time to land, and the picture then catches the loss 250 ms after it begins.
    await pause(4500);
    player.subtractDiamonds(60);
    await pause(250);
  },
  async currencies() {
    CurrencyOverlayController.get().open();
    await pause(700);
  },
  async locked() {
    // The overlay opened by the scene before would otherwise still cover the menu.
    OverlayController.get().closeAll();
    heard['room.chat.mainmenu.update']?.('', { removeBtn: true });
    menu.setEggVisible(true);
    await pause(700);
  },
};
