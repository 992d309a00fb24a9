import { type PetCategory, PetViewUpdateType } from '../../../contract/codes/pets.ts';
import { NEWBIE_PET, type PetRecord, POWER_PLAY_REST, restLeft, wakingPrice } from '../../../contract/pets.ts';
import { tellRefusal } from '../../framework/dialogs/tellRefusal.ts';
import { RealmUtil } from '../../framework/util/RealmUtil.ts';
import { ClientContext } from '../../players/accounts/ClientContext.ts';
import { purchase } from '../../players/accounts/purchase.ts';
import { AvatarPet } from '../../players/avatars/AvatarPet.ts';
import { PetController } from './PetController.ts';
import type { PetLevel } from './PetLevel.ts';
import type { PetType } from './PetType.ts';
import { PetTypeFactory } from './PetTypeFactory.ts';
import type { PetVisual } from './PetVisual.ts';

const { DATA_UPDATE, NAME_UPDATE, LEVEL_UPDATE, FOLLOW_UPDATE, TIMEBAR_UPDATE, TREAT_UPDATE, CLAIM_TREATS_UPDATE } =
  PetViewUpdateType;

const LONGEST_NAME = 15;
const POWERED = 3;

/** Shows a pet, and is told of every change, until it is removed. */
export interface PetView {
  updateView(kind: PetViewUpdateType): void;
  /** Whether it shows how the pet rests, which changes by itself. */
  requiresTimebarUpdate(): boolean;
}

/** What a record needs of the store that it belongs to. */
interface Store {
  addItemToUpdateJob(pet: PetItemData): void;
}

/** What the shop builds without the server: a kind to take home, or the first pet before it has come. */
export type PartialPetRecord = Pick<PetRecord, 'petName' | 'petTypeId' | 'petPoints'> & Partial<PetRecord>;

type OnPoints = (before: number, more: number) => void;

/** One pet: the player's own, somebody else's, an offer, or a kind in the shop. What is done to it shows at once. */
export class PetItemData {
  #record: PartialPetRecord;
  /** Offers and kinds in the shop have none, and are not followed. */
  readonly #store: Store | undefined;
  readonly #isOffer: boolean;
  #views: readonly PetView[] = [];
  #gamePoints = 0;
  #isBeingWoken = false;
  /** Null in no room, 0 in one that was not saved yet. */
  #roomId: number | null = null;

  constructor(record: PartialPetRecord, store?: Store) {
    this.#record = { ...record };
    this.#store = store;
    this.#isOffer = Boolean(record.isForSale);
  }

  // Views

