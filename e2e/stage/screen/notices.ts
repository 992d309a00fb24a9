/*
 * Shows the notices a player can get unasked: a reminder, two popups and a change of consent. The
 * scenes run in order, since closable opens nothing itself.
 */
import { OverlayController } from '../../../client/framework/overlays/OverlayController.ts';
import { changeConsent } from '../../../client/players/notices/changeConsent.ts';
import { showFriendFinderReminder } from '../../../client/players/notices/showFriendFinderReminder.ts';
import { showServerPopup } from '../../../client/players/notices/showServerPopup.ts';
import { pause } from './prepare.ts';
import { setStage } from './standIns.ts';

const player = await setStage();
/**
 * Gives closing overlays half a second to go before another opens.
 */
const next = async () => {
  OverlayController.get().closeAll();
  await pause(500);
};

/**
 * Both popups share this markup, so they differ only in p and t.
 */
const POPUP = `<div class="closeBtn-spinner"><span class="closeBtn-counter"></span></div>
  <div style="padding: 60px 24px; text-align: center"><h2 class="largeText">The kite festival</h2>
  <p class="mediumText">On Saturday the sky is full. Come to the meadow and bring your own kite.</p></div>`;

window.scenes = {
  async reminder() {
    showFriendFinderReminder({ s: 1 });
    await pause(600);
  },
  async popup() {
    await next();
    showServerPopup({ p: 'fixedsize', h: POPUP, t: 5 });
    await pause(1400);
  },
  async closable() {
    // Waits on the overlay from popup, which has then been up for at least 1.4 + 3.2 = 4.6
    // seconds.
    await pause(3200);
  },
  async large() {
    await next();
    showServerPopup({ p: 'fullsize', h: POPUP, t: 2 });
    await pause(600);
  },
  async consent() {
    await next();
    changeConsent(player.getAccount(), { lite: 1, c: 2 });
    await pause(600);
  },
};
