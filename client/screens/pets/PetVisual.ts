import { AvatarSprite } from '../../../contract/AvatarSprite.ts';
import type { PetAge } from '../../../contract/codes/pets.ts';
import { PET_GROUND, type PetVisualRecord } from '../../../contract/pets.ts';
import { AssetLoader } from '../../framework/assets/AssetLoader.ts';
import { $, type Elements } from '../../framework/dom/ElementSet.ts';
import { cssAddress } from '../../framework/dom/safeText.ts';
import { startTimeout } from '../../framework/pages/timers.ts';
import { RealmUtil } from '../../framework/util/RealmUtil.ts';

/** Later changes of the picture are shown as growth; the first one is not. */
const SETTLED = 3000;

/** The largest picture of all kinds: every pet is drawn in this scale, so that a mouse stays smaller than a bear. */
export interface Largest {
  width: number;
  /** Above the ground. */
  height: number;
}

/** What a kind of pet looks like at one age. Its picture is loaded when it is first shown. */
export class PetVisual {
  readonly hash: string;
  readonly #path: string;
  readonly #sprite: AvatarSprite;
  readonly #largest: Readonly<Largest>;

  constructor(record: PetVisualRecord, typeId: number, age: PetAge, largest: Readonly<Largest>) {
    const { assetPath, sx, sy, sw, sh, dx, dy } = record;
    this.hash = `${typeId}-${age}`;
    this.#path = assetPath;
    this.#sprite = new AvatarSprite(sx, sy, sw, sh, dx, dy);
    this.#largest = largest;
  }

  getSprite(): AvatarSprite {
    return this.#sprite;
  }

  getRelativeImageUrl(): string {
    return this.#path;
  }

  isFlying(): boolean {
    return this.#sprite.dy < 0;
  }

  /** Answers with the picture or false; again if it comes after all. */
  getImageAndUrl(callback: (image: HTMLImageElement | false, url: string) => void): void {
    const { sw, sh } = this.#sprite;
    const servers = RealmUtil.get().getAssetServers();
    AssetLoader.get().loadImageFromHosts(servers, this.#path, callback, callback, sw, sh);
  }

  getUrl(callback: (found: boolean, url: string) => void): void {
    const { sw, sh } = this.#sprite;
    AssetLoader.get().getImageUrl(RealmUtil.get().getAssetServers(), this.#path, callback, sw, sh);
  }

  /** Null while it loads, false when nobody has it. */
  getImageNonBlocking(): HTMLImageElement | null | false {
    const { sw, sh } = this.#sprite;
    return AssetLoader.get().getImageNonBlocking(this.#path, RealmUtil.get().getAssetServers(), sw, sh);
  }

  /**
   * Shows the pet in an element of this size, or of its own: on the lower edge, or in the air. With `growTransitions` it
   * grows before one's eyes when another age is set later on.
   */
  setAsBackground(
    element: Elements,
    width?: number,
    height?: number,
    growTransitions = false,
    onFinish?: (found: boolean) => void,
  ): void {
    const $element = $(element);
    const first = $element.get();
    if (!first) return;
    this.getUrl((found, url) => {
      const [w, h] = [width || first.offsetWidth, height || first.offsetHeight];
      const scale = Math.min(w / this.#largest.width, h / this.#largest.height);
      const top = h + scale * (this.#sprite.sy - PET_GROUND);
      $element.css({
        'background-image': cssAddress(url),
        'background-repeat': 'no-repeat',
        'background-size': `${Math.round(this.#sprite.sw * scale)}px`,
        'background-position': this.isFlying() ? 'center center' : `center ${top}px`,
      });
      if (growTransitions) startTimeout(() => $element.addClass('petVisualBg'), SETTLED);
      onFinish?.(found);
    });
  }
}