  addView(view: PetView): void {
    if (!this.#store) return;
    this.#views = [...this.#views, view];
    if (view.requiresTimebarUpdate()) this.#store.addItemToUpdateJob(this);
  }

  removeView(view: PetView): void {
    this.#views = this.#views.filter((other) => other !== view);
  }

  hasViews(): boolean {
    return this.#views.length > 0;
  }

  updateViews(kind: PetViewUpdateType): void {
    for (const view of this.#views) view.updateView(kind);
  }

  updateData(record: PetRecord): void {
    this.#record = { ...record };
    this.updateViews(DATA_UPDATE);
  }

  // Who it is

  /** -1 for a kind in the shop. */
  getPetId(): number {
    return this.#record.petId ?? -1;
  }

  /** Empty where the owner has chosen none. */
  getPetName(): string {
    return this.#record.petName;
  }

  /** What it is called, in any case. */
  getShownName(): string {
    return this.#record.petName || this.getPetPetType().getDefaultName();
  }

  getOwnerAccountId(): number | undefined {
    return this.#record.ownerAccountId;
  }

  getPetTypeId(): number {
    return this.#record.petTypeId;
  }

  isNewbiePet(): boolean {
    return this.#record.petTypeId === NEWBIE_PET;
  }

  /** Pets of unknown kinds never become a record. */
  getPetPetType(): PetType {
    const type = PetTypeFactory.get().getPetType(this.#record.petTypeId);
    if (!type) throw new Error(`Unknown petTypeId: ${this.#record.petTypeId}`);
    return type;
  }

  getPetCategory(): PetCategory {
    return this.getPetPetType().getPetCategory();
  }

  #isOwn(): boolean {
    return ClientContext.get().isOwnAccount(this.#record.ownerAccountId ?? 0);
  }

  // How grown up it is

  getPetPoints(): number {
    return this.#record.petPoints;
  }

  getPetLevel(): PetLevel {
    return PetTypeFactory.get().getPetLevelByPoints(this.#record.petPoints, this.isNewbiePet());
  }

  getPetNextLevel(): PetLevel | null {
    return PetTypeFactory.get().getPetNextLevelByPoints(this.#record.petPoints, this.isNewbiePet());
  }

  getPetPointsIntoLevel(): number {
    return this.#record.petPoints - this.getPetLevel().getRequiredPoints();
  }

  getPetVisual(): PetVisual | null {
    return this.getPetPetType().getPetVisual(this.getPetLevel().getPetAge());
  }

  /** The server knows better. */
  adjustPoints(points: number): void {
    this.#record.petPoints = points;
    this.updateViews(DATA_UPDATE);
  }

  // Walking

  isPetFollowing(): boolean {
    return this.#isOwn() && ClientContext.get().getAccount().getAvatarPetId() === this.getPetId();
  }

  followAvatar(): void {
    this.#walk(new AvatarPet(this.getPetTypeId(), this.getPetPoints(), this.getPetId()));
  }

  /** Nobody walks along then, whichever pet it was. */
  unFollowAvatar(): void {
    this.#walk(null);
  }

  #walk(pet: AvatarPet | null): void {
    const account = ClientContext.get().getAccount();
    const before = account.getAvatarPet();
    const show = (walked: AvatarPet | null) => {
      account.updateAvatarPet(walked);
      this.updateViews(FOLLOW_UPDATE);
    };
    show(pet);
    PetController.get().followAvatar(pet?.getPetId() ?? 0, () => show(before));
  }

  // Treats

  /** Everybody gives a pet one treat a day, but not their own. */
  isEligebleForTreat(): boolean {
    return !this.#isOwn() && !PetController.get().hasTreatedPet(this.getPetId());
  }

  getUnclaimedTreatPoints(): number {
    return this.#record.unclaimedPoints ?? 0;
  }

  hasUnclaimedTreatPoints(): boolean {
    return this.#isOwn() && this.getUnclaimedTreatPoints() > 0;
  }

  treatPet(errorCallback: () => void, points: number): void {
    PetController.get().treatPet(this.getPetId(), errorCallback, points);
    this.updateViews(TREAT_UPDATE);
  }

  /** Somebody has given it a treat. */
  addTreatPoints(points: number): void {
    this.#record.unclaimedPoints = this.getUnclaimedTreatPoints() + points;
    this.updateViews(DATA_UPDATE);
  }

  /**
   * What others gave becomes the pet's own. `onSuccess` runs at once, and again if the server has counted so much more that
   * a new level comes with it. After a refusal all is as before: the next one who looks claims it.
   */
  claimTreatPoints(onSuccess: OnPoints, onError?: () => void): void {
    const [claimed, before] = [this.getUnclaimedTreatPoints(), this.#record.petPoints];
    this.#record.petPoints = before + claimed;
    this.#record.unclaimedPoints = 0;
    onSuccess(before, claimed);
    this.updateViews(CLAIM_TREATS_UPDATE);
    PetController.get().claimTreatPoints(
      this.getPetId(),
      (points) => this.#settle(points, onSuccess),
      () => {
        this.#record.petPoints -= claimed;
        this.#record.unclaimedPoints = this.getUnclaimedTreatPoints() + claimed;
        onError?.();
        this.updateViews(LEVEL_UPDATE);
        this.updateViews(CLAIM_TREATS_UPDATE);
      },
    );
  }

  #settle(points: number, onSuccess: OnPoints): void {
    const shown = this.#record.petPoints;
    if (points === shown) return;
    const next = this.getPetNextLevel();
    this.#record.petPoints = points;
    if (next && points >= next.getRequiredPoints()) onSuccess(shown, points - shown);
    else this.updateViews(DATA_UPDATE);
  }

  // Its name

  /** It keeps its old name until the server has judged the new one. */
  renamePet(name: string): void {
    if (name.length > LONGEST_NAME) return;
    PetController.get().renamePet(this.getPetId(), name, (filtered) => {
      this.#record.petName = filtered;
      this.updateViews(NAME_UPDATE);
    });
  }

  // Games

  /** The server has taken the score of a game; the results show how the pet gets it. */
  giveGamePoints(points: number): void {
    this.#gamePoints = points;
  }

  claimGamePoints(onSuccess: OnPoints, isPowerPlay: boolean): void {
    const [gained, before] = [isPowerPlay ? POWERED * this.#gamePoints : this.#gamePoints, this.#record.petPoints];
    this.#record.petPoints = before + gained;
    this.#gamePoints = 0;
    onSuccess(before, gained);
  }

  /** A game begins; after a power play the pet has to rest. */
  playGame(isPowerPlay: boolean): void {
    if (isPowerPlay) this.#setLastPlayed(RealmUtil.get().getServerTimeSecs());
  }

  getLastGamePlayedTS(): number {
    return this.#record.lastPlayedTS ?? 0;
  }

  /** Of its rest; 0 when it is ready for a power play. */
  getPercentageOfBuyoutLeft(): number {
    return restLeft(this.getLastGamePlayedTS(), RealmUtil.get().getServerTimeSecs());
  }

  isEligibleToPlay(): boolean {
    return this.getPercentageOfBuyoutLeft() === 0;
  }

  getBuyoutGamePrice(): number {
    const fullPrice = PetController.get().getBuyoutPrice();
    return wakingPrice(this.getLastGamePlayedTS(), RealmUtil.get().getServerTimeSecs(), fullPrice);
  }

  /** Diamonds are ending its rest. */
  isBeingWoken(): boolean {
    return this.#isBeingWoken;
  }

  /** Ends its rest for diamonds, once. `onSent` doesn't run for whoever has too few. */
  buyOutPetGameTimer(price: number, onSent: () => void): void {
    if (this.#isBeingWoken) return;
    const before = this.getLastGamePlayedTS();
    const end = (lastPlayed: number) => {
      this.#isBeingWoken = false;
      this.#setLastPlayed(lastPlayed);
    };
    purchase({
      price: { diamonds: price },
      name: 'pet.game.buyout',
      fields: { petId: this.getPetId(), clientPrice: price },
      isPaidAtOnce: true,
      onSent: () => {
        this.#isBeingWoken = true;
        this.updateViews(TIMEBAR_UPDATE);
        onSent();
      },
      onDone: () => end(before - POWER_PLAY_REST),
      onRefused: (refusal) => {
        end(refusal.pet?.lastPlayedTS ?? before);
        tellRefusal(refusal);
      },
    });
  }

  #setLastPlayed(time: number): void {
    this.#record.lastPlayedTS = time;
    this.updateViews(TIMEBAR_UPDATE);
  }

  // Second hand

  isForSale(): boolean {
    return Boolean(this.#record.isForSale) && (this.getDiamondPrice() !== 0 || this.getPriceSapphires() !== 0);
  }

  setIsForSale(isForSale: boolean, diamonds: number, sapphires: number): void {
    Object.assign(this.#record, {
      isForSale,
      diamonds: isForSale ? diamonds : 0,
      sapphires: isForSale ? sapphires : 0,
    });
  }

  /** Unix seconds: since when it is offered. */
  getInTimestamp(): number {
    return this.#record.inTs ?? 0;
  }

  getDiamondPrice(): number {
    return this.#record.diamonds ?? 0;
  }

  getPriceSapphires(): number {
    return this.#record.sapphires ?? 0;
  }

  get2ndHandShopInfo(): [seller: number, petId: number, diamonds: number, sapphires: number] {
    return [this.getOwnerAccountId() ?? 0, this.getPetId(), this.getDiamondPrice(), this.getPriceSapphires()];
  }

  /** Its offer has not run out. */
  isBuyable(): boolean {
    return RealmUtil.get().getServerTimeSecs() < (this.#record.toTs ?? 0);
  }

  /** It has come as an offer. */
  is2ndHandItem(): boolean {
    return this.#isOffer;
  }

  // Rooms

  setInUse(roomId: number | null): void {
    this.#roomId = roomId;
  }

  getRoomId(): number | null {
    return this.#roomId;
  }
}
