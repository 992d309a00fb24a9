/*
 * Builds the calendar once, in the constructor, and then shows it as an overlay. Doors are
 * numbered through all pages, and the page for today is picked from the server's time. Turning a
 * page merely moves the class `away`, so every door stays in the DOM. A press on a door that may
 * be opened asks the server for the prizes, and the answer marks the door. While the overlay is
 * open it holds the currency counters of the top bar, which its close handler hands back.
 */
import type { Calendar } from '../../../contract/calendar.ts';
import { DimmingMode, OverlayType } from '../../../contract/codes/interface.ts';
import { showAlertUsingSimpleTextOverlay } from '../../framework/dialogs/showConfirm.ts';
import { tellRefusal } from '../../framework/dialogs/tellRefusal.ts';
import { $new, type ElementSet } from '../../framework/dom/ElementSet.ts';
import { LayoutTarget } from '../../framework/environment/LayoutTarget.ts';
import {
  OverlayController,
  type OverlayHdl,
  type OverlayParameters,
} from '../../framework/overlays/OverlayController.ts';
import { pavrin } from '../../framework/pavrin.ts';
import { settings } from '../../framework/start/settings.ts';
import { Lumt } from '../../framework/texts/Lumt.ts';
import { EventUtil } from '../../framework/util/EventUtil.ts';
import { placeInContent } from '../../framework/util/places.ts';
import { RealmUtil } from '../../framework/util/RealmUtil.ts';
import { topbar } from '../topbar/slot.ts';
import { receivePrizes } from '../billing/receivePrizes.ts';

const DAY = 86_400;
/** The pages are drawn in one language. */
const ENGLISH = 2;
const OPENED_LUMT = 3494;

/**
 * Gives a CSS value, not a bare address. A configured asset host wins over the host of the page
 * itself.
 */
function pictureOf(key: string): string {
  const host = settings.globalAssetHost ? `https://${settings.globalAssetHost}` : pavrin.getHostUrlPrefix();
  return `url("${host}/ga/${key}?lid=${ENGLISH}")`;
}

/**
 * A house with a door for each day. Its pages are pictures, over which the doors lie as places to press: those of today
 * and before open once, and what is behind them is the player's at once.
 */
export class CalendarOverlay {
  readonly #calendar: Calendar;
  readonly #parameters: OverlayParameters;
  readonly #pages: readonly ElementSet[];
  readonly #$overlay: ElementSet;
  /**
   * An index into `#pages`, not a `pageId`.
   */
  #shown: number;
  #hdl: OverlayHdl | undefined;

  constructor(calendar: Calendar, claimed: readonly number[], parameters: OverlayParameters = {}) {
    const isPhone = LayoutTarget.w320.isActive();
    this.#calendar = calendar;
    // A copy, since `#borrowCounters` writes its handlers into it and the caller's object must
    // stay as it was. On a phone the overlay type set here wins over the caller's.
    this.#parameters = { ...parameters, ...(isPhone && { overlayType: OverlayType.FULLSCREEN }) };
    this.#pages = this.#makePages(new Set(claimed));
    // Before the first day the calendar opens at its beginning.
    const today = this.#getToday();
    const pageId = today > 0 ? calendar.dayToPageMap[today] : calendar.calendarPages[0]?.pageId;
    // The map gives a page's id, while turning works with places: where day 4 lies on the page
    // with id 2, the second in the list, this becomes 1.
    this.#shown = calendar.calendarPages.findIndex((page) => page.pageId === Number(pageId));

    const $content = $new('div', 'contentwrapper').append([
      ...$new('button', `close calendar-close ${isPhone ? 'fixedSizeOverlayCloseBtn' : 'fullSizeOverlayCloseBtn'}`)
        .attr('aria-label', Lumt.get(2315))
        .on('click', () => this.closeOnlyThis()),
      ...this.#pages.flatMap(([...page]) => page),
      ...this.#makeTurnButton('prevbtn', 'back', -1),
      ...this.#makeTurnButton('nextbtn', 'next', 1),
    ]);
    this.#$overlay = $new('div', `calendarOverlay ${isPhone ? 'vFixedSizeOverlay' : 'fullSizeOverlay'}`)
      .attr('id', isPhone ? 'calendarOverlaySmall' : 'calendarOverlayBig')
      .append($content);
    // A step of 0 moves nowhere, but puts `away` on all the other pages.
    this.#turn(0);
  }

