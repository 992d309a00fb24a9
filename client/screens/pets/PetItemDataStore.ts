import { PetViewUpdateType } from '../../../contract/codes/pets.ts';
import type { Refusal } from '../../../contract/messages.ts';
import type { PetRecord } from '../../../contract/pets.ts';
import { startInterval, stopTimer, type Timer } from '../../framework/pages/timers.ts';
import { pavrin } from '../../framework/pavrin.ts';
import { type OwnView, ViewList } from '../../framework/util/Views.ts';
import { ClientContext } from '../../players/accounts/ClientContext.ts';
import { PetItemData } from './PetItemData.ts';
import { petShelf } from './petShelf.ts';
import { PetTypeFactory } from './PetTypeFactory.ts';

/** How often a view hears how its pet rests, in ms. */
const REFRESH = 10_000;

/** The player's own pets, and those of others that were looked at. */
export class PetItemDataStore {
  static #instance: PetItemDataStore | undefined;

  /** The last to move in is the first. */
  #myPets: PetItemData[] = [];
  readonly #petsById = new Map<number, PetItemData>();
  readonly #ownViews = new ViewList<OwnView<PetItemData>>();
  readonly #petsOfOthers = new Map<number, PetItemData[]>();
  /** Whose views want to know how they rest. */
  readonly #resting = new Set<PetItemData>();
  #refreshing: Timer | undefined;

  static init(onSuccess: () => void, onError: () => void): void {
    const store = new PetItemDataStore();
    PetItemDataStore.#instance = store;
    petShelf.current = store;
    store.#load(onSuccess, onError);
  }

  static get(): PetItemDataStore {
    if (!PetItemDataStore.#instance) throw new Error('PetItemDataStore not initialized');
    return PetItemDataStore.#instance;
  }

  /** Also while the pets are still on their way. */
  static isReady(): boolean {
    return PetItemDataStore.#instance !== undefined;
  }

  #load(onSuccess: () => void, onError: () => void): void {
    const page = pavrin.getGlobalPage();
    page.addPipeListener('pets.push.treat', (_handle, { petId, treatPoints }) => {
      const pet = this.#myPets.find((own) => own.getPetId() === petId);
      if (pet) pet.addTreatPoints(treatPoints);
      else console.error('Error: Received a treat push, but was unable to find pet among myPets');
    });
    page.addPipeListener('pet.received', (_handle, { pet }) => this.adoptPet(pet));
    page.addPipeListener('wardrobe.push.item', (_handle, push) => {
      if (push.action === 'fenby.sold') this.removePetFromMyPets(push.petid);
    });
    page.addPipeListener('shop.push.item', (_handle, push) => {
      if (push.action !== 'secondhand.fenby.remove') return;
      this.removeFromSaleIfLoaded(push.petid);
      this.#petsOfOthers.clear(); // somebody may have bought it
    });
    page.pipeRequest(
      'pets.get.all',
      { accountId: ClientContext.get().getAccount().getAccountId() },
      (_handle, { pets }) => {
        this.#myPets = this.#fileAll(pets);
        onSuccess();
      },
      (_handle, error) => {
        console.error('Error initialising PetItemDataStore: ', error);
        onError();
      },
    );
  }

  // Finding

  /** The list itself, not a copy. */
  getMyPets(): readonly PetItemData[] {
    return this.#myPets;
  }

  /** A pet that is known is handed over before this returns, any other when it has come; one that is gone never comes. */
  getPetFromId(
    petId: number,
    callback: (pet: PetItemData) => void,
    onRefused: (refusal: Refusal<'pets.get.pet'>) => void = () => undefined,
  ): void {
    const known = this.#petsById.get(petId);
    if (known) {
      callback(known);
      return;
    }
    pavrin.getGlobalPage().pipeRequest(
      'pets.get.pet',
      { petId },
      (_handle, { pet: record }) => {
        const pet = this.#file(record);
        if (pet) callback(pet);
      },
      (_handle, refusal) => onRefused(refusal),
    );
  }

  /** The pets of another player, if they are known; else they are asked for, and the callback gets them. */
  getPetsForUser(
    accountId: number,
    callback: (pets: readonly PetItemData[]) => void,
  ): readonly PetItemData[] | undefined {
    const known = this.#petsOfOthers.get(accountId);
    if (known) return known;
    pavrin.getGlobalPage().pipeRequest('pets.get.all', { accountId }, (_handle, { pets: records }) => {
      const pets = this.#fileAll(records);
      this.#petsOfOthers.set(accountId, pets);
      callback(pets);
    });
    return undefined;
  }

  // Coming and going

  /** A pet moves in: bought, won, or given. */
  adoptPet(record: PetRecord): PetItemData {
    const pet = this.#file(record);
    if (!pet) throw new Error(`Unknown petTypeId: ${record.petTypeId}`);
    this.#myPets = [pet, ...this.#myPets.filter((other) => other.getPetId() !== record.petId)];
    this.#ownViews.tell((view) => view.thingCame?.(pet));
    return pet;
  }

  /** What the server says of a pet, whoever's it is. */
  updatePetItemData(petId: number, record: PetRecord): void {
    const known = this.#petsById.get(petId);
    if (known) known.updateData(record);
    else this.#file(record);
  }

  /** It has been sold, or has gone. */
  removePetFromMyPets(petId: number): void {
    const gone = this.#myPets.find((pet) => pet.getPetId() === petId);
    this.#myPets = this.#myPets.filter((pet) => pet !== gone);
    this.#petsById.delete(petId);
    if (gone) this.#ownViews.tell((view) => view.thingGone?.(gone));
  }

  addOwnView(view: OwnView<PetItemData>): void {
    this.#ownViews.add(view);
  }

  removeOwnView(view: OwnView<PetItemData>): void {
    this.#ownViews.remove(view);
  }

  removeFromSaleIfLoaded(petId: number): void {
    this.#petsById.get(petId)?.setIsForSale(false, 0, 0);
  }

  // Rooms

  /** An own pet stands in this room; 0 is one that was not saved yet, null none. False for pets of others. */
  setInUse(petId: number, roomId: number | null): boolean {
    const pet = this.#myPets.find((own) => own.getPetId() === petId);
    if (!pet) return false;
    pet.setInUse(roomId);
    this.#ownViews.tell((view) => view.thingMoved?.(pet));
    return true;
  }

  // Resting

  addItemToUpdateJob(pet: PetItemData): void {
    this.#resting.add(pet);
    // Owned by the global page: the views of the next page need it as well.
    this.#refreshing ??= startInterval(() => this.#refresh(), REFRESH, pavrin.getGlobalPage());
  }

  #refresh(): void {
    for (const pet of this.#resting) {
      if (pet.hasViews()) pet.updateViews(PetViewUpdateType.TIMEBAR_UPDATE);
      else this.#resting.delete(pet);
    }
    if (this.#resting.size > 0) return;
    stopTimer(this.#refreshing);
    this.#refreshing = undefined;
  }

  #fileAll(records: readonly PetRecord[]): PetItemData[] {
    return records.flatMap((record) => this.#file(record) ?? []);
  }

  /** A client that doesn't know a kind yet leaves its pets out. */
  #file(record: PetRecord): PetItemData | undefined {
    if (!PetTypeFactory.get().getPetType(record.petTypeId)) {
      console.warn(`Pet ${record.petId} is of the unknown kind ${record.petTypeId}`);
      return undefined;
    }
    const pet = new PetItemData(record, this);
    this.#petsById.set(record.petId, pet);
    return pet;
  }
}
