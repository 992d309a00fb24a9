import { openQuiz } from '../../creationflows/askForRules.ts';
import { tellRefusal } from '../../../framework/dialogs/tellRefusal.ts';
import { showAlertUsingSimpleTextOverlay } from '../../../framework/dialogs/showConfirm.ts';
import { pavrin } from '../../../framework/pavrin.ts';
import { type FilmSource, VideoUploadOverlay } from './VideoUploadOverlay.ts';

/** Sends a film once the server has nothing against it, and the player knows the rules. */
export function askToSend(source: FilmSource, onReady: () => void): void {
  const send = () => new VideoUploadOverlay(source, onReady);
  pavrin.getPage().pipeRequest(
    'media.before.upload',
    {},
    (_handle, { ok, overlay, msg }) => {
      if (ok) send();
      else if (overlay) openQuiz(overlay, true, send);
      else if (msg) showAlertUsingSimpleTextOverlay(msg);
    },
    (_handle, error) => tellRefusal(error),
  );
}
