import type { PetRecord } from '../../../contract/pets.ts';
import { showAlert } from '../../framework/dialogs/showAlert.ts';
import { tellRefusal } from '../../framework/dialogs/tellRefusal.ts';
import { pavrin } from '../../framework/pavrin.ts';
import { Lumt } from '../../framework/texts/Lumt.ts';
import { handleError } from '../../framework/util/ErrorUtils.ts';
import { type Purchase, purchase } from '../../players/accounts/purchase.ts';
import { PetLevel } from './PetLevel.ts';
import { petShelf } from './petShelf.ts';
import type { PetType } from './PetType.ts';
import { PetTypeFactory } from './PetTypeFactory.ts';

/** What it costs to wake a pet that has just begun to rest, where the server doesn't say. */
const USUAL_WAKING_PRICE = 50;

const nothing = (): void => undefined;

/**
 * Asks the server for whatever changes a pet. All goes through the global page, as it counts wherever the player is when
 * the answer comes. What the screen shows meanwhile is the business of the record and its views.
 */
export class PetController {
  static #instance: PetController | undefined;

  /** Pets of others that have had their treat today. One that was refused counts, too. */
  readonly #treated = new Set<number>();
  #buyoutPrice = USUAL_WAKING_PRICE;

  static init(onSuccess: () => void, onError: () => void): void {
    PetController.#instance = new PetController(onSuccess, onError);
  }

  static get(): PetController {
    if (!PetController.#instance) throw new Error('PetController.get() called before it was initialized');
    return PetController.#instance;
  }

  private constructor(onSuccess: () => void, onError: () => void) {
    pavrin.getGlobalPage().pipeRequest(
      'pets.get.treated.pets',
      {},
      (_handle, { treatedPetIds, buyoutPrice }) => {
        for (const id of treatedPetIds) this.#treated.add(id);
        this.#buyoutPrice = buyoutPrice ?? this.#buyoutPrice;
        onSuccess();
      },
      () => onError(),
    );
  }

  hasTreatedPet(petId: number): boolean {
    return this.#treated.has(petId);
  }

  /** Of a whole rest. */
  getBuyoutPrice(): number {
    return this.#buyoutPrice;
  }

  /** Answers with all points that the pet has then. */
  claimTreatPoints(petId: number, onSuccess: (points: number) => void, onError: () => void): void {
    pavrin.getGlobalPage().pipeRequest(
      'pets.claim.treats',
      { petId },
      (_handle, { points }) => onSuccess(points),
      () => onError(),
    );
  }

  petLevelUpRequest(petId: number, onSuccess: (points: number, level: PetLevel) => void, onError: () => void): void {
    pavrin.getGlobalPage().pipeRequest(
      'pets.levelup.request',
      { petId },
      (_handle, { petPoints, petLevel }) =>
        onSuccess(petPoints, new PetLevel(petLevel, PetTypeFactory.get().getPetLevels())),
      (_handle, { pet }) => {
        this.#correct(pet);
        onError();
      },
    );
  }

  /** Asks, pays and takes the pet home. `onEnd` follows however it ends, also when the player has said no. */
  adoptPet(
    type: PetType,
    question: Purchase<'pets.adopt.pet'>['question'],
    onAdopted: () => void,
    onEnd = nothing,
  ): void {
    const isSapphirePet = type.isSapphirePet();
    purchase({
      price: isSapphirePet ? { sapphires: type.getPriceSapphires() } : { diamonds: type.getPrice() },
      name: 'pets.adopt.pet',
      fields: { pet: type.getTypeId() },
      ...(question && { question }),
      onDone: ({ pet }) => {
        petShelf.current?.adoptPet(pet);
        onEnd();
        onAdopted();
      },
      onRefused: (refusal) => {
        onEnd();
        if (refusal.notEnoughMoney) showAlert(Lumt.get(isSapphirePet ? 2386 : 1113));
        else tellRefusal(refusal);
      },
      onCancel: onEnd,
    });
  }

  /** A refusal leaves the pet where it is. */
  deletePet(petId: number, callback: () => void): void {
    pavrin.getGlobalPage().pipeRequest(
      'pets.delete.pet',
      { petId },
      () => {
        petShelf.current?.removePetFromMyPets(petId);
        callback();
      },
      (_handle, refusal) => tellRefusal(refusal),
    );
  }

  /** With 0 no pet walks along. */
  followAvatar(petId: number, onError: () => void): void {
    pavrin.getGlobalPage().pipeRequest('pets.follow.avatar', { petId }, nothing, () => onError());
  }

  /** Answers with the name as the server keeps it. */
  renamePet(petId: number, petName: string, callback: (name: string) => void): void {
    pavrin.getGlobalPage().pipeRequest(
      'pets.rename.pet',
      { petId, petName },
      (_handle, { nameFiltered }) => callback(nameFiltered),
      (_handle, { errorText }) => {
        if (errorText) handleError(errorText);
      },
    );
  }

  treatPet(petId: number, errorCallback: () => void, points: number): void {
    this.#treated.add(petId);
    pavrin.getGlobalPage().pipeRequest('pets.give.treat', { petId, points }, nothing, (_handle, { pet }) => {
      this.#correct(pet);
      errorCallback();
    });
  }

  /** The server has refused something, and says how the pet really is. */
  #correct(pet: PetRecord | undefined): void {
    if (pet) petShelf.current?.updatePetItemData(pet.petId, pet);
  }
}
