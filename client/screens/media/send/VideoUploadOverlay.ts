/*
 * Sends one film to the server and keeps a dialog over the page until the outcome is known.
 * Success needs two signals, which come in either order: the answer to the upload, and the pipe
 * message 'video.processing.complete'. Each is remembered, and whichever comes second finishes the
 * dialog. The static flag is taken in the constructor and given back when the overlay closes, so
 * an upload that has ended still blocks the next one until its dialog is gone. Callers need `open`
 * first and then `send`.
 */
import { DimmingMode } from '../../../../contract/codes/interface.ts';
import { ClientContext } from '../../../players/accounts/ClientContext.ts';
import { $new } from '../../../framework/dom/ElementSet.ts';
import { httpJson } from '../../../framework/http.ts';
import { CenteredOverlay } from '../../../framework/overlays/CenteredOverlay.ts';
import { pavrin } from '../../../framework/pavrin.ts';
import { Lumt } from '../../../framework/texts/Lumt.ts';
import { RealmUtil } from '../../../framework/util/RealmUtil.ts';
import { MediaUtils } from '../MediaUtils.ts';

/** A file that the browser has, or the address of one that only the phone can read. */
export type FilmSource = { file: File } | { address: string; name: string; type: string };

/** A film that hasn't moved for so long, in ms, is stuck. */
const PATIENCE = 60_000;
/**
 * These two statuses get words of their own; any other failure, also one without a status, gets
 * text 1138.
 */
const STOPPED = 403;
const TOO_BIG = 413;

/**
 * The limit is in bytes and is shown divided by 1024 twice: 10485760 becomes 10. Nothing is
 * rounded, so a limit between two whole numbers shows its fraction.
 */
export const tooBig = (): string =>
  Lumt.get(3511).replace('$MAXSIZE$', String(RealmUtil.get().videoUploadMaxSize() / 1024 / 1024));

/** Stands over the page from the choice of a film on: shows how far it is, and waits until it is ready. */
export class VideoUploadOverlay {
  static #isOpen = false;
  readonly #onReady: () => void;
  readonly #$bar = $new('div', 'progress-bar zip-fill').css('width', '0%');
  readonly #$state = $new('p', 'video-upload-info second').attr('role', 'status');
  readonly #$content = $new('div', 'framed-body');
  readonly #overlay: CenteredOverlay;
  /**
   * Set once the upload has been answered; a report that comes earlier is only kept in `#report`.
   */
  #isSent = false;
  #isOver = false;
  #report: string | undefined;

  /** One film goes at a time: a second choice does nothing. */
  static open(onReady: () => void): VideoUploadOverlay | undefined {
    return VideoUploadOverlay.#isOpen ? undefined : new VideoUploadOverlay(onReady);
  }

  private constructor(onReady: () => void) {
    VideoUploadOverlay.#isOpen = true;
    this.#onReady = onReady;
    this.#$content
      .append($new('h2', 'largeText', Lumt.get(3531)))
      .append($new('p', 'video-upload-info first', Lumt.get(3532)))
      .append($new('div', 'zip').append(this.#$bar))
      .append(this.#$state);
    const $dialog = $new('div', 'framed video-upload-overlay')
      .append($new('div', 'framed-ribbon'))
      .append(this.#$content)
      .append($new('div', 'framed-ribbon'));
    const page = pavrin.getGlobalPage();
    // Kept in a constant because the page must get the very same function again to remove it.
    const listener = (_handle: string, { error }: { error?: string }) => this.#take(error ?? Lumt.get(3534));
    this.#overlay = new CenteredOverlay($dialog, DimmingMode.ALL, {
      dimmerClickDisabled: true,
      // Without this no further film could be sent, and the page would go on reporting to a dialog
      // that is gone.
      onClose: () => {
        VideoUploadOverlay.#isOpen = false;
        page.removePipeListener('video.processing.complete', listener);
      },
    });
    this.#overlay.open();
    page.addPipeListener('video.processing.complete', listener);
  }

  send(source: FilmSource): void {
    if ('file' in source) this.#send(source.file);
    else this.#transfer(source);
  }

  /**
   * An overlay without a handle counts as closed.
   */
  isOpen(): boolean {
    return this.#overlay.getHdl()?.isOpen() ?? false;
  }

  close(): void {
    this.#overlay.closeOnlyThis();
  }

  #send(file: File): void {
    const form = new FormData();
    form.append('data', file);
    form.append('videoDataUrl', '');
    // In the browser the request goes with credentials alone; the device app names the account as
    // well.
    if (window.isDeviceApp) form.append('accountId', String(ClientContext.get().getAccountId()));
    httpJson(
      MediaUtils.getVideoUploadUrl(),
      {
        method: 'POST',
        body: form,
        patience: PATIENCE,
        withCredentials: true,
        onProgress: (progress) => this.#show(progress),
      },
      () => this.#arrive(),
      ({ status }) => this.#fail(status),
    );
  }

  /**
   * The device reads the file itself, so it gets the address and not the contents. Its callbacks
   * lead to the same three methods as those of `#send`.
   */
  #transfer({ address, name, type }: { address: string; name: string; type: string }): void {
    window.deviceBridge?.fileTransfer?.upload(
      address,
      encodeURI(MediaUtils.getVideoUploadUrl()),
      () => this.#arrive(),
      ({ httpStatus }) => this.#fail(httpStatus),
      {
        fileKey: 'data',
        fileName: name,
        mimeType: type,
        params: { accountId: ClientContext.get().getAccountId() },
      },
      (progress) => this.#show(progress),
    );
  }

  #show({ lengthComputable, loaded, total }: { lengthComputable: boolean; loaded: number; total: number }): void {
    // With 3 of 12 bytes loaded the bar stands at 25%. When the total is unknown or zero it stays
    // where it was, as a division by zero would give no valid width.
    if (lengthComputable && total > 0) this.#$bar.css('width', `${(100 * loaded) / total}%`);
  }

  #arrive(): void {
    this.#isSent = true;
    this.#$bar.css('width', '100%');
    this.#$state.text(Lumt.get(3533));
    if (this.#report) this.#finish(this.#report); // it was ready before the answer came
  }

  /** The server has prepared the film, or found out that it is none. */
  #take(report: string): void {
    this.#report = report;
    if (this.#isSent) this.#finish(report);
  }

  #finish(report: string): void {
    // The listener stays until the dialog closes, so another report can still come. It must not
    // add the buttons again or call `#onReady` twice.
    if (this.#isOver) return;
    this.#end(report);
    this.#onReady();
  }

  /**
   * Goes straight to `#end`, so `#onReady` does not run for an upload that failed.
   */
  #fail(status: number | undefined): void {
    if (status === TOO_BIG) this.#end(tooBig());
    else this.#end(Lumt.get(status === STOPPED ? 6300 : 1138));
  }

  /** Says how it went, and can be closed from now on. */
  #end(words: string): void {
    // Up to here the dialog has no button, and a click on the dimmer does nothing.
    this.#isOver = true;
    const close = () => this.close();
    this.#$content
      .append($new('p', 'video-upload-report', words).attr('role', 'alert'))
      .append($new('button', 'button button-main', Lumt.get(1056)).on('click', close));
    const $close = $new('button', 'close-disc').attr('aria-label', Lumt.get(2315));
    // The parent is the dialog itself: the disc belongs to the frame, not to the body with the
    // words.
    this.#$content.parent().append($close.on('click', close));
  }
}
