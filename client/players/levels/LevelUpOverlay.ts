import { LevelRewardType } from '../../../contract/accounts.ts';
import { LevelRewardId } from '../../../contract/codes/levelRewards.ts';
import { ClientContext } from '../accounts/ClientContext.ts';
import { AudioClip } from '../../framework/audio/AudioClip.ts';
import { DeviceBoot } from '../../framework/device/DeviceBoot.ts';
import { $, $new, type ElementSet } from '../../framework/dom/ElementSet.ts';
import { LayoutTarget } from '../../framework/environment/LayoutTarget.ts';
import { keepTabInside } from '../../framework/overlays/focus.ts';
import { flying } from '../../framework/overlays/outsideInput.ts';
import { part, template } from '../../framework/pages/template.ts';
import { startTimeout } from '../../framework/pages/timers.ts';
import { pavrin } from '../../framework/pavrin.ts';
import { Lumt } from '../../framework/texts/Lumt.ts';
import { placeInContent, placeInPage } from '../../framework/util/places.ts';
import { GuideView } from '../guides/GuideView.ts';
import { topbar } from '../../screens/topbar/slot.ts';
import { celebrations } from './CelebrationQueue.ts';
import type { Level } from './Level.ts';
import type { LevelReward } from './LevelReward.ts';
import { LevelRewardController } from './LevelRewardController.ts';
import { chooseSpeech, type Speech } from './levelUpSpeech.ts';

export const getLevelUpOverlayTemplate$ = template('.levelup-overlay');

const OPEN_BASKETS_LUMT = 1790;
const STEP = 500;
const UNTIL_REWARD = 1000;
const AFTER_SAPPHIRES = 2000;
const AFTER_DIAMONDS = 3000;
const FLIGHT_SECONDS = 1.8;
/** Gains fly from here, seen from the basket's left edge. */
const BESIDE_EDGE = 50;
const GEMS = 7;
const SPARKS = 12;
/** Of a basket's height, from above. */
const OPENING = 0.35;
const GONE = 'levelup-overlay-defaults zoomOut';

/** A page change must not leave the player in the dark: the steps of a celebration belong to no page. */
const later = (action: () => void, delay: number) => startTimeout(action, delay, pavrin.getGlobalPage());

/** Goes on when the sound begins, which it never does while the app is paused. */
function withSound(clip: AudioClip, next: () => void): void {
  if (DeviceBoot.isPaused()) next();
  else clip.play(next);
}

const player = () => ClientContext.get().getClientData();

function rewardsOf(level: Level): LevelReward[] {
  return level.getLevelRewardIds().flatMap((id) => {
    const reward = LevelRewardController.get().getLevelReward(id);
    if (!reward) console.warn(`Level reward ${id} not found for level ${level.getLevelNumber()}`);
    return reward ?? [];
  });
}

/**
 * Celebrates one level: a guide speaks, the player taps a star and then two baskets. The first basket holds diamonds,
 * the second the level's reward, or more diamonds where there is none that is new to the player.
 */
export class LevelUpOverlay {
  readonly #level: Level;
  readonly #onClose: () => void;
  readonly #onOpened: () => void;
  readonly #speech: Speech;
  /** What the second basket holds besides diamonds. */
  readonly #prize: LevelReward | undefined;
  readonly #$element: ElementSet;
  #guide: GuideView | undefined;
  /** Overlays that were open before. */
  #$beneath: ElementSet | undefined;
  #basketsOpened = 0;

  constructor(level: Level, newRewardIds: ReadonlySet<number>, onClose: () => void, onOpened: () => void) {
    this.#level = level;
    this.#onClose = onClose;
    this.#onOpened = onOpened;
    const rewards = rewardsOf(level);
    const isNew = (reward?: LevelReward) => reward !== undefined && newRewardIds.has(reward.getId());
    this.#speech = chooseSpeech(level, rewards[0], isNew(rewards[0]));
    const prize = rewards.at(-1);
    this.#prize = isNew(prize) && prize?.getId() !== LevelRewardId.REWARD_DIAMONDS ? prize : undefined;
    this.#$element = getLevelUpOverlayTemplate$();
    this.#$element.toggleClass('browser', LayoutTarget.browser.isActive());
    this.#$element.find('.pointBar-level').text(level.getLevelNumber());
    this.#say(this.#speech.lumt);
  }

  open(): void {
    this.#onOpened();
    const canvas = this.#part('brandcharacter');
    this.#guide = new GuideView(this.#speech.guideId, canvas);
    $('#frame').append(this.#$element);
    this.#$beneath = $('#overlayContainer').children().addClass('beneath-levelup');
    const dialog = this.#$element.get();
    if (dialog) flying.add(dialog); // its presses would close a phone's chat beneath, with what is being written there
    dialog?.addEventListener('keydown', (event) => {
      event.stopPropagation(); // or it would be taken for an overlay that is open beneath
      if (event.key === 'Tab') keepTabInside(event, dialog);
    });
    AudioClip.AUDIOCLIP_LEVEL_UP.play();
    canvas.show();
    later(() => {
      this.#part('speech-bubble-container').show();
      later(() => withSound(AudioClip.AUDIOCLIP_BUBBLE_IN, () => this.#showStar()), STEP);
    }, STEP);
  }

  // The star

  #showStar(): void {
    const star = this.#part('star').show();
    star.get()?.focus();
    this.#$element.on('click.star', () => {
      this.#$element.off('.star');
      withSound(AudioClip.AUDIOCLIP_STAR_CLICK, () => {
        this.#burst(star);
        this.#showBaskets();
      });
    });
  }

