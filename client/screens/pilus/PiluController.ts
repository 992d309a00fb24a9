import { SystemErrorType } from '../../../contract/codes/startUp.ts';
import { ClientContext } from '../../players/accounts/ClientContext.ts';
import { giveBack as giveBackPrice } from '../../players/accounts/purchase.ts';
import { startInterval } from '../../framework/pages/timers.ts';
import { pavrin } from '../../framework/pavrin.ts';
import { handleError } from '../../framework/util/ErrorUtils.ts';
import { topbar } from '../topbar/slot.ts';
import { PiluDataStore } from './PiluDataStore.ts';
import type { PiluItemData } from './PiluItemData.ts';

/** How often the ready creatures are counted, in ms. */
const COUNT = 1000;

/**
 * Sends the player's creatures to others and wakes them early, and tells the top bar how many are ready. What it asks
 * goes through the global page, so that the answer counts wherever the player has gone meanwhile.
 */
export class PiluController {
  static #instance: PiluController | undefined;

  /** What the top bar shows. */
  #pilusReady = 0;
  /** Those that diamonds are waking. */
  readonly #waking = new Set<PiluItemData>();

  static get(): PiluController {
    PiluController.#instance ??= new PiluController();
    return PiluController.#instance;
  }

  initReadyPilusTimerJob(): void {
    const count = () => {
      if (this.#countReady() !== this.#pilusReady) this.updateTopbarWithPilusReady(true);
    };
    startInterval(count, COUNT, pavrin.getGlobalPage());
  }

  updateTopbarWithPilusReady(blink = false): void {
    if (!topbar.current) return;
    this.#pilusReady = this.#countReady();
    topbar.current.setPokesReady(this.#pilusReady, blink);
  }

  /** Sends a creature that the player owns. Whoever gives `onSuccess` adds the sender's points there, to let them fly. */
  sendPilu(piluTypeId: number, toAccountId: number, onSuccess?: () => void, onError?: () => void): void {
    const pilu = this.#wait(piluTypeId);
    pavrin.getGlobalPage().pipeRequest(
      'pilus.send.pilu',
      { piluTypeId, recepient: toAccountId },
      (_handle, { lastUsedTimestamp }) => {
        this.sentPiluFromOneToOne(pilu, lastUsedTimestamp);
        if (onSuccess) onSuccess();
        else ClientContext.get().getClientData()?.addPoints(pilu.getPoints());
      },
      (_handle, { lastUsedTimestamp, errorType }) => {
        pilu.notifyOfServerResponse(lastUsedTimestamp);
        onError?.();
        return onError !== undefined && errorType !== SystemErrorType.ERROR_LOGIN_REQUIRED; // told once
      },
    );
  }

  /** Until the server has answered, nobody can pay for it again. */
  isBeingWoken(pilu: PiluItemData): boolean {
    return this.#waking.has(pilu);
  }

  /** A creature that was picked is not sent after all. */
  letGo(pilu: PiluItemData): void {
    if (!this.isBeingWoken(pilu)) pilu.notifyOfServerResponse();
  }

  /** Wakes a creature for diamonds, which the caller has taken off already: after a refusal they come back. */
  buyoutPilu(piluTypeId: number, clientPrice: number, errorCallback?: () => void): void {
    const pilu = this.#wait(piluTypeId);
    this.#waking.add(pilu);
    const end = (lastUsedTimestamp?: number) => {
      this.#waking.delete(pilu);
      pilu.notifyOfServerResponse(lastUsedTimestamp);
    };
    const giveBack = (reason?: string) => {
      if (reason) handleError(reason);
      giveBackPrice({ diamonds: clientPrice });
      errorCallback?.();
    };
    pavrin.getGlobalPage().pipeRequest(
      'pilus.buyout.pilu',
      { piluTypeId, price: clientPrice },
      (_handle, { success, lastUsedTimestamp, reason }) => {
        end(lastUsedTimestamp);
        if (!success) giveBack(reason);
      },
      (_handle, { reason }) => {
        end();
        giveBack(reason);
        return Boolean(reason); // told once
      },
    );
  }

  /** A creature has gone, in a chat message for example: its rest begins. */
  sentPiluFromOneToOne(pilu: PiluItemData, lastUsedTimestamp: number): void {
    pilu.notifyOfServerResponse(lastUsedTimestamp);
    this.updateTopbarWithPilusReady();
  }

  #wait(piluTypeId: number): PiluItemData {
    const pilu = PiluDataStore.get().getOwnedPiluFromId(piluTypeId);
    if (!pilu) throw new Error(`The player owns no creature of type ${piluTypeId}`);
    pilu.waitForServerResponse();
    this.updateTopbarWithPilusReady();
    return pilu;
  }

  #countReady(): number {
    return PiluDataStore.get()
      .getOwnedPilusCollection()
      .getCollection()
      .filter((pilu) => pilu.isReady()).length;
  }
}
