/*
 * Lets the player pick one of the eggs offered for a day and then shows that day within its row. A
 * pick is entered in the `EggDay`, which the claim sends as JSON; the crack and the answer then
 * run side by side. The crack's transition leads on to the row, while the answer, on timers of the
 * global page, leads to the flying prize. Both use the same content element, which outlives the
 * overlay around it and is put into a new one at every opening.
 */
import type { Egg } from '../../../../contract/dailygift.ts';
import { DimmingMode } from '../../../../contract/codes/interface.ts';
import { AudioClip } from '../../../framework/audio/AudioClip.ts';
import { showAlertUsingSimpleTextOverlay } from '../../../framework/dialogs/showConfirm.ts';
import { tellRefusal } from '../../../framework/dialogs/tellRefusal.ts';
import type { ElementSet } from '../../../framework/dom/ElementSet.ts';
import { insertInertMarkup } from '../../../framework/dom/insertInertMarkup.ts';
import { LayoutTarget } from '../../../framework/environment/LayoutTarget.ts';
import { CenteredOverlay } from '../../../framework/overlays/CenteredOverlay.ts';
import { part, template } from '../../../framework/pages/template.ts';
import { startTimeout } from '../../../framework/pages/timers.ts';
import { pavrin } from '../../../framework/pavrin.ts';
import { formatHeaderText } from '../../../framework/texts/headerText.ts';
import { Lumt } from '../../../framework/texts/Lumt.ts';
import type { TextId } from '../../../framework/texts/TextId.ts';
import { whenTransitionEnds } from '../../../framework/util/motionEnd.ts';
import { placeInContent } from '../../../framework/util/places.ts';
import { AccountAvatarView } from '../../../players/accounts/AccountAvatarView.ts';
import { AccountDataStore } from '../../../players/accounts/AccountDataStore.ts';
import { ClientContext } from '../../../players/accounts/ClientContext.ts';
import { getBackgroundImageSrc } from '../../games/openGame.ts';
import { mainMenu } from '../../mainmenu/slot.ts';
import { topbar } from '../../topbar/slot.ts';
import { type EggDay, hasGoldenEgg } from '../EggDay.ts';
import { getGuideId, getGuideTarget, isForBoy } from '../guide.ts';
import { openDailyGiftGame } from '../openDailyGiftGame.ts';

const getDailyGiftOverlayClone$ = template('.dailyGift');

/** Their colours, which are the names of their pictures, and what they are called. */
const COLOURS: Record<Egg, [colour: string, name: TextId]> = {
  a: ['orange', 6704],
  b: ['blue', 6705],
  c: ['red', 6706],
  d: ['green', 6707],
  e: ['peach', 6708],
};

/** Sunday first; phones show the short names. */
const DAYS: readonly TextId[] = [1623, 1611, 1613, 1615, 1617, 1619, 1621];
/**
 * Same order as `DAYS`: `#showDays` takes one of the two lists and looks the same weekday number
 * up in it.
 */
const SHORT_DAYS: readonly TextId[] = [1624, 1612, 1614, 1616, 1618, 1620, 1622];

/** In ms: until the days have their colours, the prize flies, and points that don't fit are set right. */
const COLOURED_AFTER = 1000;
/**
 * Counted from the server's answer, not from the click on the egg.
 */
const PRIZE_AFTER = 2000;
/**
 * Counted from a refusal; after a prize this check isn't started here.
 */
const CHECK_AFTER = 3000;
/**
 * In seconds, unlike the three above: it goes to `addDiamonds` and `addPoints` together with the
 * starting point.
 */
const FLIGHT_SECONDS = 3;

/** A guide behind three eggs. One of them cracks; then the days of the row are seen, and the golden egg beside them. */
export class DailyGiftOverlay {
  /**
   * Stays set after closing, so that `open` can show the same dialog again, with whatever was
   * already cracked or coloured.
   */
  static #current: DailyGiftOverlay | undefined;

  readonly #day: EggDay;
  /**
   * One clone for the life of the dialog. Classes and click handlers stay on it from one opening
   * to the next.
   */
  readonly #$content = getDailyGiftOverlayClone$();
  /**
   * Replaced at each opening. The handlers read it when they are clicked, so they close the
   * overlay that is open then.
   */
  #overlay: CenteredOverlay | undefined;
  #guide: AccountAvatarView | undefined;

  /** Whoever has closed it without a choice finds it as it was. */
  static open(day: EggDay): void {
    const last = DailyGiftOverlay.#current;
    // The days are compared by identity: another `EggDay` object gets a new dialog, even if it
    // held the same data.
    const overlay = last && last.#day === day ? last : new DailyGiftOverlay(day);
    DailyGiftOverlay.#current = overlay;
    overlay.#open();
  }