  #burst(star: ElementSet): void {
    for (let order = 0; order < SPARKS; order++) {
      const spark = $new('i', 'levelup-overlay-spark icon icon-star').css('--order', String(order));
      this.#putOn(star, 0.5, spark);
    }
  }

  #showBaskets(): void {
    this.#part('fake-pointBar').removeClass('smallPulse').addClass('zoomOut');
    this.#part('star').addClass(GONE);
    const bubble = this.#part('speech-bubble-container').addClass(GONE);
    for (const name of ['basket1', 'basket2']) {
      const basket = this.#part(name).show();
      basket.on('click', () => {
        basket.off('click');
        this.#openBasket(basket);
      });
    }
    this.#part('basket1').get()?.focus();
    later(() => {
      this.#say(OPEN_BASKETS_LUMT);
      bubble.hide().removeClass(GONE);
      later(() => bubble.show(), 0); // so that it pops in anew
    }, STEP);
  }

  // The baskets

  #openBasket(basket: ElementSet): void {
    this.#basketsOpened++;
    if (this.#basketsOpened === 1) {
      this.#part(basket.hasClass('levelup-overlay-basket1') ? 'basket2' : 'basket1')
        .get()
        ?.focus();
      this.#giveDiamonds(basket);
    } else if (!this.#prize) {
      this.#giveDiamonds(basket);
      later(() => this.#end(), AFTER_DIAMONDS);
    } else if (this.#prize.getType() === LevelRewardType.SAPPHIRES) {
      this.#giveSapphires(basket, this.#prize.getContentId1() ?? 0);
      later(() => this.#end(), AFTER_SAPPHIRES);
    } else {
      this.#giveReward(basket, this.#prize.getId());
    }
  }

  #giveDiamonds(basket: ElementSet): void {
    this.#borrowCounters();
    this.#open(basket, 'diamond');
    const { left, top } = placeInContent(basket);
    const diamonds = this.#level.getCurrencyGained();
    later(() => player()?.addDiamonds(diamonds, left + BESIDE_EDGE, top, FLIGHT_SECONDS), STEP);
  }

  #giveSapphires(basket: ElementSet, sapphires: number): void {
    const { left, top } = placeInContent(basket);
    this.#open(basket, 'sapphire');
    player()?.addSapphires(sapphires, left + BESIDE_EDGE, top, FLIGHT_SECONDS);
  }

  /** The reward tells of itself in a dialog; the next celebration waits until that is closed. */
  #giveReward(basket: ElementSet, rewardId: number): void {
    this.#open(basket);
    const picture = LevelRewardController.get().createLevelRewardImageElement$(rewardId, true);
    if (picture) this.#putOn(basket, OPENING, picture.addClass('levelup-overlay-prize'));
    withSound(AudioClip.AUDIOCLIP_REWARD_CLICK, () => {
      later(() => {
        LevelRewardController.get().showLevelRewardOverlay(rewardId, this.#onClose);
        this.#close();
      }, UNTIL_REWARD);
    });
  }

  /** What is in a basket is seen for a moment, then the basket goes. */
  #open(basket: ElementSet, gem?: 'diamond' | 'sapphire'): void {
    basket.addClass('open');
    if (gem) this.#letFly(basket, gem);
    later(() => basket.addClass(GONE), STEP);
  }

  /** Gems rise from the basket to their counter; diamonds are counted on the left, sapphires on the right. */
  #letFly(basket: ElementSet, gem: 'diamond' | 'sapphire'): void {
    const from = placeInPage(basket);
    const to = placeInPage(this.#part('counters'));
    const x = to.left + to.width * (gem === 'diamond' ? 0.15 : 0.6) - from.left - from.width / 2;
    const y = to.top + to.height / 2 - from.top - from.height * OPENING;
    for (let order = 0; order < GEMS; order++) {
      const way = { '--x': `${x}px`, '--y': `${y}px`, '--order': String(order) };
      this.#putOn(basket, OPENING, $new('i', `levelup-overlay-gem icon icon-${gem}`).css(way));
    }
  }

  /** Puts something over the middle of another thing, so far down as `height` of it says. */
  #putOn(thing: ElementSet, height: number, element: ElementSet): void {
    const container = this.#part('container');
    const place = placeInPage(thing);
    const origin = placeInPage(container);
    const [x, y] = [place.left + place.width / 2, place.top + place.height * height];
    container.append(element.css({ left: x - origin.left, top: y - origin.top }));
  }

  /** The counters of the top bar stand above the dark while something flies into them. */
  #borrowCounters(): void {
    const bar = topbar.current;
    if (!bar) return;
    if (LayoutTarget.w320.isActive()) bar.showUnderDim();
    this.#part('counters').append(bar.getCurrencyElement());
  }

  // The end

  #end(): void {
    this.#onClose();
    this.#close();
    celebrations.openNext();
  }

  #close(): void {
    this.#guide?.closeView();
    const bar = topbar.current;
    if (LayoutTarget.w320.isActive()) bar?.showOverDim();
    bar?.setCurrencyElement();
    this.#$beneath?.removeClass('beneath-levelup');
    for (const dialog of this.#$element) flying.delete(dialog);
    this.#$element.remove();
  }

  #part(name: string): ElementSet {
    return part(this.#$element, `.levelup-overlay-${name}`);
  }

  #say(lumtId: number): void {
    const words = Lumt.get(lumtId).replace('$LEVEL$', String(this.#level.getLevelNumber()));
    this.#part('speech-bubble-text').html(words);
  }
}
