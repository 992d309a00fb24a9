import type { AniventRecord } from '../../../contract/anivent.ts';
import { $new, type ElementSet } from '../../framework/dom/ElementSet.ts';
import { BrowserSupport } from '../../framework/environment/BrowserSupport.ts';
import { Lumt } from '../../framework/texts/Lumt.ts';
import { RealmUtil } from '../../framework/util/RealmUtil.ts';

/** A bird must not have to leave before anybody has seen it; in seconds. */
const SHORTEST_STAY = 4;

/** A bird that brings diamonds. */
export class Anivent {
  readonly #record: AniventRecord;

  constructor(record: AniventRecord) {
    this.#record = record;
  }

  getAniventId(): number {
    return this.#record.aniventId;
  }

  getAniventLogId(): number {
    return this.#record.aniventLogId;
  }

  getAniventFullPrize(): number {
    return this.#record.aniventFullPrize;
  }

  getAniventLevel(): number {
    return this.#record.aniventLevel;
  }

  isValid(): boolean {
    const { validUntil = 0 } = this.#record;
    return validUntil - RealmUtil.get().getServerTimeSecs() > SHORTEST_STAY;
  }

  /** The bird with its load, and what it says once it is caught: then it has the class "claimed". */
  createElement$(): ElementSet {
    const $bird = $new('button', `anivent anivent_bird${this.getAniventId()} level${this.getAniventLevel()}`);
    const $inner = $new('span', 'anivent_inner');
    // The web view of an iPhone would stutter.
    const glitter = BrowserSupport.get().isDeviceApp() && BrowserSupport.get().isIos() ? '' : ' anim_on';
    for (const piece of [`anivent_diamond${glitter}`, 'anivent_bird', 'anivent_bubble'])
      $inner.append($new('i', piece));
    return $bird.attr('aria-label', Lumt.get(6252)).append($inner);
  }
}
