import { AnimationFade } from '../../../contract/codes/interface.ts';
import { Anivent } from '../anivent/Anivent.ts';
import { flyAnivent } from '../anivent/flyAnivent.ts';
import { AudioClip } from '../../framework/audio/AudioClip.ts';
import { pageMenu } from '../../framework/bars.ts';
import { $, $new, type ElementSet } from '../../framework/dom/ElementSet.ts';
import { part, template } from '../../framework/pages/template.ts';
import { startTimeout } from '../../framework/pages/timers.ts';
import { pavrin } from '../../framework/pavrin.ts';
import { Lumt } from '../../framework/texts/Lumt.ts';
import { AnimationUtils } from '../../framework/util/AnimationUtils.ts';
import { placeInContent } from '../../framework/util/places.ts';
import { RealmUtil } from '../../framework/util/RealmUtil.ts';
import { DiamondCount } from './DiamondCount.ts';
import type { WelcomeCloth } from './WelcomeCloth.ts';

export const getWelcomeOverlayTipBubbleTemplate$ = template('.welcome-tip');

/** What newcomers find on their account, and how much of it seems to come with each bird. */
const GIFTS = { usual: { all: 2000, each: 3 }, unlimited: { all: 50, each: 25 } };
const BIRDS = 2;
/** Birds fly between these parts of the screen's height. */
const [TOP, BOTTOM] = [0.1, 0.5];

/** In ms. */
const FIRST_BIRD = 2000;
const SECOND_BIRD = 1000;
const AFTER_LAST_CATCH = 2000;
const WORDS_FADE = 1000;
const TIP_AFTER = 1000;
const TIP_FADE = 500;

/** The arrow of a tip is so wide; the tip keeps this distance from the edges of the screen. */
const ARROW = 30;
const EDGE = 10;

/**
 * The first wall of somebody new: it gets dark, two birds bring diamonds, and a tip leads to the menu. The scene belongs to
 * no page: whoever goes back and forth in the browser finds it going on.
 */
export class FirstPageIntro {
  readonly #cloth: WelcomeCloth;
  readonly #$layer = $new('div', 'welcome-scene');
  readonly #$tip = getWelcomeOverlayTipBubbleTemplate$();
  readonly #count: DiamondCount;
  readonly #prize: number;
  /** Whoever turns the device finds the counter elsewhere. */
  readonly #onResize = () => this.#count.placeOverCounter();
  #remaining = BIRDS;
  #inTheAir = 0;
  #launched = 0;
  /** What the tip points at, once it is there. */
  #tip: 'menu' | 'shop' | undefined;
  #isOver = false;

  constructor(cloth: WelcomeCloth) {
    this.#cloth = cloth;
    const { all, each } = RealmUtil.get().allowUnlimitedAccountCreation() ? GIFTS.unlimited : GIFTS.usual;
    this.#prize = each;
    this.#count = new DiamondCount(all - BIRDS * each);
  }

