/*
 * Offers the album and the camera of the phone as sources of a picture, beside the button for
 * rooms. A press announces the flow and opens the phone's picker; the file address that comes back
 * is checked for size, goes through askForRules and is uploaded by the device bridge. From the
 * choice on, all results go to the one Attempt that the flow began, and it lets only its first end
 * count.
 */
import { ClientContext } from '../../players/accounts/ClientContext.ts';
import type { FileEntry } from '../../framework/assets/fileEntries.ts';
import { CONNECTION_ERROR, type TransferFailure, type WantedFile } from '../../framework/device/bridge.ts';
import { $new, type ElementSet } from '../../framework/dom/ElementSet.ts';
import { BrowserSupport } from '../../framework/environment/BrowserSupport.ts';
import { EventUtil } from '../../framework/util/EventUtil.ts';
import { getImageUploadUrl } from '../../players/image/imageUrls.ts';
import { askForRules } from './askForRules.ts';
import type { Attempt, ImageFlowSide, PictureSource } from './Attempt.ts';
import { choiceButton, closeInLite, isClosedInLite } from './choiceButton.ts';
import { LARGEST_PICTURE } from './limits.ts';
import { popoverAt } from './popoverAt.ts';
import { roomButton } from './roomButton.ts';

/** A transfer whose line breaks begins anew so many times. */
const RETRIES = 3;

/** In the phone app pictures come from the album or the camera, and the phone itself sends them. */
export class DeviceImageFlowController implements PictureSource {
  readonly $element = $new('div', 'imageFlow-container');
  readonly #flow: ImageFlowSide;
  readonly #$choose = closeInLite(choiceButton('imageFlow-selectImage', 'picture', 1046));
  readonly #$camera = closeInLite(choiceButton('imageFlow-captureImage', 'camera', 1047));

  constructor(flow: ImageFlowSide) {
    this.#flow = flow;
    this.$element.append(roomButton(flow)).append(this.#$choose).append(this.#$camera);
    this.#$choose.on('click', () => this.#press(this.#$choose, 'library'));
    this.#$camera.on('click', () => this.#press(this.#$camera, 'camera'));
  }

  destroy(): void {
    this.$element.remove();
  }

  #press($button: ElementSet, source: WantedFile['source']): void {
    if (isClosedInLite($button) || EventUtil.clickSpam()) return;
    this.#flow.select();
    // Only the album button brings back a picture that is there already; the camera goes on to a
    // new one.
    if (source === 'library' && this.#flow.reuse()) return;
    const bridge = window.deviceBridge;
    const isAndroid = BrowserSupport.get().isAndroid();
    const closed = () => {
      if (!isAndroid) bridge?.statusBar?.hide(); // the picker has brought it back
    };
    const cancel = () => {
      closed();
      this.#flow.cancel();
    };
    const take = (fileAddress: string) => {
      closed();
      this.#take(fileAddress);
    };
    // Without a camera in the bridge the press ends like a closed picker, so the host hears that
    // the flow it was told of is over.
    if (!bridge?.camera) {
      cancel();
      return;
    }
    // Spreading false adds nothing, so the target size is given on Android alone, and saving to
    // the album is asked for only with the camera elsewhere.
    bridge.camera.getPicture(take, cancel, {
      source,
      media: 'pictures',
      correctOrientation: true,
      quality: isAndroid ? 50 : 75,
      ...(isAndroid && { targetWidth: 700, targetHeight: 860 }),
      ...(source === 'camera' && !isAndroid && { saveToPhotoAlbum: true }),
      popover: popoverAt($button),
    });
  }

  #take(fileAddress: string): void {
    // Begun only now that a file is chosen: this gives up an earlier attempt and clears the
    // earlier picture, which a closed picker leaves alone.
    const attempt = this.#flow.begin();
    const send = () => this.#send(attempt, fileAddress, RETRIES);
    // A file of exactly the largest size still passes. A larger one fails with 413, the status for
    // which the flow has a text naming the limit.
    const check = ({ size }: File) => {
      if (size > LARGEST_PICTURE) attempt.fail({ status: 413 });
      else askForRules(attempt, send);
    };
    const files = window.deviceBridge?.files;
    if (!files) send(); // the server looks at its size, too
    else files.resolveFileUrl(fileAddress, (entry) => (entry as FileEntry).file(check, send), send);
  }

  #send(attempt: Attempt, fileAddress: string, retries: number): void {
    // Asked before each try, because the attempt may have ended while the rules were shown or
    // while the last transfer ran.
    if (attempt.isOver()) return;
    const toAccount = this.#flow.getToAccount();
    // An HTTP status means that the server was reached, so only a broken line without one is tried
    // again. Counting down 3, 2, 1, 0 makes four transfers at most; then the attempt fails without
    // a status.
    const fail = ({ code, httpStatus, source }: TransferFailure) => {
      if (code !== CONNECTION_ERROR || httpStatus) attempt.fail({ status: httpStatus });
      else if (retries > 0) this.#send(attempt, source, retries - 1);
      else attempt.fail({});
    };
    const { fileTransfer } = window.deviceBridge ?? {};
    if (!fileTransfer) {
      attempt.fail({});
      return;
    }
    // The file name is what follows the last slash: "a/b.jpg" gives "b.jpg", and an address
    // without a slash stays whole, as -1 + 1 is 0. The taid is sent only if there is an account to
    // name.
    fileTransfer.upload(
      fileAddress,
      encodeURI(getImageUploadUrl()),
      ({ responseText }) => attempt.take(responseText),
      fail,
      {
        fileKey: 'data',
        fileName: fileAddress.slice(fileAddress.lastIndexOf('/') + 1),
        mimeType: 'image/jpeg',
        params: {
          referrerType: this.#flow.getCreateContext(),
          ...(toAccount !== undefined && { taid: toAccount }),
          accountId: ClientContext.get().getAccountId(),
        },
      },
      (progress) => attempt.progress(progress),
    );
  }
}