  /**
   * Binds the clicks here and not in `#open`, which runs again for the same content and would bind
   * them twice.
   */
  private constructor(day: EggDay) {
    this.#day = day;
    this.#$content.toggleClass('boy', isForBoy());
    part(this.#$content, '.dailyGift-close').on('click', () => this.#overlay?.closeOnlyThis());
    this.#setHeader(1632);
    // The first egg offered gets the first egg element of the template, and so on; the place joins
    // the two.
    day.offered.forEach((egg, place) => {
      const $egg = part(this.#$content, '.dailyGift-egg').eq(place);
      colour($egg, egg);
      $egg.attr('aria-label', Lumt.get(COLOURS[egg][1])).on('click', () => this.#pick($egg, egg));
    });
  }

  #open(): void {
    this.#overlay = new CenteredOverlay(this.#$content, DimmingMode.ALL, { onClose: () => this.#guide?.closeView() });
    this.#overlay.open();
    const id = getGuideId();
    // Without a guide the dialog is already open at this point and simply stays without a picture.
    if (id <= 0) return;
    AccountDataStore.get().getAccount(id, (guide) => {
      const $avatar = part(this.#$content, '.dailyGift-avatar');
      // Each opening asks for the account again, so the view of an earlier answer is closed before
      // another is drawn in the same place.
      this.#guide?.closeView();
      if (guide) this.#guide = new AccountAvatarView(guide, getGuideTarget(), $avatar, true, { important: true });
    });
  }

  #setHeader(text: TextId): void {
    insertInertMarkup(part(this.#$content, '.dailyGift-header > h2').empty(), formatHeaderText(Lumt.get(text)) ?? '');
  }

  // The choice

  #pick($egg: ElementSet, egg: Egg): void {
    // Comes before the check below, so a click on an egg of a day already picked also hides the
    // egg in the main menu.
    mainMenu.current?.setEggVisible(false);
    // Stops a second claim when somebody clicks again, or on another egg, while the first one
    // cracks.
    if (this.#day.isPicked) return;
    // Before `#claim`, which turns the day's row into JSON at once.
    this.#day.pick(egg);
    this.#claim();
    AudioClip.AUDIOCLIP_DAILY_GIFT_EGG_CRACK.play();
    $egg.addClass('cracked');
    // Waits for the crack alone: the row appears whether or not the server has answered.
    whenTransitionEnds($egg, () => this.#showDays());
  }

  /** What was won counts, wherever the player has gone meanwhile. */
  #claim(): void {
    const page = pavrin.getGlobalPage();
    page.pipeRequest(
      'dailygift.click.egg',
      { egg_jso: JSON.stringify(this.#day.row) },
      (_handle, { t: isDiamonds, v: amount }) => startTimeout(() => this.#give(isDiamonds, amount), PRIZE_AFTER, page),
      (_handle, refusal) => {
        tellRefusal(refusal);
        startTimeout(() => topbar.current?.pointsSanityCheck(), CHECK_AFTER, page);
      },
    );
  }

  /** Flies from today's egg, where that can be seen. */
  #give(isDiamonds: boolean, amount: number): void {
    const $from = this.#$content.find('.dailyGift-dayEgg').eq(this.#day.getPlace());
    const { left, top, width, height } = placeInContent($from);
    // The middle of the egg and the flight time, or nothing at all. An egg at left 100, top 40, 60
    // wide and 80 high gives 130, 80 and 3. With the empty list the amount is the sole argument.
    const start = $from.isInDom() ? ([left + width / 2, top + height / 2, FLIGHT_SECONDS] as const) : ([] as const);
    const player = ClientContext.get().getClientData();
    if (isDiamonds) player?.addDiamonds(amount, ...start);
    else player?.addPoints(amount, ...start);
  }

  // The row

  #showDays(): void {
    part(this.#$content, '.dailyGift-step1').addClass('notDisplayed');
    part(this.#$content, '.dailyGift-step2').removeClass('notDisplayed');
    const isPhone = LayoutTarget.w320.isActive();
    if (this.#day.isGolden()) this.#setHeader(isPhone ? 1635 : 1636);
    else this.#setHeader(isPhone ? 1773 : 1774);

    const names = isPhone ? SHORT_DAYS : DAYS;
    const weekDays = this.#day.getWeekDays();
    const eggs = this.#day.getEggs();
    // With `weekDays[2]` being 3, the third name becomes text 1615, or 1616 on phones. A place
    // without a weekday falls back to 0, the first in the list.
    this.#$content.find('.dailyGift-dayName').each((name, place) => {
      name.textContent = Lumt.get(names[weekDays[place] ?? 0] ?? 1623);
    });
    // `end` itself is left out: with 3, places 0 to 2 are coloured. Days without an egg are
    // skipped, and colouring a place again adds the class it already has.
    const colourUpTo = (end: number) =>
      eggs.slice(0, end).forEach((egg, place) => {
        if (egg) colour(this.#$content.find('.dailyGift-dayEgg').eq(place), egg);
      });
    // The days before today have their colours at once; today's and those after it wait for
    // `finish`, which also plays the tick.
    colourUpTo(this.#day.getPlace());
    const finish = () => {
      colourUpTo(eggs.length);
      AudioClip.AUDIOCLIP_DAILY_GIFT_EGG_TICK.play();
    };
    startTimeout(finish, COLOURED_AFTER, true); // also for whoever opens the dialog again
    this.#showGoldenEgg();
  }

  /**
   * Three outcomes: the egg is removed, it explains itself in an alert, or it is unlocked and
   * opens the game. It is reached through `#pick` alone, so no click is bound before an egg was
   * chosen.
   */
  #showGoldenEgg(): void {
    const $egg = part(this.#$content, '.dailyGift-bonusEgg');
    if (!hasGoldenEgg()) {
      $egg.remove();
      return;
    }
    if (!this.#day.isGolden()) {
      $egg.on('click', () => showAlertUsingSimpleTextOverlay(1793, 1637));
      return;
    }
    $egg.removeClass('locked').on('click', () => {
      AudioClip.AUDIOCLIP_DAILY_GIFT_GOLDEN_EGG.play();
      // This dialog goes first, so that the game doesn't open on top of it.
      this.#overlay?.closeOnlyThis();
      openDailyGiftGame();
    });
    new Image().src = getBackgroundImageSrc(); // the game then opens at once
  }
}

/**
 * Adds a colour without taking an earlier one off. It stands below the class, which is fine
 * because it is called from the methods, after the module has been evaluated.
 */
const colour = ($egg: ElementSet, egg: Egg): void => void $egg.addClass(COLOURS[egg][0]);