  /**
   * The first call opens the overlay, a later one brings the same overlay to the front. The
   * counters have to be borrowed before `openOverlay`, because that is when the handlers in
   * `#parameters` are handed over.
   */
  open(): OverlayHdl {
    const overlays = OverlayController.get();
    if (this.#hdl) overlays.moveToFront(this.#hdl);
    else this.#borrowCounters();
    this.#hdl ??= overlays.openOverlay(this.#$overlay, DimmingMode.ALL_AND_TOPBAR, this.#parameters);
    return this.#hdl;
  }

  /**
   * The house covers the top bar, and what is behind the doors flies into its counters. They stay where they are, and
   * bright, while a list of what was won lies above the house.
   */
  #borrowCounters(): void {
    const bar = topbar.current;
    if (!bar) return;
    const $house = this.#$overlay.find('.contentwrapper');
    const $counters = $new('div', 'calendar-counters').append(bar.getCurrencyElement()).appendTo($house);
    // Read before the assignment below replaces it. Read later, it would be the new handler,
    // calling itself without end.
    const { onClose } = this.#parameters;
    Object.assign(this.#parameters, {
      onOverlayTop: () => $counters.css({ left: '', top: '', width: '' }).appendTo($house),
      onOverlayNotTop: () => {
        // Measured against the house before the move, as the counters lose the position their
        // parent gave them. Back on top, the three values are emptied again and the stylesheet
        // decides.
        const { left, top, width } = placeInContent($house);
        $counters.css({ left, top, width }).appendTo('#flyingStuff');
      },
      onClose: (removeFromDom: () => void) => {
        // The bar takes its element back before the wrapper is removed; then the caller's own
        // handler has its turn.
        bar.setCurrencyElement();
        $counters.remove();
        onClose?.(removeFromDom);
      },
    } satisfies OverlayParameters);
  }

  closeOnlyThis(): void {
    this.#hdl?.closeOnlyThis();
  }

  /** Midnight may pass while somebody looks. */
  #getToday(): number {
    // Counts from 1, and a started day is a whole one: 3.5 days after the start gives 4. At the
    // very second of the start it is 0, and before that never above 0.
    return Math.ceil((RealmUtil.get().getServerTimeSecs() - this.#calendar.calendarStartTs) / DAY);
  }

  // Pages

  #makePages(claimed: ReadonlySet<number>): ElementSet[] {
    // Runs on from page to page: with three doors each, the second page has doors 4 to 6.
    let day = 0;
    return this.#calendar.calendarPages.map(({ daysPerPage, assetKeySmall, assetKeyBig }, place) => {
      const picture = pictureOf(LayoutTarget.w320.isActive() ? assetKeySmall : assetKeyBig);
      const $doors = $new('div', 'page-touchable')
        .attr('id', `page-touchable-${place}`)
        .css('background-image', picture);
      // `++day` is evaluated first, so `claimed.has` asks about the same new day.
      for (let n = 0; n < daysPerPage; n++) $doors.append(this.#makeDoor(++day, claimed.has(day)));
      return $new('div', 'page-container').attr('id', `page-${place}`).append($doors);
    });
  }

  #makeTurnButton(id: string, glyph: string, step: number): ElementSet {
    const $button = $new('button', 'nav-btn button button-round').attr('id', id);
    $button.attr('aria-label', Lumt.get(step > 0 ? 1421 : 6108)).append($new('i', `glyph glyph-${glyph}`));
    return $button.on('click', () => this.#turn(step));
  }

  #turn(step: number): void {
    // There is no page beyond either end, so a press there changes nothing and the pages don't go
    // round.
    if (step !== 0 && !this.#pages[this.#shown + step]) return;
    this.#shown += step;
    this.#pages.forEach((page, place) => page.toggleClass('away', place !== this.#shown));
  }

  // Doors

  #makeDoor(day: number, isOpen: boolean): ElementSet {
    const $door = $new('button', 'touch-area').attr('id', `touch-${day}`).attr('data-value', day);
    $door.attr('aria-label', day).on('click', () => this.#press($door, day));
    // Has to follow the line above, whose plain label it replaces.
    if (isOpen) this.#showOpen($door, day);
    return $door;
  }

  #showOpen($door: ElementSet, day: number): void {
    // The class is also the mark by which `#press` knows an opened door.
    $door.addClass('alreadyClaimed').attr('aria-label', `${day}. ${Lumt.get(OPENED_LUMT)}`);
  }

  #press($door: ElementSet, day: number): void {
    // Comes before all else, so that the second half of a double press sends no second claim.
    if (EventUtil.clickSpam()) return;
    if ($door.hasClass('alreadyClaimed')) {
      showAlertUsingSimpleTextOverlay(OPENED_LUMT, 2056, 2315);
      return;
    }
    // Asked anew at each press, so a door can be opened as soon as its day has begun, without
    // reopening the calendar.
    if (day > this.#getToday()) return;
    // What was won counts wherever the player has gone meanwhile.
    pavrin.getGlobalPage().pipeRequest(
      'calendar.claimPrizes',
      { dayClicked: String(day), calendarId: this.#calendar.calendarId },
      (_handle, prizes) => {
        // The door is marked after the answer, not at the press: if the request fails or
        // `receivePrizes` returns false, it keeps its look and can be pressed again.
        if (receivePrizes(prizes)) this.#showOpen($door, day);
      },
      (_handle, error) => tellRefusal(error),
    );
  }
}
