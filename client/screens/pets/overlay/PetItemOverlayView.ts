/*
 * Builds the card of one pet and keeps it in step with the pet's data. The view itself draws what
 * all kinds of card share, the picture and, outside the shop, the level bar, and leaves the rest
 * to a role chosen by the view type. It registers with the pet when built, so updates arrive until
 * removeView is called; each goes first to the view's own handlers and then to the role.
 */
import { PetItemViewType, PetViewUpdateType } from '../../../../contract/codes/pets.ts';
import type { ElementSet } from '../../../framework/dom/ElementSet.ts';
import { LayoutTarget } from '../../../framework/environment/LayoutTarget.ts';
import { part, template } from '../../../framework/pages/template.ts';
import { PetPointBarController } from '../levelbar/PetPointBarController.ts';
import type { PetItemData, PetView } from '../PetItemData.ts';
import { OwnerRole } from './OwnerRole.ts';
import type { PetOverlayController } from './PetOverlayController.ts';
import type { PetRole, PetInCard } from './PetRole.ts';
import { ShopRole } from './ShopRole.ts';
import { showPrice } from './showPrice.ts';
import { VisitorRole } from './VisitorRole.ts';

const getPetOverlayItemTemplate$ = template('.pet-overlay-item');

/** Width and height of the picture. */
const PHONE = [223, 257] as const;
const BROWSER = [344, 390] as const;
const TABLET = [538, 608] as const;

/**
 * Each role is built with the same single argument, so a new view type needs only its class here.
 */
const ROLES = {
  [PetItemViewType.PET_VIEW]: OwnerRole,
  [PetItemViewType.PET_VIEW_VISITOR]: VisitorRole,
  [PetItemViewType.PET_VIEW_SHOP]: ShopRole,
};

/** A pet at home, with its level, its name and what this player can do for it. */
export class PetItemOverlayView implements PetView {
  readonly #pet: PetItemData;
  readonly #viewType: PetItemViewType;
  readonly #$element = getPetOverlayItemTemplate$();
  readonly #levelBar: PetPointBarController | undefined;
  readonly #role: PetRole;

  constructor(pet: PetItemData, viewType: PetItemViewType, overlay: PetOverlayController) {
    this.#pet = pet;
    this.#viewType = viewType;
    // From here on the pet holds this view, and removeView has to be called to let go of it.
    pet.addView(this);
    if (viewType !== PetItemViewType.PET_VIEW_SHOP) {
      this.#levelBar = new PetPointBarController(pet);
      this.#$element.append(this.#levelBar.getHtml$());
    }
    const shown: PetInCard = { pet, overlay, $element: this.#$element, levelBar: this.#levelBar };
    this.#$element.toggleClass('inShop', viewType === PetItemViewType.PET_VIEW_SHOP);
    if (pet.getPetPetType().isSapphirePet()) this.#$element.addClass('pet-overlay-sapphire');
    // The price goes in before the role is built, because an owner's NameField looks for its
    // pencil button in the constructor and stops there if it finds none. The role in turn has to
    // exist before the first #decorate, which calls it.
    if (viewType === PetItemViewType.PET_VIEW_SHOP || pet.isForSale()) showPrice(this.#$element, pet);
    this.#role = new ROLES[viewType](shown);
    this.#decorate();
  }

  getHtml$(): ElementSet {
    return this.#$element;
  }

  /** Only owners see how their pet rests. */
  requiresTimebarUpdate(): boolean {
    return this.#viewType === PetItemViewType.PET_VIEW;
  }

  updateView(kind: PetViewUpdateType): void {
    // Kinds without an entry here, such as NAME_UPDATE, still reach the role below. A DATA_UPDATE
    // reaches it twice, through decorate and through updateView.
    const updates: Partial<Record<PetViewUpdateType, () => void>> = {
      [PetViewUpdateType.DATA_UPDATE]: () => this.#decorate(),
      [PetViewUpdateType.LEVEL_UPDATE]: () => this.#levelBar?.updateLevelBar(),
      [PetViewUpdateType.GROW_PET]: () => this.#showPicture(),
    };
    updates[kind]?.();
    this.#role.updateView?.(kind);
  }

  /** The name can be written now; with `focusField` the caret is in it at once. */
  focusEditNameField(focusField: boolean): void {
    // Only the owner's role has editName; for a visitor or in the shop the call does nothing.
    this.#role.editName?.(focusField);
  }

  removeView(): void {
    this.#pet.removeView(this);
    this.#role.close?.();
  }

  #decorate(): void {
    this.#showPicture();
    this.#role.decorate();
  }

  #showPicture(): void {
    // The narrow layout is asked first and wins if both tests hold; when neither does, the
    // tablet's size is used. The choice is made anew at each drawing.
    const [width, height] = LayoutTarget.w320.isActive() ? PHONE : LayoutTarget.browser.isActive() ? BROWSER : TABLET;
    part(this.#$element, '.pet-overlay-item-home').attr('data-age', this.#pet.getPetLevel().getPetAge());
    const $picture = part(this.#$element, '.pet-overlay-item-pet-image');
    // Without a visual the picture is left as it was, though the age above has been set already.
    this.#pet.getPetVisual()?.setAsBackground($picture, width, height, true);
  }
}
