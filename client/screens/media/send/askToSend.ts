/*
 * Opens the upload dialog first and only then asks the server, so a second choice is already
 * refused while the question is under way. The answer leads to sending, to a quiz that is given
 * both ways on, or to closing.
 */
import { openQuiz } from '../../creationflows/askForRules.ts';
import { tellRefusal } from '../../../framework/dialogs/tellRefusal.ts';
import { showAlertUsingSimpleTextOverlay } from '../../../framework/dialogs/showConfirm.ts';
import { pavrin } from '../../../framework/pavrin.ts';
import { type FilmSource, VideoUploadOverlay } from './VideoUploadOverlay.ts';

/** Sends a film once the server has nothing against it, and the player knows the rules. */
export function askToSend(source: FilmSource, onReady: () => void): void {
  const upload = VideoUploadOverlay.open(onReady);
  if (!upload) return;
  const send = () => upload.send(source);
  const close = () => upload.close();
  pavrin.getGlobalPage().pipeRequest(
    'media.before.upload',
    {},
    (_handle, { ok, overlay, msg }) => {
      // The dialog may be gone by the time the answer comes.
      if (!upload.isOpen()) return;
      if (ok) send();
      else if (overlay) openQuiz(overlay, true, send, close);
      else close();
      if (msg) showAlertUsingSimpleTextOverlay(msg);
    },
    (_handle, error) => {
      close();
      tellRefusal(error);
    },
  );
}
