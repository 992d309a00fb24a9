/*
 * Builds the buttons through which a film comes from a file field, the phone's album or its
 * camera, and hands it on to `askToSend`. In the browser the source is a File; in the device app
 * it is an address with a name and a type. Films from the field and the album are measured against
 * the realm's limit before anything is asked of the server.
 */
import { LevelRewardId } from '../../../../contract/codes/levelRewards.ts';
import { popoverAt } from '../../creationflows/popoverAt.ts';
import type { FileEntry } from '../../../framework/assets/fileEntries.ts';
import { CAPTURE_CANCELLED } from '../../../framework/device/bridge.ts';
import { showAlertUsingSimpleTextOverlay } from '../../../framework/dialogs/showConfirm.ts';
import { $new, type ElementSet } from '../../../framework/dom/ElementSet.ts';
import { BrowserSupport } from '../../../framework/environment/BrowserSupport.ts';
import { Lumt } from '../../../framework/texts/Lumt.ts';
import { EventUtil } from '../../../framework/util/EventUtil.ts';
import { RealmUtil } from '../../../framework/util/RealmUtil.ts';
import { LevelRewardController } from '../../../players/levels/LevelRewardController.ts';
import { askToSend } from './askToSend.ts';
import { type FilmSource, tooBig } from './VideoUploadOverlay.ts';

/**
 * A film of exactly the greatest size still passes.
 */
const isTooBig = (size: number): boolean => size > RealmUtil.get().videoUploadMaxSize();

/** The buttons that send a film from the album or the camera; `onSent` runs once one is ready. */
export function uploadTools(onSent: () => void): ElementSet {
  const send = (source: FilmSource) => askToSend(source, onSent);
  const $tools = $new('div', 'upload-tools');
  const $send = $new('button', 'upload button button-main')
    .attr('aria-label', Lumt.get(6193))
    .append($new('i', 'icon icon-sendfilm'));
  const field = document.createElement('input');
  Object.assign(field, { type: 'file', accept: 'video/*', hidden: true });
  // The `accept` above only narrows what the browser offers, and players can choose other files
  // all the same. That is why the type is looked at again here, before the size.
  field.addEventListener('change', () => {
    const file = field.files?.[0];
    if (!file) return;
    if (!file.type.toLowerCase().startsWith('video/')) showAlertUsingSimpleTextOverlay(3510);
    else if (isTooBig(file.size)) showAlertUsingSimpleTextOverlay(tooBig());
    else send({ file });
  });
  $send.on('click', () => {
    // While the level reward holds the button, the click ends here and no choice opens.
    if (LevelRewardController.get().eatsClick($send, LevelRewardId.TESKU_LITE_LOCKED)) return;
    if (window.isDeviceApp) {
      chooseInAlbum($send, send);
      return;
    }
    // Choosing the same file again fires no change event unless the field has been emptied.
    field.value = '';
    field.click();
  });
  $tools.append($send).append(field);
  if (window.deviceBridge?.camera?.captureVideo) $tools.append(captureButton(send));
  return $tools;
}

function chooseInAlbum($button: ElementSet, send: (source: FilmSource) => void): void {
  // The fallback to an empty object leaves all three undefined where there is no bridge, and the
  // calls below then do nothing.
  const { camera, files, statusBar } = window.deviceBridge ?? {};
  const isAndroid = BrowserSupport.get().isAndroid();
  // Runs after a choice as well as after a cancelled one; Android's status bar is left alone.
  const closed = () => !isAndroid && statusBar?.hide();
  const take = (picked: string) => {
    closed();
    const address = picked.startsWith('/') ? `file://${picked}` : picked;
    const fail = (error: unknown) => {
      console.log('The film cannot be read', error);
      showAlertUsingSimpleTextOverlay(1138);
    };
    // The File serves only to learn size, name and type. What goes on is the address, which the
    // device reads by itself.
    const check = ({ size, name, type }: File) => {
      if (isTooBig(size)) showAlertUsingSimpleTextOverlay(tooBig());
      else send({ address, name, type });
    };
    files?.resolveFileUrl(address, (entry) => (entry as FileEntry).file(check, fail), fail);
  };
  camera?.getPicture(take, closed, {
    source: 'library',
    media: 'films',
    correctOrientation: false,
    quality: isAndroid ? 50 : 75,
    ...(isAndroid && { targetWidth: 700, targetHeight: 860 }),
    popover: popoverAt($button),
  });
}

function captureButton(send: (source: FilmSource) => void): ElementSet {
  return $new('button', 'capture button button-reward button-icon')
    .attr('aria-label', Lumt.get(6194))
    .append($new('i', 'icon icon-camera'))
    .on('click', () => {
      if (EventUtil.clickSpam()) return;
      // The limit of 1 is why only the first film of the list is taken; an empty list sends
      // nothing.
      window.deviceBridge?.camera?.captureVideo?.(
        ([film]) => film && send({ address: film.localURL, name: film.name, type: film.type }),
        ({ code, message = '' }) => {
          // Whoever cancels has made no mistake and gets no alert.
          if (code !== CAPTURE_CANCELLED) showAlertUsingSimpleTextOverlay(`${Lumt.get(1138)}<br>${message}`);
        },
        { limit: 1 },
      );
    });
}
