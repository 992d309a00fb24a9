import { $ } from '../../framework/dom/ElementSet.ts';
import { startTimeout, stopTimer } from '../../framework/pages/timers.ts';
import { late } from '../../framework/start/late.ts';
import type { YoutubeController } from './clip/YoutubeController.ts';
import { ClipPlace } from './ClipPlace.ts';
import type { Clip, ClipRequest } from './slot.ts';

/** The place of a clip that starts without a tap has come to rest by then; in ms. */
const AUTO_PLAY_DELAY = 500;

const bringPlayer = late(
  () => import('./clip/YoutubeController.ts'),
  (script, request: ClipRequest, place: ClipPlace, onReady: (player: YoutubeController) => void) =>
    onReady(new script.YoutubeController(request, place)),
);

/** Shows a clip in an element of another feature. At first it is only a still: lists have many of them. */
export function showClip(request: ClipRequest): Clip {
  const { youtubeId, width, height, loadsAtOnce } = request;
  let player: YoutubeController | undefined;
  let isWanted = false;
  const press = () => {
    isWanted = true;
    if (player) player.press();
    else {
      bringPlayer(request, place, (arrived) => {
        player = arrived;
        if (isWanted) player.press();
      });
    }
  };
  const place = new ClipPlace(youtubeId, width, height, press);
  $(request.element).append(place.$element);
  const start = loadsAtOnce ? startTimeout(press, AUTO_PLAY_DELAY) : undefined;
  return {
    stop() {
      stopTimer(start);
      isWanted = false;
      player?.stop();
    },
  };
}
