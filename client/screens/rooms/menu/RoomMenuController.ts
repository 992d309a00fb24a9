import { RoomItemCategory } from '../../../../contract/codes/items.ts';
import { PetCategory } from '../../../../contract/codes/pets.ts';
import { ThingType } from '../../../../contract/market.ts';
import { $, type ElementSet } from '../../../framework/dom/ElementSet.ts';
import { LayoutTarget } from '../../../framework/environment/LayoutTarget.ts';
import type { Sid } from '../../../framework/lists/RowSequence.ts';
import { part } from '../../../framework/pages/template.ts';
import { startTimeout, stopTimer, type Timer } from '../../../framework/pages/timers.ts';
import { pavrin } from '../../../framework/pavrin.ts';
import type { Account } from '../../../players/accounts/Account.ts';
import { bindTradesButton } from '../../../players/items/buttons/bindTradesButton.ts';
import { ALL } from '../../../players/items/ItemCollection.ts';
import { mainMenu } from '../../mainmenu/slot.ts';
import type { PetMenu } from '../../pets/PetMenu.ts';
import { topbar } from '../../topbar/slot.ts';
import type { ChooseWall } from '../applyCovering.ts';
import type { OwnedRoomItemData } from '../OwnedRoomItemData.ts';
import { RoomItemCache } from '../RoomItemCache.ts';
import { askForWall } from './askForWall.ts';
import { ItemShopTab } from './ItemShopTab.ts';
import { OwnThingsTab } from './OwnThingsTab.ts';
import { PetShopTab } from './PetShopTab.ts';
import { PetsTab } from './PetsTab.ts';
import type { TabContent } from './TabContent.ts';
import { VoucherCounter } from './VoucherCounter.ts';

/** What the menu asks of the page with the room. */
export interface RoomOfMenu {
  isMyRoom(): boolean;
  isInEditMode(): boolean;
  startEdit(): void;
  getRoomId(): number;
  insertRoomItem(riid: number, uriid: number, chooseWall?: ChooseWall): number;
  insertPetItem(petTypeId: number, petId: number, petPoints: number): number;
}

const ITEMS = 'items';
const ITEM_SHOP = 'item-shop';
const PETS = 'pets';
const PET_SHOP = 'pet-shop';
type Tab = typeof ITEMS | typeof ITEM_SHOP | typeof PETS | typeof PET_SHOP;

/** The press that has opened the menu, and whatever comes with it, doesn't hide it again. */
const STAYS_OPEN = 500;
const PULSE = 4000;

/**
 * The menu below a room: what its owner has to furnish it with, the shop, and the same for pets. Visitors see the owner's
 * pets alone. Folded, only its tabs look out.
 */
export class RoomMenuController implements PetMenu {
  readonly #room: RoomOfMenu;
  readonly #owner: Account;
  readonly #page = pavrin.getPage();
  readonly #$page = $('.room-page');
  readonly #$menu = part(this.#$page, '.room-menu');
  readonly #$content = part(this.#$menu, '.room-tab-content');
  readonly #vouchers = new VoucherCounter(part(this.#$menu, '.room-menu-vouchers'));
  readonly #pulses = new Map<Tab, Timer>();
  #content: TabContent | undefined;
  #lastTab: Tab | undefined;
  #lastCategory = 0;
  #openedAt = -Infinity;
  #isPageOpen = true;

