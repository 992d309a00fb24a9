/*
 * Fills the card of a pet that belongs to somebody else. The visitor can go to the owner's rooms,
 * give a treat and, if the pet is on offer, buy it. A treat is counted and celebrated at once,
 * without waiting for the answer, and a callback handed to the pet puts the count right if it has
 * to be taken back. The number of treats lives in the client's data and is written to the card
 * after each change.
 */
import type { PetRecord } from '../../../../contract/pets.ts';
import { LevelRewardId } from '../../../../contract/codes/levelRewards.ts';
import { PetViewUpdateType } from '../../../../contract/codes/pets.ts';
import { AudioClip } from '../../../framework/audio/AudioClip.ts';
import { showConfirm } from '../../../framework/dialogs/showConfirm.ts';
import { $new, type ElementSet } from '../../../framework/dom/ElementSet.ts';
import { part } from '../../../framework/pages/template.ts';
import { startTimeout } from '../../../framework/pages/timers.ts';
import { pavrin } from '../../../framework/pavrin.ts';
import { Lumt } from '../../../framework/texts/Lumt.ts';
import { placeInContent } from '../../../framework/util/places.ts';
import { AccountDataStore } from '../../../players/accounts/AccountDataStore.ts';
import { ClientContext } from '../../../players/accounts/ClientContext.ts';
import { LevelRewardController } from '../../../players/levels/LevelRewardController.ts';
import { topbar } from '../../topbar/slot.ts';
import { buyPet } from '../buyPet.ts';
import { bindBuyButton } from './bindBuyButton.ts';
import type { PetRole, PetInCard } from './PetRole.ts';
import { priceOf } from './showPrice.ts';

const TREAT_ICON = '/pets/img/w768/pets_icons_spritesheet_w768_v2.png';
const { REWARD_FENBY_TREAT } = LevelRewardId;
const FLIGHT_SECONDS = 2;
const HEART_STAYS = 3000;

/** A player with somebody else's pet: a treat is good for both. It may be on offer, too. */
export class VisitorRole implements PetRole {
  readonly #shown: PetInCard;
  readonly #$treat: ElementSet;
  /**
   * Once true it stays so for as long as this card exists, and each later press that gets this far
   * shows the words about having none.
   */
  #hasNoTreats = false;

  constructor(shown: PetInCard) {
    this.#shown = shown;
    const { pet, $element } = shown;
    part($element, '.pet-overlay-item-games').remove();
    $element.find('.pet-overlay-item-name-textfield').addClass('guest').attr('disabled', '').val(pet.getShownName());
    part($element, '.pet-overlay-item-garden-button')
      .removeClass('notDisplayed')
      .on('click', () => pavrin.navigateTo(`/rooms/room.fjor&fenbys&aid=${pet.getOwnerAccountId()}`));
    this.#$treat = part($element, '.pet-overlay-item-treat-button').on('click', () => this.#treat());
    if (pet.isForSale() && !pet.isNewbiePet()) this.#offer();
  }

  decorate(): void {
    const { pet, $element } = this.#shown;
    $element.find('.pet-overlay-item-name-textfield').val(pet.getShownName());
    // The reward decides only whether the number of treats is shown. The button itself depends on
    // the pet, so a player without the reward can still see it; #treat then lets eatsClick take
    // the press.
    const mayTreat = LevelRewardController.get().hasLevelReward(REWARD_FENBY_TREAT);
    part($element, '.pet-overlay-item-treat-available-container').toggleClass('notDisplayed', !mayTreat);
    this.#showTreatsLeft();
    this.#showTreatButton();
  }

  updateView(kind: PetViewUpdateType): void {
    // A new name redraws everything, the treats left included.
    if (kind === PetViewUpdateType.NAME_UPDATE) this.decorate();
    if (kind === PetViewUpdateType.TREAT_UPDATE) this.#showTreatButton();
  }

