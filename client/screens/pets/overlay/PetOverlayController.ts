import { DimmingMode } from '../../../../contract/codes/interface.ts';
import { PetItemViewType } from '../../../../contract/codes/pets.ts';
import { tellRefusal } from '../../../framework/dialogs/tellRefusal.ts';
import type { ElementSet } from '../../../framework/dom/ElementSet.ts';
import { BrowserSupport } from '../../../framework/environment/BrowserSupport.ts';
import { LayoutTarget } from '../../../framework/environment/LayoutTarget.ts';
import { CenteredOverlay } from '../../../framework/overlays/CenteredOverlay.ts';
import { part, template } from '../../../framework/pages/template.ts';
import type { OwnView } from '../../../framework/util/Views.ts';
import { ClientContext } from '../../../players/accounts/ClientContext.ts';
import { PetController } from '../PetController.ts';
import type { PetItemData } from '../PetItemData.ts';
import { PetItemDataStore } from '../PetItemDataStore.ts';
import type { PetMenu } from '../PetMenu.ts';
import { PetItemOverlayView } from './PetItemOverlayView.ts';

const getPetOverlayTemplate$ = template('.pet-overlay');

/** Shows one pet from near: one's own, somebody else's, or one to take home. It opens at once, the pet comes when it is known. */
export class PetOverlayController implements OwnView<PetItemData> {
  readonly $petOverlay = getPetOverlayTemplate$();
  readonly #overlay: CenteredOverlay;
  readonly #menu: PetMenu | undefined;
  readonly #isInShop: boolean;
  #pet: PetItemData | undefined;
  #view: PetItemOverlayView | undefined;
  #isClosed = false;

  constructor(petId?: number, pet?: PetItemData, menu?: PetMenu, focusName = false, isInShop = false) {
    this.#menu = menu;
    this.#isInShop = isInShop;
    this.$petOverlay.toggleClass('browser', LayoutTarget.browser.isActive());
    part(this.$petOverlay, '.pet-overlay-close-button').on('click', () => this.closeOverlay());
    this.#overlay = new CenteredOverlay(this.$petOverlay, DimmingMode.ALL, {
      shouldCenterBelowTopBar: true,
      closesOnBack: true,
      // The name stays in sight above the keyboard.
      bottomAllignForKeyboardInput: BrowserSupport.get().isAndroid() && !LayoutTarget.w320.isActive(),
      onOpenTransitionCompleted: () => {
        if (focusName) this.#view?.focusEditNameField(true);
      },
      onClose: () => {
        this.#isClosed = true;
        this.#view?.removeView();
        PetItemDataStore.get().removeOwnView(this);
      },
    });
    this.#overlay.open();
    PetItemDataStore.get().addOwnView(this);
    if (pet) this.#show(pet);
    else if (petId !== undefined) {
      const show = (found: PetItemData) => this.#show(found);
      PetItemDataStore.get().getPetFromId(petId, show, (refusal) => {
        this.closeOverlay(); // it has gone, and nobody waits for it
        tellRefusal(refusal);
      });
    }
  }

  /** With all that lies above it. An answer may come when it has gone. */
  closeOverlay(): void {
    if (this.#overlay.getHdl()?.isOpen()) this.#overlay.closeAllAboveIncludingThis();
  }

  /** Somebody has bought it. Whatever lies above, such as a game, ends by itself. */
  thingGone(pet: PetItemData): void {
    if (pet.getPetId() === this.#pet?.getPetId()) this.#overlay.closeOnlyThis();
  }

  /** Whether it was opened from the list of a room. */
  isFromRoom(): boolean {
    return this.#menu !== undefined;
  }

  /** Puts the pet into the room; returns the room's id. */
  insertPetItem(petTypeId: number, petId: number, petPoints: number): number {
    if (!this.#menu) throw new Error('There is no room to put a pet into');
    this.#menu.hideMenu();
    return this.#menu.insertPetItem(petTypeId, petId, petPoints);
  }

  /** With an id it was an offer of another player. */
  petAdopted(petId?: number): void {
    this.#menu?.petAdopted(petId);
  }

  /** The player has said goodbye. Nobody walks along then, whichever pet it was. */
  deletePet(): void {
    const pet = this.#pet;
    if (!pet) return;
    pet.unFollowAvatar();
    PetController.get().deletePet(pet.getPetId(), () => {
      this.#menu?.updateMyPetList();
      this.closeOverlay();
    });
  }

  #show(pet: PetItemData): void {
    if (this.#isClosed) return;
    this.#pet = pet;
    part(this.$petOverlay, '.pet-overlay-container-loading').remove();
    this.#view = new PetItemOverlayView(pet, this.#viewTypeOf(pet), this);
    part(this.$petOverlay, '.pet-overlay-container').append(this.#view.getHtml$() as ElementSet);
  }

  /** Their own pet belongs to its owner also where it is on offer. */
  #viewTypeOf(pet: PetItemData): PetItemViewType {
    if (this.#isInShop) return PetItemViewType.PET_VIEW_SHOP;
    const isOwn = ClientContext.get().isOwnAccount(pet.getOwnerAccountId() ?? 0);
    return isOwn ? PetItemViewType.PET_VIEW : PetItemViewType.PET_VIEW_VISITOR;
  }
}
