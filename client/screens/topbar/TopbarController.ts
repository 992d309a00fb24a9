/*
 * Builds the bar from the template of the current layout, fills it for the logged-in player and
 * binds its presses. `init` comes first: it creates the one instance, puts it into the slots
 * through which other screens reach it, and reports back when the server has answered with the
 * unseen counts. Drawing and counting come from `Counters`, while the phone row, the bell and the
 * sale sign are objects of their own to which calls are passed on. The wish for a sale is kept on
 * the class, so it can be set before an instance exists.
 */
import type { SCROLL_DIRECTION } from '../../../contract/codes/interface.ts';
import { LevelRewardId } from '../../../contract/codes/levelRewards.ts';
import { ClientContext } from '../../players/accounts/ClientContext.ts';
import type { ClientData } from '../../players/accounts/ClientData.ts';
import { billing } from '../billing/slot.ts';
import { pageBar, phoneBar } from '../../framework/bars.ts';
import { $, type ElementSet } from '../../framework/dom/ElementSet.ts';
import { pressable } from '../../framework/dom/pressable.ts';
import { BrowserSupport } from '../../framework/environment/BrowserSupport.ts';
import { LayoutTarget } from '../../framework/environment/LayoutTarget.ts';
import { part, template } from '../../framework/pages/template.ts';
import { startTimeout } from '../../framework/pages/timers.ts';
import { pavrin } from '../../framework/pavrin.ts';
import { addCallbackOnOpeningStartpage } from '../../framework/start/startPage.ts';
import { Lumt } from '../../framework/texts/Lumt.ts';
import { RealmUtil } from '../../framework/util/RealmUtil.ts';
import { friendbar } from '../friendbar/slot.ts';
import { LevelRewardController } from '../../players/levels/LevelRewardController.ts';
import { TopbarPokeFlow } from '../pilus/TopbarPokeFlow.ts';
import { Counters } from './Counters.ts';
import { FloatingRow } from './FloatingRow.ts';
import { NextLevelOverlay } from './NextLevelOverlay.ts';
import { NotificationBell } from './NotificationBell.ts';
import { type Sale, SaleSign } from './SaleSign.ts';
import { topbar, type Topbar } from './slot.ts';
import { TopbarControllerW320 } from './TopbarControllerW320.ts';

const getPhoneTopbarTemplate$ = template('.topbar_w640');
const getWideTopbarTemplate$ = template('.topbar');
export const getTopbarTemplate$ = (): ElementSet =>
  LayoutTarget.w320.isActive() ? getPhoneTopbarTemplate$() : getWideTopbarTemplate$();

/** After the first page has opened, in ms. */
const SALE_DELAY = 8000;

/**
 * Values of z-index for the container: `hideUnderDim` sets this one, `showOverDim` the one below
 * unless its caller names another.
 */
const UNDER_OVERLAYS = 2;
const OVER_OVERLAYS = 4;

/** The strip above every page: level, currencies, creatures and bell, and the way to what stands behind each of them. */
export class TopbarController extends Counters implements Topbar {
  /**
   * Set before the server answers, so `get` works while that request is under way and also after
   * it has failed.
   */
  static #instance: TopbarController | undefined;
  /** The store may have an offer before there is a bar. */
  static #sale: Sale = false;
  static #saleClass: string | undefined;

  readonly #$container = $('.topbarContainer');
  /**
   * Field initialisers run in this order once `super` has returned. They need `this.$bar`, and the
   * sale sign needs the currencies, so this line has to stay above that one.
   */
  readonly #$currencies = part(this.$bar, '.currencyBar');
  /**
   * The row gets a function, not a value, so it can ask whether the counters are busy at the
   * moment that matters.
   */
  readonly #row = new FloatingRow(this.$bar.find('.topbarFloating'), () => this.isBusy());
  readonly #saleSign = new SaleSign(this.#$currencies);
  readonly #bell = new NotificationBell(part(this.$bar, '.notificationBar'));
  /**
   * Handlers stay bound and look at this on each press, so turning clicks off and on binds nothing
   * twice.
   */
  #isDisabled = false;
  #showsFriendbarButtons = false;