  #showTreatButton(): void {
    this.#$treat.toggleClass('notDisplayed', !this.#shown.pet.isEligebleForTreat());
    LevelRewardController.get().decorateElement(
      this.#$treat,
      REWARD_FENBY_TREAT,
      TREAT_ICON,
      part(this.#$treat, '.icon'),
    );
  }

  #showTreatsLeft(): void {
    // Shows 0 as long as the client's data is not there; a press on the button does nothing then.
    const left = ClientContext.get().getClientData()?.getTreatsAvailable() ?? 0;
    part(this.#shown.$element, '.pet-overlay-item-treat-avalable').text(left);
  }

  #treat(): void {
    const { pet } = this.#shown;
    const clientData = ClientContext.get().getClientData();
    // A press that the level reward eats ends here, before the treats are counted, so a player
    // without the reward isn't told that they have run out.
    if (!clientData || LevelRewardController.get().eatsClick(this.#$treat, REWARD_FENBY_TREAT)) return;
    this.#hasNoTreats ||= clientData.getTreatsAvailable() <= 0;
    if (this.#hasNoTreats) {
      const words = Lumt.get(2381).replace('$TOTALTREATS$', String(clientData.getTreatsTotal()));
      showConfirm(words, Lumt.get(2382), Lumt.get(2315));
      return;
    }
    if (!pet.isEligebleForTreat()) return; // the second of two quick presses
    // Worked out once from the pet's level and the player's, so that the pet and the giver get the
    // same number.
    const points = pet.getPetLevel().getTreatPoints(Number(clientData.getLevelNumber()));
    // Undoes what is done below. With 3 treats the card shows 2 after the press and 3 again after
    // this. The points may have flown to the player by then, so the top bar is asked to check its
    // sum.
    const takeBack = () => {
      clientData.incrementTreatsAvailable(1);
      this.#showTreatsLeft();
      topbar.current?.pointsSanityCheck();
    };
    pet.treatPet(takeBack, points);
    this.#celebrate(points);
    clientData.decrementTreatsAvailable();
    this.#showTreatsLeft();
  }

  /** A heart, the animal's voice, and the same points for whoever gave the treat. */
  #celebrate(points: number): void {
    const { pet, $element } = this.#shown;
    const $heart = part($element, '.pet-overlay-item-treat-heart').addClass('fadeIn');
    // Measured now and kept, because the points may fly only after the voice, and they are to
    // start from where the heart was shown.
    const { left, top } = placeInContent($heart);
    const fly = () => ClientContext.get().getClientData()?.addPoints(points, left, top, FLIGHT_SECONDS);
    const voice = AudioClip.AUDIOCLIP_PET_TREATS[pet.getPetPetType().getTreatSoundId()];
    // Without a voice the points fly at once; there is no pause in its place as on the owner's
    // card.
    if (voice) voice.play(undefined, fly);
    else fly();
    // Counted from the press and not from the end of the voice, so a long clip doesn't keep the
    // heart.
    startTimeout(() => $heart.removeClass('fadeIn'), HEART_STAYS, pavrin.getGlobalPage());
  }

  /** Its owner sells it: their name hangs on the picture. */
  #offer(): void {
    const { pet, $element } = this.#shown;
    // The answer may come after the card is shown, so the nameplate is added when it does. If no
    // account is found, the picture stays without one.
    AccountDataStore.get().getAccount(pet.getOwnerAccountId() ?? 0, (seller) => {
      if (seller) part($element, '.pet-overlay-item-home').append($new('span', 'seller-nameplate', seller.getName()));
    });
    const onGone = () => this.#shown.overlay.closeOverlay();
    // The id tells the menu that this was another player's offer; the shop's role calls petAdopted
    // without one.
    const onBought = ({ petId }: PetRecord) => {
      this.#shown.overlay.petAdopted(petId);
      this.#shown.overlay.closeOverlay();
    };
    // If the pet has gone, the card closes without telling the menu of an adoption. The button's
    // own onEnd is passed on, so that it learns when the attempt is over.
    bindBuyButton(this.#shown, (onEnd) => buyPet(pet.getPetId(), priceOf(pet), { onBought, onGone, onEnd }));
  }
}
