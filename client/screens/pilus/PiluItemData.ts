import { PiluUpdateType } from '../../../contract/codes/pets.ts';
import { RealmUtil } from '../../framework/util/RealmUtil.ts';
import { ViewList } from '../../framework/util/Views.ts';
import type { PiluType } from './PiluType.ts';

/** Shows a creature, and is told when its clock, its price or its waiting may have changed. */
export interface PiluDataView {
  updateView(kind: PiluUpdateType): void;
}

/** Of the type's points. */
const SENDERS_SHARE = 0.4;

/** A creature that the player owns. After it was sent it rests for a while, or until that is bought out. */
export class PiluItemData {
  readonly #type: PiluType;
  /** Unix seconds of the server, 0 for never. */
  #lastUsedTimestamp: number;
  /** Seconds. */
  readonly #cooldownTime: number;
  /** It is being sent or woken, or was picked to be. */
  #isAwaitingServer = false;
  readonly #views = new ViewList<PiluDataView>();

  constructor(type: PiluType, lastUsedTimestamp: number, cooldownTime: number) {
    this.#type = type;
    this.#lastUsedTimestamp = lastUsedTimestamp;
    this.#cooldownTime = cooldownTime;
  }

  getPiluType(): PiluType {
    return this.#type;
  }

  /** What a chat message carries of it. */
  getContentId(): number {
    return this.#type.getTypeId();
  }

  /** What its sender gains. */
  getPoints(): number {
    return Math.round(this.#type.getPoints() * SENDERS_SHARE);
  }

  // Its rest

  /** Seconds. */
  getTimeLeft(): number {
    return Math.max(0, this.#cooldownTime - (RealmUtil.get().getServerTimeSecs() - this.#lastUsedTimestamp));
  }

  getPercentageOfTimeLeft(): number {
    return Math.ceil(this.#shareLeft() * 100);
  }

  /** Diamonds that wake it now. The realm works it out in the same order, or the two would differ by one. */
  getCurrentCooldownPrice(): number {
    return Math.ceil(this.#type.getCooldownPrice() * this.#shareLeft());
  }

  isReady(): boolean {
    return !this.#isAwaitingServer && this.getTimeLeft() === 0;
  }

  #shareLeft(): number {
    const timeLeft = this.getTimeLeft();
    return timeLeft === 0 ? 0 : timeLeft / this.#cooldownTime;
  }

  // Waiting for the server

  isAwaitingServerResponse(): boolean {
    return this.#isAwaitingServer;
  }

  waitForServerResponse(): void {
    this.#isAwaitingServer = true;
    this.updateViews(PiluUpdateType.TIMEBAR_UPDATE);
  }

  /** Without a time its rest goes on as before. */
  notifyOfServerResponse(lastUsedTimestamp?: number | null): void {
    this.#lastUsedTimestamp = lastUsedTimestamp ?? this.#lastUsedTimestamp;
    this.#isAwaitingServer = false;
    this.updateViews(PiluUpdateType.TIMEBAR_UPDATE);
  }

  // Views

  addView(view: PiluDataView): void {
    this.#views.add(view);
  }

  removeView(view: PiluDataView): void {
    this.#views.remove(view);
  }

  hasViews(): boolean {
    return !this.#views.isEmpty();
  }

  updateViews(kind: PiluUpdateType): void {
    this.#views.tell((view) => view.updateView(kind));
  }
}
