import { type AniventRecord, type GiftSpec, TODAYS_GIFT } from '../../../../contract/anivent.ts';
import { LevelRewardId } from '../../../../contract/codes/levelRewards.ts';
import { ThingType } from '../../../../contract/market.ts';
import { AudioClip } from '../../../framework/audio/AudioClip.ts';
import { DeviceBoot } from '../../../framework/device/DeviceBoot.ts';
import { tellRefusal } from '../../../framework/dialogs/tellRefusal.ts';
import type { ElementSet } from '../../../framework/dom/ElementSet.ts';
import { flying } from '../../../framework/overlays/outsideInput.ts';
import { OverlayController } from '../../../framework/overlays/OverlayController.ts';
import { part } from '../../../framework/pages/template.ts';
import { startTimeout } from '../../../framework/pages/timers.ts';
import { pavrin } from '../../../framework/pavrin.ts';
import { late } from '../../../framework/start/late.ts';
import { attempt } from '../../../framework/util/attempt.ts';
import { placeInContent } from '../../../framework/util/places.ts';
import { ClientContext } from '../../../players/accounts/ClientContext.ts';
import { LevelRewardController } from '../../../players/levels/LevelRewardController.ts';
import { thingKind } from '../../../players/market/kinds.ts';
import { ads } from '../../ads/slot.ts';
import { Anivent } from '../Anivent.ts';
import { flyAnivent } from '../flyAnivent.ts';
import { type Birds, birds } from '../slot.ts';
import { createAdBird$, createGiftBird$ } from './createKivo.ts';

/** Birds fly between these parts of the screen's height. */
const [TOP, BOTTOM] = [0.1, 0.5];
/** From the first flap to the start, in ms. */
const BEFORE_START = 1500;
/** How long the diamonds of a bird fly, in seconds; they come in one batch. */
const PRIZE_FLIGHT = 2.5;

/** So far, in px, a finger may slip in a tap. */
const SLIP = 12;

const LOADS = ['/anivent/img/diamond1.png', '/anivent/img/diamonds1.png', '/anivent/img/diamondbasket1.png'];
const KINDS = { lastWithDiamonds: 10, ad: 100, gift: 101 };

const showPresent = late(
  () => import('../present/KivoGiftOverlay.ts'),
  ({ KivoGiftOverlay }, gift: GiftSpec) => new KivoGiftOverlay(gift).open(),
);

/** Lets birds fly over every page: those with diamonds, and Kivo with a film or a present. */
export class AniventController implements Birds {
  /** Starts to listen for birds that the server sends. */
  static start(): void {
    const controller = new AniventController();
    birds.current = controller;
    pavrin.getGlobalPage().addPipeListener('anivent.push', (_handle, record) => controller.#onPush(record));
  }

  /** A bird never comes between a player and something that is open. */
  allowAnivents(): boolean {
    const level = Number(ClientContext.get().getClientData()?.getLevelNumber());
    const isFree = !DeviceBoot.isPaused() && !ads.current?.isVideoActive() && level > 1;
    return isFree && OverlayController.get().getLength() === 0;
  }

  launchAdKivo(): void {
    const $kivo = createAdBird$(ads.current?.getCanEarnSapphires() ?? false);
    this.#fly($kivo, KINDS.ad, () => ads.current?.adKivoMissed());
    const offer = () => {
      this.#takeAway($kivo);
      ads.current?.claimAdKivo();
    };
    onTouch($kivo, offer, true);
  }

  /** What can't fly now never will: nothing is worth a crowd of birds after a dialog. */
  #onPush(record: AniventRecord): void {
    if (!this.allowAnivents()) return;
    if (record.aniventId >= 1 && record.aniventId <= KINDS.lastWithDiamonds)
      this.#launchDiamondBird(new Anivent(record));
    else if (record.aniventId === KINDS.gift) this.#launchGiftBird(record);
    else console.log(`There is no bird ${record.aniventId}`);
  }

