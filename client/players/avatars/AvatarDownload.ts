import { downloadToDevice } from '../../framework/device/downloadToDevice.ts';
import { $new, type ElementSet } from '../../framework/dom/ElementSet.ts';
import { BrowserSupport } from '../../framework/environment/BrowserSupport.ts';
import { formatAjaxError, httpJson } from '../../framework/http.ts';
import type { SpeechbubbleOverlayController } from '../../framework/overlays/SpeechbubbleOverlayController.ts';
import { pavrin } from '../../framework/pavrin.ts';
import { Lumt } from '../../framework/texts/Lumt.ts';
import { RealmUtil } from '../../framework/util/RealmUtil.ts';
import { lookBook } from '../../screens/lookbook/slot.ts';
import { appAddress } from './appPictures.ts';
import { Avatar } from './Avatar.ts';
import { AvatarPaintController } from './AvatarPaintController.ts';
import { AvatarPaintTarget } from './AvatarPaintTarget.ts';

const RELAY = '/imgdlrelay';
const RELAY_TIMEOUT = 10_000;
const DOWNLOAD_LUMT = 2503;
const ERROR_LUMT = 1215;

/** Where the download is offered, and where it tells how it goes on. */
export type DownloadBubble = Pick<SpeechbubbleOverlayController, 'getContainer$' | 'close'>;

/**
 * Lets somebody keep a large picture of an avatar. The phone app writes it to the device; browsers that can save it at
 * once do so, the others get a link, some by way of the server.
 */
export class AvatarDownload {
  /** Until it is closed from here. */
  #bubble: DownloadBubble | undefined;

  constructor(bubble: DownloadBubble) {
    this.#bubble = bubble;
  }

  /** The background is the look's own, unless another one is given. */
  downloadAvatar(avatarOrString: Avatar | string, shouldIncludeBackground: boolean, backgroundUrl?: string): void {
    const avatar = Avatar.parse(avatarOrString);
    if (!shouldIncludeBackground) {
      this.#paint(avatar);
      return;
    }
    const background = new Image();
    background.crossOrigin = 'use-credentials'; // uploaded pictures are handed out to players only
    background.onload = () => this.#paint(avatar, background);
    background.onerror = () => this.#showError(`img.onerror: ${background.src}`);
    background.src = appAddress(backgroundUrl ?? lookBook.current?.getLookBgUrl(avatar.getBgId()) ?? '');
  }

  #paint(avatar: Avatar, backgroundImg?: HTMLImageElement): void {
    this.#show($new('div', 'download-avatar-flow-loader loading loading-large'));
    AvatarPaintController.get().paintAvatar(
      AvatarPaintTarget.IMG600x700,
      avatar,
      (picture) => this.#deliver(picture, fileName(backgroundImg !== undefined)),
      { noPetLevelStar: true, noCache: true, ...(backgroundImg && { backgroundImg }) },
      () => this.#showError('The avatar could not be painted'),
    );
  }

  #deliver(picture: string, name: string): void {
    const browser = BrowserSupport.get();
    if (browser.isDeviceApp()) {
      downloadToDevice(picture);
      this.#close();
    } else if (browser.isChrome()) {
      this.#createLink(picture, name).trigger('click');
    } else if (browser.isFirefox()) {
      this.#show(this.#createLink(picture, name));
    } else {
      this.#relay(picture, name);
    }
  }

  /** The server hands the picture back as a file, for browsers that save nothing from a page. */
  #relay(picture: string, name: string): void {
    const address = `${pavrin.getHostUrlPrefix()}${RELAY}`;
    httpJson(
      address,
      {
        method: 'POST',
        body: new URLSearchParams({ s: picture }).toString(),
        headers: { 'content-type': 'application/x-www-form-urlencoded' },
        timeout: RELAY_TIMEOUT,
      },
      (answer) => {
        const { id, l } = answer as { id: string; l: string };
        const file = `${address}?id=${id}&l=${l}&img&filename=${encodeURIComponent(name)}`;
        this.#show(this.#createLink(file, name));
      },
      (failure) => this.#showError(formatAjaxError(failure, address)),
    );
  }

  /** A tap on it saves the file. */
  #createLink(address: string, name: string): ElementSet {
    const classes = 'noSlant purple download-avatar-flow-ready-btn mediumText whiteText boldText skyButton';
    return $new('a', classes, Lumt.get(DOWNLOAD_LUMT))
      .attr('href', address)
      .attr('download', name)
      .on('click', () => this.#close());
  }

  #showError(message: string): void {
    console.error(message);
    this.#show($new('div', '', Lumt.get(ERROR_LUMT)));
  }

  #show(content: ElementSet): void {
    this.#bubble?.getContainer$().empty().append(content);
  }

  #close(): void {
    this.#bubble?.close();
    this.#bubble = undefined;
  }
}

/** Names the moment, by the server's clock. */
function fileName(hasBackground: boolean): string {
  const time = new Date(RealmUtil.get().getServerTimeMillis()).toISOString().replace(/\..*/, '');
  return `tesku_avatar_${hasBackground ? 'bg_' : ''}${time}.png`;
}
