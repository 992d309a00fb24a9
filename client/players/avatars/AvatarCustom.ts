import { AssetLoader } from '../../framework/assets/AssetLoader.ts';
import { AVATAR_BASE_X, AVATAR_BASE_Y } from './frame.ts';

export interface CustomFields {
  asset?: string;
  mugshotAsset?: string;
}

/** Some accounts show a finished picture in place of a figure, and another one where only faces are seen. */
export class AvatarCustom {
  readonly #asset: string;
  readonly #mugshotAsset: string | null;
  #picture: HTMLImageElement | null | false = null;
  #mugshot: HTMLImageElement | null | false = null;

  constructor({ asset, mugshotAsset }: CustomFields) {
    if (mugshotAsset !== undefined && mugshotAsset !== null && typeof mugshotAsset !== 'string') {
      throw new Error(`mugshotAsset must be a text: ${String(mugshotAsset)}`);
    }
    this.#asset = asset ?? '';
    this.#mugshotAsset = mugshotAsset || null;
  }

  /** Older pictures of faces are not square; they are marked by a "-" before their path. */
  isSquareMugshot(): boolean {
    return this.#mugshotAsset !== null && !this.#mugshotAsset.startsWith('-');
  }

  /** As the server has sent it. */
  getMugshotAsset(): string | null {
    return this.#mugshotAsset;
  }

  /** Whether both pictures are there, or a text that names what has failed. */
  getAllImagesStatus(): boolean | string {
    const mugshotPath = this.#mugshotPath();
    this.#picture = this.#asset ? AssetLoader.get().getImageNonBlocking(this.#asset) : false;
    if (this.#picture === false) return 'Error loading';
    if (mugshotPath) this.#mugshot = AssetLoader.get().getImageNonBlocking(mugshotPath);
    if (this.#mugshot === false) return 'Error loading2';
    return this.#picture !== null && (!mugshotPath || this.#mugshot !== null);
  }

  /** Pictures are never mirrored, though most figures are. */
  paintCustomAvatar(context: CanvasRenderingContext2D, isLookLeft: boolean, isMugshotType: boolean): void {
    if (!isLookLeft) context.scale(-1, 1);
    const picture = (isMugshotType && this.#mugshot) || this.#picture;
    if (picture) context.drawImage(picture, -AVATAR_BASE_X, -AVATAR_BASE_Y);
  }

  hash(): string {
    return `${this.#asset}_${this.#mugshotPath()}`;
  }

  #mugshotPath(): string {
    return this.#mugshotAsset?.replace(/^-/, '') ?? '';
  }
}
