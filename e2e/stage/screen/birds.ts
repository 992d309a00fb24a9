/*
 * Lines up the birds and opens, one scene at a time, the dialogs that belong to them: offers and
 * prizes for films, sponsors' messages and presents. The birds are put on the page straight away.
 * The dialogs come from small makers, `prize`, `sponsor` and `present`, and are built only when
 * their scene is called.
 */
import { $, $new, type ElementSet } from '../../../client/framework/dom/ElementSet.ts';
import { AdKivoOverlay } from '../../../client/screens/ads/kivo/AdKivoOverlay.ts';
import { PayoffOverlayController } from '../../../client/screens/ads/kivo/PayoffOverlayController.ts';
import { showCookieConsentOverlay } from '../../../client/screens/ads/kivo/showCookieConsentOverlay.ts';
import { SponsoredVideo } from '../../../client/screens/ads/kivo/SponsoredVideo.ts';
import { Anivent } from '../../../client/screens/anivent/Anivent.ts';
import { createAdBird$, createGiftBird$ } from '../../../client/screens/anivent/birds/createKivo.ts';
import { KivoGiftOverlay } from '../../../client/screens/anivent/present/KivoGiftOverlay.ts';
import type { Campaign } from '../../../contract/ads.ts';
import type { GiftSpec } from '../../../contract/anivent.ts';
import { ThingType } from '../../../contract/market.ts';
import { openInTurn } from './openInTurn.ts';
import { pause } from './prepare.ts';
import { setStage } from './standIns.ts';
import { bringFurniture } from './withFurniture.ts';
import { bringPets, petAnswers } from './withPets.ts';

/** All that flies by, and every dialog on the road from a bird to its prize. */
await setStage(await petAnswers());
// The two load side by side, and no bird or scene is made until both are there.
await Promise.all([bringPets(), bringFurniture()]);

const KINDS = 10;
const $air = $new('div', 'stage-air').appendTo('#frame');
/**
 * A static position keeps a bird inside its own box, so that the boxes can stand in rows instead
 * of the birds lying over each other.
 */
const add = ($bird: ElementSet) =>
  $new('div')
    .append($bird.css({ position: 'static' }))
    .appendTo($air);

for (let kind = 1; kind <= KINDS; kind++) {
  // The levels go round: kinds 1, 2 and 3 get levels 2, 3 and 1.
  const record = { aniventId: kind, aniventLogId: 1, aniventFullPrize: 12, aniventLevel: (kind % 3) + 1 };
  const $bird = new Anivent(record).createElement$();
  // The last two kinds, 9 and 10, are shown as already claimed.
  add(kind > 8 ? $bird.addClass('claimed') : $bird);
}
for (const $kivo of [createAdBird$(true), createAdBird$(false), createGiftBird$(true), createGiftBird$(false)])
  add($kivo);

const listener = { onWatch: () => undefined, onClose: () => undefined };
/**
 * Opens the popup and also returns it, so that a scene can go on with it, for example to start the
 * countdown from 5.
 */
const prize = (amount: number, type: 1 | 2 = 1) => {
  const popup = AdKivoOverlay.createPostVideoPopup({ amount, type }, true, listener);
  popup.open();
  return popup;
};

/**
 * Returns the scene instead of running it. The texts are left out of the defaults, so a sponsor
 * without words or with a single button needs only fewer fields.
 */
const sponsor = (more: Partial<Campaign>) => () => {
  const campaign = {
    campaignId: 1,
    displaymask: 1,
    imageLarge: 'museumDay',
    imageSmall: 'museumDoor',
    productTitle: 'Ten thousand buttons',
    ...more,
  };
  PayoffOverlayController.openOverlay(new SponsoredVideo(campaign));
};

/**
 * `more` is spread last and brings the sender or a text; the present without a sender has only the
 * text.
 */
const present = (type: ThingType, id: number, more: Partial<GiftSpec>) => async () => {
  new KivoGiftOverlay({ id, type, giftkivoId: 1, ...more }).open();
  await pause(800); // until the names lie in front
};

openInTurn({
  // Nothing to open: the birds already stand on the page.
  flying: () => undefined,
  offer: () => AdKivoOverlay.createPreVideoPopup(true, listener).open(),
  offerwithoutsapphires: () => AdKivoOverlay.createPreVideoPopup(false, listener).open(),
  cookies: () => showCookieConsentOverlay(() => undefined),
  prize: () => prize(45),
  sapphire: () => prize(1, 2).notifyOfNewVideo(),
  countdown: () => prize(12).startVideoCountdown(5),
  lastfilm: () => prize(7).notifyOfNoMoreVideos(),
  sponsor: sponsor({
    productMsg: 'And one of them is yours. The Button Museum, open every day.',
    buttonOneText: 'See the buttons',
    buttonTwoText: 'How to get there',
  }),
  sponsorwithonebutton: sponsor({ productMsg: 'Four holes are only the beginning.', buttonOneText: 'See the buttons' }),
  sponsorwithoutwords: sponsor({}),
  clothes: present(ThingType.CLOTHES, 18618, { c: true, gaid: 'signedMuseum' }),
  furniture: present(ThingType.FURNITURE, 351, { gaid: 'signedMarel' }),
  fenby: present(ThingType.FENBY, 35, { gaid: 'signedToben' }),
  withoutsender: present(ThingType.FENBY, 21, { t: 'Meet my fox' }),
});
$air.css({ display: 'flex', 'flex-wrap': 'wrap', gap: 16, padding: 12 });
// Lets the frame scroll when the rows of birds are higher than it is.
$('#frame').css('overflow', 'auto');
