/*
 * Leads one picture from the player's choice to a finished id, and tells the host at each stage.
 * The constructor picks one source of buttons, which calls back through select(), reuse(),
 * cancel() and begin(). begin() makes the Attempt whose outcomes move the progress sign, store the
 * id and room, or show an error. Id, room and attempt belong together: #forget() clears the first
 * two and gives up the third before anything new starts.
 */
import { ContentAreaViewType, type ContentCreateContext, WallPostType } from '../../../contract/codes/walls.ts';
import { $new, type ElementSet } from '../../framework/dom/ElementSet.ts';
import { handleNotLoggedIn } from '../../framework/start/reload.ts';
import { Lumt } from '../../framework/texts/Lumt.ts';
import type { TextId } from '../../framework/texts/TextId.ts';
import { getFullsizeUrl, getThumbnailUrl } from '../../players/image/imageUrls.ts';
import { Attempt, type ImageFlowSide, type PictureFailure, type PictureSource } from './Attempt.ts';
import { DeviceImageFlowController } from './DeviceImageFlowController.ts';
import { LARGEST_PICTURE } from './limits.ts';
import type { MediaFlow, MediaFlowHost, SavedMedia } from './MediaFlow.ts';
import { SewingSign } from './SewingSign.ts';
import { PaintedPicture } from './PaintedPicture.ts';
import type { RoomPicture } from './roomPictures.ts';
import { WebImageFlowController } from './WebImageFlowController.ts';

export interface ImageFlowOptions {
  /** A class for the picture, by which its host styles it. */
  contextClass?: string;
  /** Shows the picture in the size for posts, not the large one. */
  useThumbnail?: boolean;
  /** One that is there already. */
  painted?: RoomPicture | undefined;
}

/** What the status of an answer says about a picture. */
const REASONS: Record<number, TextId> = { 403: 1289, 413: 1291, 415: 1293 };

/** Lets the player choose, take or send a picture, uploads it and shows how far it is. */
export class ImageFlowController implements MediaFlow, ImageFlowSide {
  readonly kind = ContentAreaViewType.IMAGE_FLOW;
  readonly #host: MediaFlowHost;
  readonly #useThumbnail: boolean;
  readonly #$image = $new('img').attr('alt', '');
  readonly #$picture: ElementSet;
  readonly #$error = $new('p', 'imageFlow-error').attr('role', 'alert');
  readonly #sign = new SewingSign();
  readonly #source: PictureSource;
  /**
   * An empty string means that there is no picture, as 0 does for the room below.
   */
  #imageId: number | '' = '';
  #roomId = 0;
  #attempt: Attempt | undefined;

  constructor(host: MediaFlowHost, options: ImageFlowOptions = {}) {
    this.#host = host;
    this.#useThumbnail = options.useThumbnail ?? false;
    this.#$picture = $new('div', `imageFlow-selectedImage ${options.contextClass ?? ''}`).append(this.#$image);
    // A picture that is there already goes first, in the phone app too.
    if (options.painted) this.#source = new PaintedPicture(this, options.painted);
    else if (window.isDeviceApp) this.#source = new DeviceImageFlowController(this);
    else this.#source = new WebImageFlowController(this);
  }

  getHtml$(): ElementSet {
    return this.#source.$element;
  }

  autoLoad({ media, roomId }: SavedMedia): void {
    // "12" becomes 12; an empty text gives 0 and other words NaN, and both end as the empty
    // string.
    this.#imageId = Number(media) || '';
    this.#roomId = roomId ?? 0;
  }

  getContent(): number | '' {
    return this.#imageId;
  }

  getContentType(): WallPostType {
    return WallPostType.IMAGE;
  }

  getRoomId(): number {
    return this.#roomId;
  }

  /** Its first child is the image. */
  getMediaElement$(): ElementSet {
    const getUrl = this.#useThumbnail ? getThumbnailUrl : getFullsizeUrl;
    // Without an id the address is left as it is; #forget() has removed it if a picture was
    // dropped.
    if (this.#imageId !== '') this.#$image.attr('src', getUrl(this.#imageId));
    return this.#$picture;
  }

  getLoadingElement$(): ElementSet {
    return this.#sign.$element;
  }

  getErrorElement$(): ElementSet {
    return this.#$error;
  }

  setOnLoadedImg(callback: () => void): void {
    this.#$image.on('load', callback);
  }

  reset(): void {
    this.#forget();
    this.#$error.text('');
  }

  destroy(): void {
    // Gives up instead of cancelling, so the host hears nothing from a flow that it is taking
    // down.
    this.#attempt?.giveUp();
    this.#source.destroy();
    for (const $element of [this.#$picture, this.#sign.$element, this.#$error]) $element.remove();
  }

  /** Sends the picture that was given at the beginning. */
  uploadRoomImage(): void {
    // With any other source this does nothing.
    if (this.#source instanceof PaintedPicture) this.#source.upload();
  }

  // For the buttons

  select(): void {
    this.#host.selectFlow(this);
  }

  reuse(): boolean {
    // False tells the button to go on to its picker. Otherwise the host gets the same two calls,
    // in the same order, as for a picture that has just been uploaded.
    if (this.#imageId === '') return false;
    this.#host.contentSelected(this);
    this.#host.contentReady(this);
    return true;
  }

  cancel(): void {
    this.#host.cancelled(this);
  }

  getCreateContext(): ContentCreateContext {
    return this.#host.getCreateContext();
  }

  getToAccount(): number | undefined {
    return this.#host.getToAccount?.();
  }

  begin(): Attempt {
    // Ends the attempt before it, so that a late answer to the old one can't overwrite the new
    // picture.
    this.#forget();
    this.#attempt = new Attempt({
      moved: (percent) => this.#sign.show(percent),
      arrived: (pictureId, roomId) => {
        this.#imageId = pictureId;
        this.#roomId = roomId;
        this.#host.contentReady(this);
      },
      failed: (failure) => this.#fail(failure),
      cancelled: () => this.cancel(),
    });
    // Set back to 0 before the host is told, or the sign could still show the percentage of the
    // last upload.
    this.#sign.show(0);
    this.#host.contentSelected(this);
    return this.#attempt;
  }

  #forget(): void {
    // Does nothing to an attempt that has ended, so #fail() can come through here after its own
    // attempt is over.
    this.#attempt?.giveUp();
    this.#imageId = '';
    this.#roomId = 0;
    this.#$image.attr('src', null);
  }

  /**
   * A given text goes before the status, and 1294 stands in for the rest: { status: 413 } gives
   * 1291, while {} counts as status 0 and gives 1294.
   */
  #fail({ status = 0, text }: PictureFailure): void {
    this.#forget();
    const words = Lumt.get(text ?? REASONS[status] ?? 1294);
    // The limit is turned from bytes into units of 1024 * 1024: 5242880 would read 5. The text is
    // in place before the host hears of the error, so the error element is ready to be shown.
    this.#$error.text(words.replace('$MAXSIZE$', String(LARGEST_PICTURE / 1024 / 1024)));
    // The host is told of a 401 as well, after the login has been dealt with.
    if (status === 401) handleNotLoggedIn();
    this.#host.errorOccurred(this);
  }
}
