import type { FilmPrize } from '../../../../contract/ads.ts';
import { VideoRewardType } from '../../../../contract/codes/ads.ts';
import { ClientContext } from '../../../players/accounts/ClientContext.ts';

export interface Prize {
  amount: number;
  type: VideoRewardType;
}

const prizeOf = ({ a, t }: FilmPrize): Prize => ({ amount: a, type: t });

/** How long a prize flies, in seconds. */
const FLIGHT = 1.8;

/** What films bring. It grows from one to the next, and the server tells how. */
export class PrizeLadder {
  #current: Prize;
  /** After the one that plays; nothing where the server hasn't said. */
  #next: Prize | undefined;
  canEarnSapphires: boolean;

  constructor(prize: FilmPrize) {
    this.#current = prizeOf(prize);
    this.canEarnSapphires = prize.s;
  }

  get current(): Prize {
    return this.#current;
  }

  /** A film has begun: this is what the one after it will bring. */
  setNext(prize: FilmPrize | undefined): void {
    this.#next = prize && prizeOf(prize);
    if (prize) this.canEarnSapphires = prize.s;
  }

  /** A film was paid. Where nobody knows what the next one brings, that is as much. */
  moveOn(): void {
    this.#current = this.#next ?? this.#current;
    this.#next = undefined;
  }

  setCurrent(prize: FilmPrize): void {
    this.#current = prizeOf(prize);
    this.canEarnSapphires = prize.s;
  }

  /** The server pays nothing this time, so the next film brings as much. */
  goBackTo(prize: Prize): void {
    this.#next = this.#current;
    this.#current = prize;
  }
}

/** Adds a prize, which flies from a place in the content area where one is given. */
export function addPrize({ amount, type }: Prize, place?: { left: number; top: number }): void {
  const clientData = ClientContext.get().getClientData();
  const flight = [place?.left, place?.top, FLIGHT] as const;
  if (type === VideoRewardType.SAPPHIRE) clientData?.addSapphires(amount, ...flight);
  else clientData?.addDiamonds(amount, ...flight);
}

export function takePrizeBack({ amount, type }: Prize): void {
  const clientData = ClientContext.get().getClientData();
  if (type === VideoRewardType.SAPPHIRE) clientData?.subtractSapphires(amount);
  else clientData?.subtractDiamonds(amount);
}
