/*
 * Opens one room: the room is requested while the catalogue of items loads, and the scene is built
 * once both are there. The account in the answer decides the way. The own room passes through the
 * room cache and gets furnishing, while a foreign one gets a nameplate and a button home. Both
 * ways meet in the step that makes editor, view, menu, chat and gesture handling. Until then the
 * calls that need an editor answer 0 or do nothing. Since callbacks may come late, the page kept
 * at the start is compared with the current one before the scene is built.
 */
import { NewbieWelcomePage } from '../../../../contract/codes/accounts.ts';
import { MainMenuPage } from '../../../../contract/codes/chat.ts';
import type { RoomItemCategory } from '../../../../contract/codes/items.ts';
import type { PetCategory } from '../../../../contract/codes/pets.ts';
import { TrackableFeature } from '../../../../contract/codes/startUp.ts';
import type { Answer } from '../../../../contract/messages.ts';
import type { StoredRoom } from '../../../../contract/rooms.ts';
import { showAlert } from '../../../framework/dialogs/showAlert.ts';
import { showAlertUsingSimpleTextOverlay } from '../../../framework/dialogs/showConfirm.ts';
import { tellRefusal } from '../../../framework/dialogs/tellRefusal.ts';
import { $ } from '../../../framework/dom/ElementSet.ts';
import { LayoutTarget } from '../../../framework/environment/LayoutTarget.ts';
import { part } from '../../../framework/pages/template.ts';
import { startTimeout } from '../../../framework/pages/timers.ts';
import { pavrin } from '../../../framework/pavrin.ts';
import { hasPage } from '../../../framework/start/features.ts';
import { Lumt } from '../../../framework/texts/Lumt.ts';
import { EventUtil } from '../../../framework/util/EventUtil.ts';
import { handleError } from '../../../framework/util/ErrorUtils.ts';
import { FeatureUsageTracker } from '../../../framework/util/FeatureUsageTracker.ts';
import { Utils } from '../../../framework/util/Utils.ts';
import type { Account } from '../../../players/accounts/Account.ts';
import { AccountDataStore } from '../../../players/accounts/AccountDataStore.ts';
import { ClientContext } from '../../../players/accounts/ClientContext.ts';
import { VideoOnDemandButton } from '../../ads/VideoOnDemandButton.ts';
import { mainMenu } from '../../mainmenu/slot.ts';
import { newbieGuide } from '../../newbie/slot.ts';
import { chats } from '../../one2one/slot.ts';
import { topbar } from '../../topbar/slot.ts';
import type { ChooseWall } from '../applyCovering.ts';
import { RoomChatController } from '../chat/RoomChatController.ts';
import { RoomMenuController } from '../menu/RoomMenuController.ts';
import { openRoomPost } from '../post/openRoomPost.ts';
import { Room } from '../Room.ts';
import { RoomCache } from '../RoomCache.ts';
import { RoomEditor } from '../RoomEditor.ts';
import { RoomItemFactory } from '../RoomItemFactory.ts';
import { createStarterRoom } from '../starterRoom.ts';
import { Furnishing } from './Furnishing.ts';
import { RoomView } from './RoomView.ts';
import { RoomZoomController } from './RoomZoomController.ts';

/**
 * Without ids the request goes out with `rid` and `aid` both null; a particular room is reached by
 * appending `&aid=` and `&rid=`.
 */
export const HOME = '/rooms/room.fjor';

/**
 * Told in two cases: the catalogue failed to load, or a snapshot came back without a canvas.
 */
const FAILED_LUMT = 1138;
const NEVER_SAVED_LUMT = 2732;
const NO_CHAT_LUMT = 2812;

/** Who has just come means the room, and not what lies over it. */
const SHORTCUTS_AFTER = 1500;

/**
 * One step in multiplies by 1.1 and one step out by 0.9, so the two together end at 0.99 of the
 * former zoom, not exactly where they began.
 */
const ZOOM_STEP = 0.1;

export const start = (): unknown => new RoomPageController();