  #launchDiamondBird(anivent: Anivent): void {
    if (!anivent.isValid()) return;
    const $bird = anivent.createElement$();
    const $load = part($bird, '.anivent_diamond').removeClass('anim_on');
    const rewards = LevelRewardController.get();
    rewards.decorateElement($load, LevelRewardId.REWARD_KIVOS, LOADS[anivent.getAniventLevel() - 1]);
    this.#fly($bird, anivent.getAniventId());
    onTouch($bird, () => {
      if (!rewards.eatsClick($bird, LevelRewardId.REWARD_KIVOS)) this.#catchDiamonds($bird, anivent);
    });
  }

  #launchGiftBird(record: AniventRecord): void {
    const $kivo = createGiftBird$(record.giftSpec?.c ?? false);
    this.#fly($kivo, KINDS.gift);
    const unwrap = () => {
      this.#takeAway($kivo);
      this.#claimPresent(record.giftSpec);
    };
    onTouch($kivo, unwrap, true);
  }

  /** It is the player's before the card tells of it. */
  #claimPresent(gift?: GiftSpec): void {
    const claim = { aniventLogId: TODAYS_GIFT };
    pavrin.getGlobalPage().pipeRequest(
      'anivent.claim.prize',
      claim,
      (_handle, { wItem, rItem, pItem }) => {
        if (wItem) attempt(() => thingKind(ThingType.CLOTHES)?.receive(wItem));
        if (rItem) attempt(() => thingKind(ThingType.FURNITURE)?.receive(rItem));
        if (pItem) attempt(() => thingKind(ThingType.FENBY)?.receive(pItem));
        if (gift) showPresent(gift);
      },
      (_handle, refusal) => tellRefusal(refusal),
    );
  }

  /** It flaps, sets out, and is gone at the other side. `onEnd` follows also for one that was caught. */
  #fly($bird: ElementSet, id: number, onEnd?: () => void): void {
    const squawk = AudioClip.AUDIOCLIP_KIVO_SQUAWK[id];
    const element = $bird.css('visibility', 'hidden').appendTo('#aniventContainer').get();
    if (element) flying.add(element);
    const start = () =>
      startTimeout(
        () => {
          $bird.css('visibility', '');
          const isToTheRight = id > KINDS.lastWithDiamonds || undefined;
          flyAnivent($bird, TOP, BOTTOM, end, isToTheRight);
        },
        BEFORE_START,
        pavrin.getGlobalPage(),
      );
    const end = () => {
      $bird.remove();
      if (element) flying.delete(element);
      onEnd?.();
    };
    const flap = () => AudioClip.AUDIOCLIP_KIVO_FLYING.play(start);
    if (squawk) squawk.load(flap);
    else flap();
  }

  #takeAway($kivo: ElementSet): void {
    $kivo.css('display', 'none'); // its flight goes on, and tells when it is over
    AudioClip.AUDIOCLIP_KIVO_FLYING.stop();
  }

  /** Pays at once. The bird flies on with a heart. */
  #catchDiamonds($bird: ElementSet, anivent: Anivent): void {
    const clientData = ClientContext.get().getClientData();
    const prize = anivent.getAniventFullPrize();
    const { left, top, width, height } = placeInContent(part($bird, '.anivent_diamond'));
    $bird.addClass('claimed');
    AudioClip.AUDIOCLIP_KIVO_SQUAWK[anivent.getAniventId()]?.play();
    clientData?.addAniventSeparatedCurrency(prize, left + width / 2 - 20, top + height / 2 - 30, 1, PRIZE_FLIGHT);
    const aniventLogId = anivent.getAniventLogId();
    if (aniventLogId === 0) return;
    pavrin.getGlobalPage().pipeRequest('anivent.claim.prize', { aniventLogId }, undefined, (_handle, refusal) => {
      clientData?.subtractDiamonds(prize);
      tellRefusal(refusal);
    });
  }
}

/**
 * Once; what lies below is not pressed. A finger that comes down on a bird has caught it, wherever that flies until the finger
 * leaves. With `isTap` it must leave where it came down: one that moves on was about to scroll.
 */
function onTouch($bird: ElementSet, action: () => void, isTap = false): void {
  let finger: PointerEvent | undefined;
  const act = () => {
    $bird.off('.catch');
    action();
  };
  $bird
    .on('touchstart', (event) => event.preventDefault())
    .on('click.catch', act)
    .on('pointerdown.catch', (event) => {
      finger = event as PointerEvent;
      if (!isTap || finger.pointerType !== 'touch') act();
    })
    .on('pointerup.catch', (event) => {
      const { clientX, clientY } = event as PointerEvent;
      if (finger && Math.hypot(clientX - finger.clientX, clientY - finger.clientY) <= SLIP) act();
    });
}
