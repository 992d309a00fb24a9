/*
 * Draws one pet as a cell of a list and keeps it up to date. The constructor registers the cell
 * with its pet and draws it in full; afterwards updateView gets a kind of change and redraws just
 * the parts it touches. The view type decides what is shown and what a press does: the shop shows
 * a price instead of name and level, while in a room's edit mode a press can put the pet there,
 * and otherwise opens it. removeView ends the registration.
 */
import { AnimationFade } from '../../../../contract/codes/interface.ts';
import { LevelRewardId } from '../../../../contract/codes/levelRewards.ts';
import { PetItemViewType, PetViewUpdateType } from '../../../../contract/codes/pets.ts';
import type { ElementSet } from '../../../framework/dom/ElementSet.ts';
import { BrowserSupport } from '../../../framework/environment/BrowserSupport.ts';
import { LayoutTarget } from '../../../framework/environment/LayoutTarget.ts';
import { part, template } from '../../../framework/pages/template.ts';
import { Lumt } from '../../../framework/texts/Lumt.ts';
import { AnimationUtils } from '../../../framework/util/AnimationUtils.ts';
import { RealmUtil } from '../../../framework/util/RealmUtil.ts';
import { formatTimeUntil } from '../../../framework/util/timeTexts.ts';
import { LevelRewardController } from '../../../players/levels/LevelRewardController.ts';
import { openPet } from '../openPet.ts';
import type { PetItemData, PetView } from '../PetItemData.ts';
import { PetItemDataStore } from '../PetItemDataStore.ts';
import type { PetMenu } from '../PetMenu.ts';

const { PET_VIEW, PET_VIEW_SHOP } = PetItemViewType;
const { REWARD_FENBYGARDEN } = LevelRewardId;

export const getPetItemTemplate$ = template('.pet-item');

/** Room for the picture. */
const PHONE = [92, 92] as const;
const LARGE = [152, 145] as const;
const FADE_IN = 1500;
/** Cloths of the cells; a pet always has the same. */
const CLOTHS = 5;

/** One pet in a list of pets: of a room's owner, or in the shop. */
export class PetItemView implements PetView {
  readonly pet: PetItemData;
  readonly #viewType: PetItemViewType;
  readonly #menu: PetMenu;
  readonly #$element = getPetItemTemplate$();

