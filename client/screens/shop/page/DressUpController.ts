import type { Answer } from '../../../../contract/messages.ts';
import { $, type ElementSet } from '../../../framework/dom/ElementSet.ts';
import { LayoutTarget } from '../../../framework/environment/LayoutTarget.ts';
import { OverlayController } from '../../../framework/overlays/OverlayController.ts';
import { part, template } from '../../../framework/pages/template.ts';
import { pavrin } from '../../../framework/pavrin.ts';
import { handleError } from '../../../framework/util/ErrorUtils.ts';
import { ClientContext } from '../../../players/accounts/ClientContext.ts';
import { Avatar } from '../../../players/avatars/Avatar.ts';
import { AvatarGender, AvatarItemCategory } from '../../../../contract/codes/items.ts';
import { DressUpItemCollection } from '../../../players/items/DressUpItemCollection.ts';
import { DressUpItemDataStore } from '../../../players/items/DressUpItemDataStore.ts';
import type { WardrobeItemData } from '../../../players/items/WardrobeItemData.ts';
import { topbar } from '../../topbar/slot.ts';
import { type DressUpPage, dressUpPage } from '../slot.ts';
import { bindShortcuts } from './bindShortcuts.ts';

const getDressUpViewClone$ = template('.dressUp-view');

/** Pages of a look book, until the server has told how many there are. */
const FIRST_PAGES = 3;

/** What a figure wears before anything else: the shop shows it in these, and in what is tried on. */
const BARE: AvatarItemCategory[] = [
  AvatarItemCategory.HAIR,
  AvatarItemCategory.BODIES,
  AvatarItemCategory.EYES,
  AvatarItemCategory.POSES,
];

/** In wearing order, without the pose. */
interface Outfit {
  poseId: number;
  uiids: readonly number[];
}

/** One of the two pages. */
export interface Screen {
  isBasketFull?(): boolean;
  showNewItems?(): void;
  countNew?(): void;
  destroy(): void;
}

/** What shop and wardrobe have in common while they are open: the figure as the server knows it, and the pages of the look book. */
export class DressUpController implements DressUpPage {
  readonly #isShop: boolean;
  readonly #worn = new DressUpItemCollection<WardrobeItemData>();
  readonly #screen: Screen;
  #lastSaved: Outfit | undefined;
  #lookSlots = FIRST_PAGES;
  #freeLookSlots = FIRST_PAGES;
  #isClosed = false;

  constructor(
    isShop: boolean,
    makeScreen: (
      $view: ElementSet,
      worn: DressUpItemCollection<WardrobeItemData>,
      controller: DressUpController,
    ) => Screen,
  ) {
    this.#isShop = isShop;
    const isBoy = ClientContext.get().getClientData()?.getGender() === AvatarGender.BOY;
    const $view = getDressUpViewClone$();
    part($('#dressUp').toggleClass('boy', isBoy), '.dressUp-content').append($view);
    bindShortcuts($view);
    this.#screen = makeScreen($view, this.#worn, this);
    dressUpPage.current = this;
    const isPhone = LayoutTarget.w320.isActive();
    if (isPhone) {
      topbar.current?.setFloatingTopBarAlwaysOpen(true);
      // By "Back" it may come beneath a chat, and the row would lie over the way out of that.
      if (OverlayController.get().getLength() === 0) topbar.current?.openFloatingTopbar();
    }
    pavrin.getPage().addOnCloseFunction(() => {
      this.#close();
      if (!isPhone) return;
      topbar.current?.setFloatingTopBarAlwaysOpen(false);
      topbar.current?.closeFloatingTopbar();
    });
    this.#load();
  }

  #close(): void {
    this.#screen.destroy(); // the wardrobe saves what is worn
    this.#isClosed = true;
    this.#worn.closeViews();
    this.#worn.resetItemCollection([]);
    if (dressUpPage.current === this) dressUpPage.current = undefined;
  }

  // The figure

  #load(): void {
    const read = (_handle: unknown, answer: Answer<'wardrobe.data.get'>) => {
      this.#lookSlots = answer.totalLookSlots;
      this.#freeLookSlots = answer.availableLookSlots;
      this.#dress(answer.uiidAvatarString);
    };
    pavrin.getGlobalPage().pipeRequest('wardrobe.data.get', {}, read, (_handle, { errorText = '' }) => {
      handleError(`Unable to load wardrobe data: ${errorText}`);
    });
  }

  /** An avatar string that names the very things. */
  #dress(uiidAvatarString: string): void {
    const avatar = Avatar.parseString(uiidAvatarString);
    this.updateAvatar(avatar.getPoseId(), avatar.getItemIds());
  }

  updateAvatar(poseId: number, uiids: readonly number[]): void {
    DressUpItemDataStore.get().getDataItemsById([...uiids, `pose_${poseId}`], (items) => {
      if (this.#isClosed) return;
      this.#worn.resetItemCollection(this.#isShop ? items.filter((item) => BARE.includes(item.getCategory())) : items);
      this.#lastSaved = { poseId, uiids: [...uiids] };
    });
  }

  /** Friends see it at once. A figure that the server refuses is dressed again as it was. */
  saveOutfit(poseId: number, items: readonly WardrobeItemData[]): void {
    const uiids = items.map((item) => item.getUniqueItemId());
    if (!this.#hasChanged({ poseId, uiids })) return;
    this.#lastSaved = undefined;
    const account = ClientContext.get().getAccount();
    account.updateAvatarItems(
      poseId,
      items.map((item) => item.getAvatarItemId()),
    );
    pavrin.getGlobalPage().pipeRequest(
      'wardrobe.avatar.save',
      { uiids, poseId },
      () => {
        this.#lastSaved = { poseId, uiids };
      },
      (_handle, { errorText = '', isCustom, avatar, uiidAvatarString }) => {
        handleError(`Couldn't save outfit because: ${errorText}`);
        if (!isCustom || avatar === undefined || uiidAvatarString === undefined) return;
        account.setAvatarString(avatar);
        this.#dress(uiidAvatarString);
      },
    );
  }

  #hasChanged({ poseId, uiids }: Outfit): boolean {
    const saved = this.#lastSaved;
    return saved?.poseId !== poseId || saved.uiids.join() !== uiids.join();
  }

  // What others ask of the page

  purchaseBoxContainsItems(): boolean {
    return this.#screen.isBasketFull?.() ?? false;
  }

  showNewItems(): void {
    this.#screen.showNewItems?.();
  }

  notifyGiftOpened(): void {
    this.#screen.countNew?.();
  }

  getTotalNumberOfLookBookSlots(): number {
    return this.#lookSlots;
  }

  getAvailableLookSlots(): number {
    return this.#freeLookSlots;
  }

  incrementTotalNumberOfLookBookSlots(amount = 1): void {
    this.#lookSlots += amount;
  }

  incrementAvailableLookSlots(amount = 1): void {
    this.#freeLookSlots += amount;
  }

  decrementAvailableLookSlots(): void {
    this.#freeLookSlots--;
  }
}
