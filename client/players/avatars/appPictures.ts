/** A picture that ships with the client, for painting. */
export class AppPicture {
  readonly #path: string;
  #image: HTMLImageElement | undefined;
  #hasFailed = false;

  constructor(path: string) {
    this.#path = path;
  }

  /** Asking the first time starts to load it. Once it has failed, pictures do without it. */
  isSettled(): boolean {
    if (!this.#image) {
      this.#image = new Image();
      this.#image.onerror = () => {
        console.log(`${this.#path} failed to load`);
        this.#hasFailed = true;
      };
      this.#image.src = appAddress(this.#path);
    }
    return this.#hasFailed || this.#image.complete;
  }

  getImage(): HTMLImageElement | null {
    return this.#image?.complete && this.#image.naturalWidth > 0 ? this.#image : null;
  }
}

/** Pages of the administration and of previews lie below the client's root. */
export const appAddress = (path: string): string => (/\/(admin|p)\//.test(window.location.href) ? `/${path}` : path);

export const petLevelStar = new AppPicture('pets/img/avatar_pet_level_star.png');
export const downloadLogo = new AppPicture('lookbook/img/avatar_download_logo.png');