  constructor(pet: PetItemData, viewType: PetItemViewType, menu: PetMenu) {
    this.pet = pet;
    this.#viewType = viewType;
    this.#menu = menu;
    // Negative ids, such as the placeholder's -1, are not registered, so such a cell is drawn once
    // and hears of no changes.
    if (pet.getPetId() >= 0) pet.addView(this);
    const support = BrowserSupport.get();
    // Pictures would flicker in a list that scrolls.
    if (support.isIos() || !support.isMobileDevice()) this.#$element.addClass('hw-accelerate');
    if (pet.is2ndHandItem()) this.#$element.attr('sid', pet.getPetId());
    // Kind 12 gets cloth 2, since 12 % 5 is 2; going by kind keeps the cloth the same when the
    // list is built anew.
    this.#$element.addClass(`pet-item-cloth${pet.getPetTypeId() % CLOTHS}`);
    part(this.#$element, '.pet-item-picture').on('click', () => this.#press());
    part(this.#$element, '.pet-item-treat-icon').on('click', () => this.#open());
    this.#decorate();
    if (this.#isPlaceholder()) {
      const $picture = part(this.#$element, '.pet-item-picture');
      LevelRewardController.get().decorateElement($picture, REWARD_FENBYGARDEN);
    }
  }

  getHtml$(): ElementSet {
    return this.#$element;
  }

  requiresTimebarUpdate(): boolean {
    return this.#viewType === PET_VIEW;
  }

  removeView(): void {
    this.pet.removeView(this);
  }

  hide(): void {
    // Opacity keeps the cell's place in the list, so nothing shifts when fadeIn brings it back.
    this.#$element.css('opacity', 0);
  }

  fadeIn(onFinished?: () => void): void {
    AnimationUtils.animateFade(this.#$element, AnimationFade.FADE_IN, onFinished, undefined, FADE_IN);
  }

  updateView(kind: PetViewUpdateType): void {
    const updates: Partial<Record<PetViewUpdateType, () => void>> = {
      [PetViewUpdateType.DATA_UPDATE]: () => this.#decorate(),
      [PetViewUpdateType.NAME_UPDATE]: () => this.#showName(),
      [PetViewUpdateType.LEVEL_UPDATE]: () => this.#showLevel(),
      [PetViewUpdateType.GROW_PET]: () => this.#showPicture(),
      [PetViewUpdateType.CLAIM_TREATS_UPDATE]: () => this.showMarks(),
      [PetViewUpdateType.FOLLOW_UPDATE]: () => this.showMarks(),
    };
    // A kind without an entry is ignored.
    updates[kind]?.();
  }

  /** The grey one that stands for the first pet, until a level brings it. */
  #isPlaceholder(): boolean {
    return this.pet.isNewbiePet() && this.pet.getPetId() === -1;
  }

  #isInShop(): boolean {
    return this.#viewType === PET_VIEW_SHOP;
  }

  #press(): void {
    const pet = this.pet;
    // The placeholder goes first, as there is no pet yet to place or open. A pet for sale is
    // opened even in edit mode, not put in the room.
    if (this.#isPlaceholder()) LevelRewardController.get().showLevelRewardOverlay(REWARD_FENBYGARDEN);
    else if (this.#menu.isInEditMode() && !this.#isInShop() && !pet.isForSale()) this.#putInRoom();
    else this.#open();
  }

  #putInRoom(): void {
    const pet = this.pet;
    // Compared with null, because 0 is a room too: one that was not saved yet.
    if (this.#viewType === PET_VIEW && pet.getRoomId() !== null) return; // it is there already
    const roomId = this.#menu.insertPetItem(pet.getPetTypeId(), pet.getPetId(), pet.getPetPoints());
    // Needs the id that insertPetItem returns. The store then tells its own views that the pet
    // moved; for a pet that isn't the player's it changes nothing.
    PetItemDataStore.get().setInUse(pet.getPetId(), roomId);
  }

  #open(): void {
    openPet({ petId: this.pet.getPetId(), pet: this.pet, menu: this.#menu, isInShop: this.#isInShop() });
  }

  /**
   * Runs again on DATA_UPDATE, so the steps set classes and texts outright instead of flipping
   * what is there.
   */
  #decorate(): void {
    this.#showPicture();
    this.#showName();
    this.#showLevel();
    this.showMarks();
    this.#showPrice();
  }

  #showPicture(): void {
    const [width, height] = LayoutTarget.w320.isActive() ? PHONE : LARGE;
    part(this.#$element, '.pet-item-picture')
      .attr('data-age', this.pet.getPetLevel().getPetAge())
      .toggleClass('inShop', this.#isInShop());
    // The last argument lets a later change of age show as growth; without a visual the old
    // picture stays.
    this.pet.getPetVisual()?.setAsBackground(part(this.#$element, '.pet-item-pet-image'), width, height, true);
  }

  #showName(): void {
    const name = this.pet.getShownName();
    part(this.#$element, '.pet-item-picture').attr('aria-label', name);
    // The shop leaves the name out of sight, but the label on the picture still has it.
    part(this.#$element, '.pet-item-name').text(this.#isInShop() ? '' : name);
  }

  #showLevel(): void {
    const level = this.pet.getPetLevel().getLevelNumber();
    part(this.#$element, '.pet-item-level-icon').text(level).toggleClass('notDisplayed', this.#isInShop());
  }

  /** What is special about it, and whether it stands in a room. */
  showMarks(): void {
    const pet = this.pet;
    const show = (name: string, isShown: boolean) =>
      part(this.#$element, `.pet-item-${name}`).toggleClass('notDisplayed', !isShown);
    show('in-use', this.#viewType === PET_VIEW && pet.getRoomId() !== null);
    show('treat-icon', this.#viewType === PET_VIEW && pet.hasUnclaimedTreatPoints());
    // A pet for sale isn't marked as walked, even if it follows.
    show('walked', !this.#isInShop() && pet.isPetFollowing() && !pet.isForSale());
    show('sapphire', pet.getPetPetType().isSapphirePet());
  }

  /** What a new one or another player's costs; how long the shop has it, and whether it has just come. */
  #showPrice(): void {
    const type = this.pet.getPetPetType();
    const isOffer = this.pet.is2ndHandItem();
    if (!this.#isInShop() && !isOffer) return;
    // An offer is priced by the pet itself, a new one by its kind; both answer getPriceSapphires,
    // but diamonds have different getters.
    const seller = isOffer ? this.pet : type;
    const sapphires = seller.getPriceSapphires();
    const diamonds = isOffer ? this.pet.getDiamondPrice() : type.getPrice();
    // Sapphires come before diamonds: 3 and 20 show as 3 with the sapphire class, 0 and 20 as 20
    // without it.
    part(this.#$element, '.pet-item-price')
      .removeClass('notDisplayed')
      .toggleClass('sapphire', sapphires > 0)
      .text(sapphires || diamonds);
    if (!this.#isInShop()) return;
    part(this.#$element, '.pet-item-new-indicator').text(Lumt.get(1069)).toggleClass('notDisplayed', !type.isNew());
    const left = type.getTsOut() - RealmUtil.get().getServerTimeSecs();
    // A kind without an end has 0 as getTsOut, which makes left negative, so the bar is not
    // revealed; an end at 1000 seen at 400 leaves 600 seconds.
    if (left <= 0) return;
    part(this.#$element, '.pet-item-timebar').removeClass('notDisplayed');
    part(this.#$element, '.pet-item-timebar b').text(formatTimeUntil(left, true));
  }
}