  /**
   * Without a player `onError` follows at once and nothing is built. If the request fails,
   * `onError` follows too, but the bar is already in the page and in the slots.
   */
  static init(onSuccess: () => void, onError: () => void): void {
    const player = ClientContext.get().getClientData();
    if (!player) {
      onError();
      return;
    }
    const bar = new TopbarController(player);
    TopbarController.#instance = topbar.current = pageBar.current = bar;
    phoneBar.current = TopbarControllerW320.get();
    pavrin.getGlobalPage().pipeRequest(
      'topbar.unseen.get',
      {},
      (_handle, { unseenData }) => {
        // The bell gets its count and the time of the last look before `onSuccess`, so whoever
        // goes on from there finds it filled.
        bar.#bell.start(unseenData.notifications, unseenData.lastSeenNotificationTimestamp);
        onSuccess();
      },
      () => {
        console.log("Didn't receive unseen data from server");
        onError();
      },
    );
  }

  static get(): TopbarController {
    if (!TopbarController.#instance) throw new Error('TopbarController.get was called before init');
    return TopbarController.#instance;
  }

  static isInitialised(): boolean {
    return TopbarController.#instance !== undefined;
  }

  /** The sign at the currencies: away, there, or there with other words. */
  static setSale(sale: Sale, extraClass?: string): void {
    // Stored in any case: with no instance yet, the timer started by the constructor picks it up
    // later.
    TopbarController.#sale = sale;
    TopbarController.#saleClass = extraClass;
    if (TopbarController.#instance) TopbarController.#instance.#showSale();
  }

  private constructor(player: ClientData) {
    super(getTopbarTemplate$(), player);
    this.#$container.append(this.$bar);
    this.#$currencies.addClass(RealmUtil.get().getLanguageCodeForGfx());
    this.#bind(player);
    // Must follow `super`, which supplies the bar whose buttons are bound here. On wide layouts
    // the phone controller is never handed a bar by this class.
    if (LayoutTarget.w320.isActive()) TopbarControllerW320.get().initButtons(this.$bar);
    addCallbackOnOpeningStartpage(() => startTimeout(() => this.#showSale(), SALE_DELAY, true));
  }

  #bind(player: ClientData): void {
    // Wraps an action so that a press does nothing while clicks are disabled. The check runs at
    // the press, not at the binding.
    const onPress = (name: string, action: () => void) =>
      part(this.$bar, name).on('click', () => {
        if (!this.#isDisabled) action();
      });
    // The next level is looked up at the press, so after a level-up the overlay gets the level
    // that is next by then.
    onPress('.pointBar', () => NextLevelOverlay.get().open(player.getNextLevel()));
    onPress('.notificationBar', () => this.#bell.openList());
    // Decided once, at construction: if the slot is empty now, the currencies get no press, even
    // if billing arrives later. The optional call inside covers a slot that has been emptied
    // since.
    if (billing.current) {
      const openExtras = () => {
        if (!this.#isDisabled) billing.current?.open();
      };
      pressable(this.#$currencies, Lumt.get(1200), openExtras);
    }

    const { REWARD_PILU1 } = LevelRewardId;
    const $pokeBar = part(this.$bar, '.pokeBar');
    LevelRewardController.get().decorateElementView($pokeBar, REWARD_PILU1);
    // The reward controller is asked first. When it takes the click for itself, the poke flow
    // stays shut.
    onPress('.pokeBar', () => {
      if (!LevelRewardController.get().eatsClick($pokeBar, REWARD_PILU1)) TopbarPokeFlow.openPokeFlow();
    });

    // A mouse over a counter sets it right, whatever an old web view has left undrawn.
    if (BrowserSupport.get().isDeviceApp()) return;
    part(this.$bar, '.pointBar').on('mouseenter', () => this.drawLevel());
    this.#$currencies.on('mouseenter', () => this.redrawCurrencies());
  }

  /**
   * Reads both static fields afresh, so the delayed call and `setSale` lead to the same result.
   */
  #showSale(): void {
    this.#saleSign.show(TopbarController.#sale, TopbarController.#saleClass);
  }

  // Creatures

  setPokesReady(count: number, blink = false): void {
    // On phones the row is asked to open first, so that the new number and its pulse can be seen.
    // A count of 0 or less hides the number.
    this.openFloatingTopbar();
    const $pokes = part(this.$bar, '.pokeBar-pokes')
      .text(count)
      .toggleClass('hidden', count <= 0);
    if (blink) this.swell($pokes, 'smallPulse');
  }

  // Phones

  updateUnseenMsgCounter(): void {
    TopbarControllerW320.get().updateUnseenMsgCounter();
  }

  openFloatingTopbar(onOpen?: () => void): boolean {
    return this.#row.open(onOpen);
  }

  closeFloatingTopbar(): void {
    this.#row.close();
  }

  toggleFloatingTopbar(direction: SCROLL_DIRECTION): void {
    this.#row.toggle(direction);
  }

  floatingTopbarIsOpen(): boolean {
    return this.#row.isOpen();
  }

  setFloatingTopBarAlwaysOpen(isAlwaysOpen: boolean): void {
    this.#row.setAlwaysOpen(isAlwaysOpen);
  }

  rollFloatingTopbar(isDownForOverlay: boolean | undefined): void {
    this.#row.rollFor(isDownForOverlay);
  }

  setKeepFloatingTopBarOpen(keep: boolean): void {
    this.#row.keepOpen(keep);
  }

  protected closeSoon(): void {
    this.#row.closeSoon();
  }

  // Layers

  hideUnderDim(): void {
    this.#$container.css('z-index', UNDER_OVERLAYS).addClass('underOverlays');
  }

  showOverDim(zIndex = OVER_OVERLAYS): void {
    // An inline z-index is part of the style attribute, so the attribute has to be dealt with
    // before the new z-index is written, not after.
    this.#$container.attr('style', null).css('z-index', zIndex).removeClass('underOverlays');
  }

  /**
   * Touches the bar itself; the z-index and the class that the two methods above put on the
   * container stay as they are.
   */
  showUnderDim(): void {
    this.$bar.attr('style', null);
  }

  showFriendbarButtons(): void {
    // The flag keeps pause and resume in pairs: a second call in a row neither pauses the marking
    // again nor appends the buttons again.
    if (this.#showsFriendbarButtons) return;
    this.#showsFriendbarButtons = true;
    friendbar.current?.pauseMarkMessagesSeen();
    this.$bar.find('.friendbar-overlay-placeholder').append(friendbar.current?.getButtons$());
  }

  hideFriendbarButtons(): void {
    if (!this.#showsFriendbarButtons) return;
    this.#showsFriendbarButtons = false;
    friendbar.current?.closeButtons();
    friendbar.current?.resumeMarkMessagesSeen();
  }

  getCurrencyElement(): ElementSet {
    return this.#$currencies;
  }

  /**
   * Puts a borrowed currency element back where it belongs: into the second row on phones,
   * elsewhere right behind the points. It is the same element as before, so its listeners and its
   * sale class come back with it.
   */
  setCurrencyElement(): void {
    if (LayoutTarget.w320.isActive()) part(this.$bar, '.topbarFloating').append(this.#$currencies);
    else part(this.$bar, '.pointBar').after(this.#$currencies);
  }

  // Presses

  disableTopBarClicks(): void {
    // The phone row and the friend bar are told separately, so these calls have to match those in
    // `enableTopBarClicks`, or a part of the bar would stay dead.
    this.#isDisabled = true;
    TopbarControllerW320.get().disableTopBarClicks();
    friendbar.current?.disableTopbarClicks();
  }

  enableTopBarClicks(): void {
    this.#isDisabled = false;
    TopbarControllerW320.get().enableTopBarClicks();
    friendbar.current?.enableTopbarClicks();
  }
}