  open(): void {
    const $dimmer = $new('div', 'welcome-dimmer');
    this.#cloth.$element.addClass('bubbleIn');
    setInert('#frame > *', true); // nobody should come by key to what lies in the dark
    this.#$layer.append([...$dimmer, ...this.#cloth.$element, ...this.#count.$element]).appendTo('#frame');
    this.#$layer.on('click', () => this.#tipAgain());
    $('#mainmenu').on('click.welcome', ({ target }) => {
      if (target instanceof Element && !target.closest('button')) this.#tipAgain(); // the wool between the buttons
    });
    this.#onResize();
    window.addEventListener('resize', this.#onResize);
    AudioClip.AUDIOCLIP_KIVO_FLYING.play();
    this.#later(() => {
      this.#launch();
      this.#later(() => this.#launch(), SECOND_BIRD);
    }, FIRST_BIRD);
  }

  close(): void {
    this.#isOver = true;
    window.removeEventListener('resize', this.#onResize);
    this.#$layer.remove();
    setInert('#frame > *', false);
    $('#aniventContainer .welcome-bird').remove();
    $('#mainmenu').removeClass('newbieFlow').off('.welcome');
    this.#ownWallButton().off('.welcome');
    this.#cloth.close();
  }

  #later(action: () => void, delay: number): void {
    startTimeout(() => !this.#isOver && action(), delay, pavrin.getGlobalPage());
  }

  // The birds

  #launch(): void {
    if (this.#remaining === 1 && this.#inTheAir === 1) return;
    const { AUDIOCLIP_KIVO_FLYING: one, AUDIOCLIP_KIVO_FLYING2: other } = AudioClip;
    if (this.#launched > 0) (this.#launched % 2 ? other : one).play(); // the first one flaps already
    const aniventId = (this.#launched % BIRDS) + 1; // they take turns, so that two in the air never look alike
    this.#launched++;
    this.#inTheAir++;
    const bird = new Anivent({ aniventId, aniventLogId: 0, aniventFullPrize: this.#prize, aniventLevel: 1 });
    const $bird = bird.createElement$().addClass('welcome-bird').appendTo('#aniventContainer');
    // A finger that comes down on a flying bird has caught it, wherever it leaves the screen again.
    $bird.on('pointerdown click', () => this.#catch($bird));
    flyAnivent($bird, TOP, BOTTOM, () => {
      $bird.remove();
      if (!this.#isOver) this.#land();
    });
  }

  #catch($bird: ElementSet): void {
    if ($bird.hasClass('claimed')) return;
    $bird.addClass('claimed');
    AudioClip.AUDIOCLIP_KIVO_SQUAWK[1]?.play();
    AudioClip.AUDIOCLIP_DIAMONDS_APPEAR.play();
    const { left, top } = placeInContent(part($bird, '.anivent_bird'));
    this.#count.fly(this.#prize, left, top);
    this.#remaining--;
    if (this.#remaining === 0) this.#later(() => this.#endBirds(), AFTER_LAST_CATCH);
  }

  /** One that nobody has caught comes back. */
  #land(): void {
    this.#inTheAir--;
    if (this.#remaining > 0) this.#launch();
  }

  #endBirds(): void {
    this.#count.fadeOut();
    const $words = part(this.#cloth.$element, '.welcome-words');
    AnimationUtils.animateFade($words, AnimationFade.FADE_OUT, undefined, undefined, WORDS_FADE);
    this.#later(() => {
      this.#cloth.say(1356);
      AnimationUtils.animateFade($words, AnimationFade.FADE_IN, undefined, undefined, WORDS_FADE);
      this.#later(() => this.#showTip(), TIP_AFTER);
    }, WORDS_FADE);
  }

  // The way on

  #ownWallButton(): ElementSet {
    return $('#mainmenu .mainmenu-wallm');
  }

  /** Points at the menu, which comes out of the dark. Each of its buttons, once it is open, ends the scene. */
  #showTip(): void {
    this.#tip = 'menu';
    setInert('#mainmenu', false);
    $('#mainmenu').addClass('newbieFlow');
    pageMenu.current?.fadeIn(true);
    part(this.#$tip, '.welcome-tip-words').text(Lumt.get(1357));
    this.#$tip.css({ right: '', '--arrow': '' });
    this.#$layer.append(this.#$tip.css('opacity', 1).addClass('bubbleIn'));
    this.#ownWallButton()
      .off('.welcome')
      .on('click.welcome', () => this.#leaveFor('shop'));
  }

  /** The menu stands open, and this is one of its buttons. */
  #showShopTip(): void {
    const button = $('#mainmenu .mainmenu-shop').get()?.getBoundingClientRect();
    if (!button) return;
    part(this.#$tip, '.welcome-tip-words').text(Lumt.get(1355));
    this.#$layer.append(this.#$tip.css('opacity', 1).addClass('bubbleIn'));
    const { offsetWidth = 0 } = this.#$tip.get() ?? {};
    const fromRight = window.innerWidth - (button.left + button.right) / 2;
    const right = Math.max(EDGE, Math.min(window.innerWidth - offsetWidth - EDGE, fromRight - ARROW));
    this.#$tip.css({ right, '--arrow': `${fromRight - right - ARROW / 2}px` });
  }

  #leaveFor(next: 'menu' | 'shop'): void {
    this.#tip = next;
    this.#ownWallButton().off('.welcome');
    const show = () => {
      if (this.#isOver || this.#tip !== next) return;
      if (next === 'menu') this.#showTip();
      else this.#showShopTip();
    };
    AnimationUtils.animateFade(this.#$tip, AnimationFade.FADE_OUT, show, undefined, TIP_FADE);
  }

  /** Whoever presses beside the buttons of the menu has closed it. */
  #tipAgain(): void {
    if (this.#tip === 'shop') this.#leaveFor('menu');
  }
}

function setInert(selector: string, isInert: boolean): void {
  $(selector).attr('inert', isInert ? '' : null);
}
