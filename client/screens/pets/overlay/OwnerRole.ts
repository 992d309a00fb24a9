/*
 * Fills the card of a pet for its owner. Building it binds the buttons that stand in the card's
 * template and creates helpers for name, play and sale; what is shown later comes through
 * repaints, either a full one when the pet's data changes or a narrow one for a single kind of
 * update. A full repaint also claims the points that visitors' treats left behind, and a granted
 * claim runs a chain of timers that ends at the level bar. Where the games are closed there is no
 * play helper, so calls to it are optional.
 */
import { MainMenuPage } from '../../../../contract/codes/chat.ts';
import { PetViewUpdateType } from '../../../../contract/codes/pets.ts';
import { AudioClip } from '../../../framework/audio/AudioClip.ts';
import { showConfirm } from '../../../framework/dialogs/showConfirm.ts';
import { part } from '../../../framework/pages/template.ts';
import { startTimeout } from '../../../framework/pages/timers.ts';
import { pavrin } from '../../../framework/pavrin.ts';
import { Lumt } from '../../../framework/texts/Lumt.ts';
import { mainMenu } from '../../mainmenu/slot.ts';
import { PetItemDataStore } from '../PetItemDataStore.ts';
import { NameField } from './NameField.ts';
import type { PetRole, PetInCard } from './PetRole.ts';
import { areGamesClosed, PlayButtons } from './PlayButtons.ts';
import { SaleButton } from './SaleButton.ts';

/** What others gave stands in its bubble for a moment, then the pet speaks, and the points fly. All in ms. */
const BUBBLE_AFTER = 1000;
/**
 * Takes the place of the clip's length for a pet type without a voice.
 */
const SILENT_VOICE = 1500;
const BUBBLE_STAYS = 3000;

/** A player with a pet of their own. */
export class OwnerRole implements PetRole {
  readonly #shown: PetInCard;
  readonly #name: NameField;
  readonly #play: PlayButtons | undefined;
  /** Another try would be refused as well; the next one who looks claims what is waiting. */
  #claimWasRefused = false;

  constructor(shown: PetInCard) {
    this.#shown = shown;
    const { pet, $element } = shown;
    this.#name = new NameField(shown);
    if (areGamesClosed()) part($element, '.pet-overlay-item-games').remove();
    else this.#play = new PlayButtons(pet, $element);
    // One handler serves both directions, since it asks the pet at each press. It doesn't repaint
    // the button: that is left to #showWalking, by way of decorate or a FOLLOW_UPDATE.
    part($element, '.pet-overlay-item-follow-button')
      .removeClass('notDisplayed')
      .on('click', () => (pet.isPetFollowing() ? pet.unFollowAvatar() : pet.followAvatar()));
    // Read once, when the card is built, and decorate doesn't read it again. Only null means
    // outside a room, so an id of 0 would count as being in one.
    const isInRoom = pet.getRoomId() !== null;
    part($element, '.pet-overlay-item-delete-button')
      .removeClass('notDisplayed')
      .toggleClass('invisible', isInRoom)
      .on('click', () => this.#askForGoodbye());
    const isForRoom = shown.overlay.isFromRoom() && mainMenu.current?.getPage() === MainMenuPage.ROOM;
    part($element, '.room-item-overlay-insert-button')
      .toggleClass('invisible', isInRoom || !isForRoom || pet.isForSale())
      .on('click', () => this.#putInRoom());
    // Nothing keeps the new object, because it puts its own button into the row and lives on
    // through the click handler.
    if (!pet.isNewbiePet()) new SaleButton(pet, part($element, '.pet-overlay-item-bottom-container'));
  }

  decorate(): void {
    this.#showWalking();
    this.#name.show();
    this.#play?.update();
    // Each DATA_UPDATE leads here too, so without the flag a refused claim would be sent again
    // with every change of the pet.
    if (this.#shown.pet.hasUnclaimedTreatPoints() && !this.#claimWasRefused) this.#claimTreats();
  }

  updateView(kind: PetViewUpdateType): void {
    if (kind === PetViewUpdateType.NAME_UPDATE) this.#name.show();
    if (kind === PetViewUpdateType.FOLLOW_UPDATE) this.#showWalking();
    if (kind === PetViewUpdateType.TIMEBAR_UPDATE) this.#play?.update();
  }

  editName(focusField: boolean): void {
    this.#name.edit(focusField);
  }

  close(): void {
    this.#name.close();
  }

  #showWalking(): void {
    const isWalking = this.#shown.pet.isPetFollowing();
    part(this.#shown.$element, '.pet-overlay-item-follow-button')
      .toggleClass('active button-reward', isWalking)
      .toggleClass('button-quiet', !isWalking)
      .attr('aria-pressed', String(isWalking));
  }

  #askForGoodbye(): void {
    const leave = () => this.#shown.overlay.deletePet();
    showConfirm(Lumt.get(1855), Lumt.get(1856), Lumt.get(1056), Lumt.get(1035), leave);
  }

  #putInRoom(): void {
    const { pet, overlay } = this.#shown;
    // The order matters: the overlay hides the menu and hands back the room's id, which the store
    // needs to mark the pet as in use. Without a menu this call throws, which is why the button
    // stays invisible unless the card was opened from a room.
    const roomId = overlay.insertPetItem(pet.getPetTypeId(), pet.getPetId(), pet.getPetPoints());
    PetItemDataStore.get().setInUse(pet.getPetId(), roomId);
    overlay.closeOverlay();
  }

  #claimTreats(): void {
    this.#shown.pet.claimTreatPoints(
      (before, claimed) => this.#celebrate(before, claimed),
      () => {
        console.error(`The treats of pet ${this.#shown.pet.getPetId()} could not be claimed`);
        this.#claimWasRefused = true;
      },
    );
  }

  #celebrate(before: number, claimed: number): void {
    const { pet, $element, levelBar } = this.#shown;
    const page = pavrin.getGlobalPage();
    const $bubble = part($element, '.pet-overlay-item-treat-icon-container');
    // Counted from the answer to the claim, a pet without a voice shows its bubble at 1000 ms,
    // sends the points at 2500 and lets the bubble fade at 5500. With a voice, the last two steps
    // wait for the callback given to the clip instead.
    startTimeout(
      () => {
        part($bubble, '.pet-overlay-item-treat-points').text(`+${claimed}`);
        $bubble.removeClass('notDisplayed').addClass('bubbleIn fadeIn');
        const fly = () => {
          const $start = part($element, '.pet-item-pet-flying-point-launch-pad');
          levelBar?.claimPoints($start, before, claimed, true);
          startTimeout(() => $bubble.removeClass('fadeIn'), BUBBLE_STAYS, page);
        };
        const voice = AudioClip.AUDIOCLIP_PET_TREATS[pet.getPetPetType().getTreatSoundId()];
        if (voice) voice.play(undefined, fly);
        else startTimeout(fly, SILENT_VOICE, page);
      },
      BUBBLE_AFTER,
      page,
    );
  }
}