/** The page of one room: the player's own, which can be furnished, or that of somebody whom they visit. */
export class RoomPageController {
  /**
   * Kept from construction on, so that late callbacks can tell whether this page is still the
   * current one.
   */
  readonly #page = pavrin.getPage();
  readonly #$page = $('.room-page');
  /**
   * The empty object matters for the `in` checks further down, which would throw on undefined.
   */
  readonly #query = Utils.getQueryObject() ?? {};
  #owner: Account | undefined;
  #editor: RoomEditor | undefined;
  #view: RoomView | undefined;
  /**
   * Exists in the own room only. On a visit it stays undefined, and so `isInEditMode` is false and
   * `startEdit` does nothing.
   */
  #furnishing: Furnishing | undefined;
  #menu: RoomMenuController | undefined;

  constructor() {
    const wanted = { rid: this.#numberIn('rid') ?? null, aid: this.#numberIn('aid') ?? null };
    // Started before the request, so that both run side by side; the answer then waits for this
    // promise.
    const catalogue = RoomItemFactory.get().load();
    this.#tellProgress(0);
    this.#page.pipeRequest(
      'room.get',
      wanted,
      (_handle, answer) => {
        const open = () => {
          if (pavrin.getPage() === this.#page) this.#open(answer);
        };
        const fail = () => {
          this.#giveUp();
          showAlert(Lumt.get(FAILED_LUMT));
        };
        // `fail` hears only of a catalogue that didn't load. An error thrown inside `open` passes
        // it by and ends in `reportError`.
        catalogue.then(open, fail).catch(reportError);
      },
      (_handle, refusal) => {
        this.#giveUp();
        tellRefusal(refusal);
        // Only if the address named a room or an account: without either, going to HOME would just
        // ask the same question again.
        if (refusal.isCustom && (wanted.rid ?? wanted.aid)) pavrin.navigateTo(HOME); // nobody stays where nothing is
      },
    );
  }

  /** The leading digits of a value in the page's address. */
  #numberIn(key: string): number | undefined {
    // "12abc" gives 12 and "0" stays 0, while "abc", an empty value and a missing key give
    // undefined.
    const number = Number.parseInt(this.#query[key] ?? '', 10);
    return Number.isNaN(number) ? undefined : number;
  }

  #open(answer: Answer<'room.get'>): void {
    const owner = AccountDataStore.get().createAccount(answer.account);
    // Has to be set before `isMyRoom` is asked, which answers false as long as no owner is known.
    this.#owner = owner;
    newbieGuide.current?.checkPage(NewbieWelcomePage.ROOMS);
    mainMenu.current?.setPage(MainMenuPage.ROOM);
    if (!this.isMyRoom()) {
      this.#visit(owner, answer);
      return;
    }
    const comeHome = (cache: RoomCache) => {
      // The cache answers through a callback, so the page is compared once more.
      if (pavrin.getPage() === this.#page) this.#comeHome(owner, cache, answer);
    };
    RoomCache.get(comeHome, () => this.#giveUp());
  }

  /** Nothing is on its way any more. */
  #giveUp(): void {
    part(this.#$page, '.room-progress').empty();
  }

  // Two kinds of rooms

  #comeHome(owner: Account, cache: RoomCache, answer: Answer<'room.get'>): void {
    mainMenu.current?.resetOtherRoom();
    this.#$page.addClass('own');
    FeatureUsageTracker.get().startTracking(TrackableFeature.ROOM_OWN);
    // Furnishing needs the editor and can only be made after it, so the callback looks the field
    // up at the time of each change. A change reported before the next line has run is passed
    // over.
    const editor = this.#show(owner, cache.getRoom(), answer, () => this.#furnishing?.enableSaveBtn());
    this.#furnishing = new Furnishing(this.#$page, this.#page, editor, cache);
    if (!LayoutTarget.w320.isActive()) {
      new VideoOnDemandButton(part(this.#$page, '.room-menu-earn'), this.#page);
    }
    // The presence of the key is enough to open a shop, and `fenbyshop` wins if both are there. A
    // value without digits is handed on as undefined.
    if ('fenbyshop' in this.#query) this.#menu?.loadPetShop(this.#numberIn('fenbyshop') as PetCategory);
    else if ('roomshop' in this.#query) {
      this.#menu?.loadItemShop(this.#numberIn('cat') as RoomItemCategory, this.#numberIn('col'));
    }
  }

  #visit(owner: Account, answer: Answer<'room.get'>): void {
    const { room: stored } = answer;
    // A stored room without `d` counts as none. This exit and the next stand before the tracking
    // and before `#show`, so a redirected visit isn't counted and builds no editor.
    if (!stored?.d && !owner.getName()) {
      pavrin.navigateTo(HOME); // the account was deleted
      return;
    }
    if (!stored?.d && owner.isCommercialCharacter()) {
      pavrin.navigateTo(`/walls/wallm.fjor&accountId=${owner.getAccountId()}`);
      mainMenu.current?.setOtherMyWall(owner, true);
      return;
    }
    FeatureUsageTracker.get().startTracking(TrackableFeature.ROOM_GUEST);
    mainMenu.current?.setOtherRoom(owner, true);
    const $plate = part(this.#$page, '.room-menu-nameplate-container').removeClass('hidden');
    part($plate, '.room-menu-nameplate').text(owner.getName());
    const [$level, $star] = ['level', 'container'].map((name) => part($plate, `.profile-header-levelstar-${name}`));
    if ($level && $star) owner.setLevelStarClassAndContent($level, $star);
    $plate.on('click', () => chats.current?.openOneToOne(owner));
    part(this.#$page, '.room-menu-home').on('click', () => this.#leaveFor(HOME));
    // An owner without a stored room is shown with a starter room. No callback for changes is
    // passed, as there is no save button to enable on a visit.
    this.#show(owner, stored?.d ? Room.fromJso(stored) : createStarterRoom(false, owner.getAccountId()), answer);
  }

  #show(owner: Account, room: Room, answer: Answer<'room.get'>, onRoomChanged?: () => void): RoomEditor {
    this.#$page.removeClass('waiting');
    const canvas = part(this.#$page, '#roomCanvas').get() as HTMLCanvasElement;
    const area = part(this.#$page, '.room-navigation').get() as HTMLElement;
    const editor = new RoomEditor(room, {
      canvas,
      onProgress: (progress) => this.#tellProgress(progress),
      onRoomChanged,
    });
    const view = new RoomView(area, canvas);
    view.fit(this.isMyRoom());
    // The fields are filled before the menu is made, because the menu receives this controller and
    // its questions about the room are answered from them.
    this.#editor = editor;
    this.#view = view;
    const menu = new RoomMenuController(this, owner);
    this.#menu = menu;
    const chat = new RoomChatController(this.#$page, this.#page, editor, owner, answer);
    // Runs at the start of a press, whether it later becomes a click, a pan or a pinch.
    new RoomZoomController(area, view, editor, this.#page, () => {
      menu.hideMenu();
      chat.unFocus();
    });
    this.#page.addPipeListener('room.update', (_handle, changed) => this.#update(changed));
    this.#bindButtons(view);
    if (LayoutTarget.w320.isActive()) topbar.current?.closeFloatingTopbar();
    // Stands here and not in `#comeHome`, so it works in a foreign room too, unlike the two shops.
    if ('fenbys' in this.#query) menu.loadPets(this.#numberIn('fenbys') as PetCategory);
    return editor;
  }

  #tellProgress(progress: number): void {
    // Rounding affects the text only: 0.996 reads 100%, but the fading waits for a full 1.
    const percent = `${Math.round(progress * 100)}%`;
    part(this.#$page, '.room-progress')
      .text(percent)
      .toggleClass('fade-out', progress >= 1);
  }

  /** A late one of the room before must not take the place of this; one that was never saved takes its first. */
  #update(changed: StoredRoom): void {
    // With room 7 shown, an update for room 8 is dropped; with 0 shown, it is taken. Before there
    // is an editor the id is 0 as well, and then nothing happens.
    const shown = this.getRoomId();
    if (shown === 0 || shown === changed.id) this.#editor?.setRoom(Room.fromJso(changed));
  }

  // Buttons

  #bindButtons(view: RoomView): void {
    part(this.#$page, '.zoom-in').on('click', () => view.zoomAtCentre(1 + ZOOM_STEP));
    part(this.#$page, '.zoom-out').on('click', () => view.zoomAtCentre(1 - ZOOM_STEP));
    part(this.#$page, '.room-menu-random').on('click', () => this.#goAnywhere('room.get.random'));
    const noChat = () => showAlert(Lumt.get(NO_CHAT_LUMT));
    // Only this button explains that nothing was found; the plain random one then stays silent.
    part(this.#$page, '.room-menu-random-chat').on('click', () => this.#goAnywhere('room.chat.random', noChat));
    part(this.#$page, '.room-menu-camera').on('click', () => this.#takePicture());
    for (const [name, page, address] of [
      ['shopnav', 'shop', '/shop/shop.fjor'],
      ['wardrobenav', 'wardrobe', '/shop/wardrobe.fjor'],
    ] as const) {
      // `hidden` depends on whether the page is available, `invisible` only on time. The click is
      // bound when the timer fires, so a press before that does nothing.
      const $button = part(this.#$page, `.${name}`).toggleClass('hidden', !hasPage(page)).addClass('invisible');
      const show = () => $button.removeClass('invisible').on('click', () => this.#leaveFor(address));
      startTimeout(show, SHORTCUTS_AFTER, this.#page);
    }
  }

  #leaveFor(address: string): void {
    mainMenu.current?.resetOtherRoom();
    pavrin.navigateTo(address);
  }

  /** Chance leads into somebody's room. */
  #goAnywhere(message: 'room.get.random' | 'room.chat.random', onNone?: () => void): void {
    // The jump would leave the page in the middle of furnishing, so the press is ignored.
    if (this.isInEditMode()) return;
    this.#page.pipeRequest(
      message,
      { c: this.getRoomId() },
      (_handle, { a, b }) => {
        // Both ids are needed; if either is missing or 0, nothing was found.
        if (a && b) pavrin.navigateTo(`${HOME}&aid=${a}&rid=${b}`);
        else onNone?.();
      },
      (_handle, { errorText, isCustom }) => {
        if (isCustom && errorText) handleError(errorText);
      },
    );
  }

  /** The room as it stands, for a wall. */
  #takePicture(): void {
    // Read before the snapshot is asked for, so the post names the room that was shown at the
    // press, even if the canvas comes later.
    const roomId = this.getRoomId();
    if (roomId === 0) {
      showAlertUsingSimpleTextOverlay(NEVER_SAVED_LUMT);
      return;
    }
    // Comes after the check for an unsaved room, so that message doesn't depend on how fast the
    // player clicks.
    if (EventUtil.clickSpam()) return;
    this.#editor?.createRoomSnapshotCanvas((canvas) => {
      if (pavrin.getPage() !== this.#page) return;
      if (canvas) openRoomPost({ roomId, dataUrl: canvas.toDataURL('image/jpeg') });
      else showAlert(Lumt.get(FAILED_LUMT));
    });
  }

  // What the menu asks of the page

  isMyRoom(): boolean {
    return this.#owner !== undefined && ClientContext.get().isOwnAccount(this.#owner.getAccountId());
  }

  isInEditMode(): boolean {
    return this.#furnishing?.isInEditMode() ?? false;
  }

  startEdit(): void {
    this.#furnishing?.startEdit();
  }

  /** 0 while the room has never been saved. */
  getRoomId(): number {
    return this.#editor?.getRoom().getRoomId() ?? 0;
  }

  /** Things and Fenbys come into the room where the player sees them. */
  insertRoomItem(riid: number, uriid: number, chooseWall?: ChooseWall): number {
    // The editor receives the test of visibility as a function in canvas pixels, so it needs to
    // know neither the view nor the menu. The 0 after `??` stands for a missing editor.
    return this.#editor?.insertRoomItem(riid, uriid, chooseWall, (x, y) => this.#isSeen(x, y)) ?? 0;
  }

  insertPetItem(petTypeId: number, petId: number, petPoints: number): number {
    return this.#editor?.insertPetItem(petTypeId, petId, petPoints, (x, y) => this.#isSeen(x, y)) ?? 0;
  }

  #isSeen(canvasX: number, canvasY: number): boolean {
    // `toPage` gives undefined outside the view and within 50 px of its edge. At zoom 0.5, with
    // the room shifted by (-40, 0), pixel (400, 600) lies at (160, 300); in a view of 320 by 568
    // it counts as seen unless the menu covers that place.
    const place = this.#view?.toPage(canvasX, canvasY);
    return place !== undefined && !this.#menu?.covers(...place);
  }
}