  constructor(room: RoomOfMenu, owner: Account) {
    this.#room = room;
    this.#owner = owner;
    for (const tab of [ITEMS, ITEM_SHOP, PETS, PET_SHOP] as const) {
      this.#tab(tab).on('click', () => this.#showMenu(tab));
    }
    const isAboutPets = () => this.#lastTab === PETS || this.#lastTab === PET_SHOP;
    bindTradesButton(part(this.#$page, '.room-trades'), owner, () =>
      isAboutPets() ? ThingType.FENBY : ThingType.FURNITURE,
    );
    this.#page.addPipeListener('shop.push.item', (_handle, push) => {
      if (push.action === 'secondhand.roomitem.remove') this.#removeFrom(ITEM_SHOP, push.uriid);
      if (push.action === 'secondhand.fenby.remove') this.#removeFrom(PET_SHOP, push.petid);
    });
    this.#page.addOnCloseFunction(() => {
      this.#isPageOpen = false;
      this.#empty();
      if (LayoutTarget.w320.isActive()) topbar.current?.setFloatingTopBarAlwaysOpen(false);
    });
  }

  #tab(name: Tab): ElementSet {
    return part(this.#$menu, `.room-menu-tab.${name}`);
  }

  // Opening and hiding

  /** The same tab opens again where it was; the shop always with all that it has. */
  #showMenu(tab: Tab): void {
    if (this.#content && tab === this.#lastTab) {
      this.hideMenu();
      return;
    }
    const category = tab === this.#lastTab ? this.#lastCategory : undefined;
    if (tab === ITEMS) this.loadOwnedItems(category as RoomItemCategory | undefined);
    else if (tab === ITEM_SHOP) this.loadItemShop(category as RoomItemCategory | undefined);
    else if (tab === PETS) this.loadPets(category as PetCategory | undefined);
    else this.loadPetShop(category as PetCategory | undefined);
  }

  #open(tab: Tab, fill: () => TabContent): void {
    if (!this.#isPageOpen) return;
    this.#empty();
    this.#lastTab = tab;
    this.#openedAt = performance.now();
    this.#markTab(tab);
    if (!LayoutTarget.browser.isActive()) mainMenu.current?.fadeOut(true, true);
    if (LayoutTarget.w320.isActive()) {
      // Whoever shops sees what they have to spend.
      const isShop = tab === ITEM_SHOP || tab === PET_SHOP;
      topbar.current?.setFloatingTopBarAlwaysOpen(isShop);
      if (isShop) topbar.current?.openFloatingTopbar();
      else topbar.current?.closeFloatingTopbar();
    }
    this.#content = fill();
  }

  #markTab(open?: Tab): void {
    this.#$menu.toggleClass('inactive', open === undefined);
    this.#$menu.find('.room-menu-tab').attr('aria-selected', 'false');
    if (open) this.#tab(open).attr('aria-selected', 'true');
  }

  #empty(): void {
    this.#lastCategory = this.#content?.getCategory() ?? this.#lastCategory;
    this.#content?.destroy();
    this.#content = undefined;
    this.#$content.empty();
    this.#vouchers.hide();
  }

  /** Whether the menu lies over a point of the page, or will in a moment. */
  covers(x: number, y: number): boolean {
    const { offsetLeft, offsetTop, offsetWidth } = this.#$menu.get() as HTMLElement;
    return this.#content !== undefined && x < offsetLeft + offsetWidth && y > offsetTop;
  }

  hideMenu(): void {
    if (!this.#content || performance.now() < this.#openedAt + STAYS_OPEN) return;
    this.#empty();
    this.#markTab();
    mainMenu.current?.fadeIn(true);
    if (!LayoutTarget.w320.isActive()) return;
    topbar.current?.setFloatingTopBarAlwaysOpen(false);
    topbar.current?.closeFloatingTopbar();
  }

  // The tabs

  loadOwnedItems(category: RoomItemCategory = RoomItemCategory.TABLES): void {
    this.#open(ITEMS, () => new OwnThingsTab(this.#$content, this, category));
  }

  loadItemShop(category: RoomItemCategory = RoomItemCategory.TABLES, collectionId = ALL): void {
    this.#open(ITEM_SHOP, () => {
      this.#vouchers.show();
      return new ItemShopTab(this.#$content, this, category, collectionId);
    });
  }

  loadPets(category: PetCategory = PetCategory.ALL): void {
    this.#open(
      PETS,
      () => new PetsTab(this.#$content, this, category, this.#room.isMyRoom() ? undefined : this.#owner),
    );
  }

  loadPetShop(category: PetCategory = PetCategory.ALL): void {
    this.#open(PET_SHOP, () => new PetShopTab(this.#$content, this, category));
  }

  // What cells, and what opens from them, do with the room

  isInEditMode(): boolean {
    return this.#room.isInEditMode();
  }

  getCurrentRoomId(): number {
    return this.#room.getRoomId();
  }

  /** Puts a thing into the middle of what is seen of the room; `callback` runs once a wallpaper has got its wall. */
  insertRoomItem(riid: number, uriid: number, callback?: () => void): number {
    this.#room.startEdit();
    return this.#room.insertRoomItem(riid, uriid, (onChosen) => {
      askForWall((isLeft) => {
        onChosen(isLeft);
        callback?.();
      });
    });
  }

  insertPetItem(petTypeId: number, petId: number, petPoints: number): number {
    this.#room.startEdit();
    return this.#room.insertPetItem(petTypeId, petId, petPoints);
  }

  // Coming and going

  /** Something for the room was bought; with its id from another player. */
  roomItemPurchased(uriid?: number): void {
    this.#vouchers.update();
    this.#pulse(ITEMS);
    if (uriid) this.removeItem(uriid);
  }

  petAdopted(petId?: number): void {
    this.#pulse(PETS);
    if (petId) this.removeItem(petId);
  }

  #pulse(tab: Tab): void {
    if (!this.#isPageOpen) return;
    const $tab = this.#tab(tab).addClass('smallPulse');
    stopTimer(this.#pulses.get(tab));
    const end = () => $tab.removeClass('smallPulse');
    this.#pulses.set(tab, startTimeout(end, PULSE, this.#page));
  }

  /** An offer is gone. */
  removeItem(id: Sid): void {
    this.#content?.removeThing?.(id);
  }

  /** Things and Fenbys are numbered apart. */
  #removeFrom(tab: Tab, id: Sid): void {
    if (this.#lastTab === tab) this.removeItem(id);
  }

  /** Throws something away. */
  deleteRoomItem(item: OwnedRoomItemData, callback?: () => void): void {
    RoomItemCache.get().removeRoomItemData(item, () => {
      callback?.();
      this.loadOwnedItems(item.getCategory());
    });
  }

  updateMyPetList(): void {
    this.loadPets();
  }
}
