/*
 * Lays a YouTube clip over the whole screen with a label and a close button, and reports its end
 * to the listener. The overlay drives the player: the end of its opening transition starts the
 * clip, and its closing stops it. The button and the clip's own end both go through closing the
 * overlay, so the stop and the listener's `onClose` sit in one place.
 */
import { DimmingMode } from '../../../../contract/codes/interface.ts';
import { VideoViewLocation } from '../../../../contract/codes/walls.ts';
import { $new } from '../../../framework/dom/ElementSet.ts';
import { BrowserSupport } from '../../../framework/environment/BrowserSupport.ts';
import { LayoutTarget } from '../../../framework/environment/LayoutTarget.ts';
import { CenteredOverlay } from '../../../framework/overlays/CenteredOverlay.ts';
import { Lumt } from '../../../framework/texts/Lumt.ts';
import type { AdFilmListener } from '../AdFilm.ts';
import { ClipPlace } from '../ClipPlace.ts';
import { YoutubeController } from './YoutubeController.ts';

const SIZES = { phone: { width: 300, height: 169 }, other: { width: 748, height: 421 } };

/** Nothing to press and nothing around the film. */
const PLAYER_VARS = {
  html5: 0,
  rel: 0,
  modestbranding: 1,
  autoplay: 1,
  hd: 1,
  showinfo: 0,
  controls: 0,
  disablekb: 1,
  iv_load_policy: 3,
};

/** Opens a clip over everything, and plays it. Only its button closes it before its end. */
export function openClip(youtubeId: string, listener: AdFilmListener): void {
  const { width, height } = SIZES[LayoutTarget.w320.isActive() ? 'phone' : 'other'];
  // `clip` is declared further down, so this callback must not run while `ClipPlace` is being
  // constructed; by the first press it is set.
  const place = new ClipPlace(youtubeId, width, height, () => clip.press());
  // On Android the spread of `false` adds no key; elsewhere `playsinline: 1` joins the fixed
  // values.
  const playerVars = { ...PLAYER_VARS, ...(!BrowserSupport.get().isAndroid() && { playsinline: 1 }) };
  const clip = new YoutubeController(
    // Whoever pays for it counts the views.
    { youtubeId, location: VideoViewLocation.DO_NOT_TRACK, loadsAtOnce: true, playsAtOnce: true, playerVars },
    place,
  );
  const $close = $new('button', 'close').attr('aria-label', Lumt.get(2315));
  const $sign = $new('span', 'adSignature', Lumt.get(1517));
  const $content = $new('div', 'clip-overlay').append([...place.$element, ...$sign, ...$close]);
  const overlay = new CenteredOverlay($content, DimmingMode.ALL_AND_TOPBAR, {
    dimmerClickDisabled: true,
    onClose: () => {
      clip.stop();
      listener.onClose?.();
    },
    onOpenTransitionCompleted() {
      clip.press();
      if (BrowserSupport.get().isDeviceApp()) fillScreen($content.get());
    },
  });
  $close.on('click', () => overlay.closeAllAboveIncludingThis());
  clip.addSingleOnVideoCompletedListener(() => {
    // Comes before the closing, so the listener hears of the completion first and of `onClose`
    // second.
    listener.onVideoComplete?.();
    overlay.closeOnlyThis();
  });
  overlay.open();
}

type FillsScreen = Partial<Record<'requestFullscreen' | 'webkitRequestFullscreen', () => Promise<void> | undefined>>;

/** Web views have it under either name, and may refuse. */
function fillScreen(element: FillsScreen = {}): void {
  // The unprefixed name wins. With neither name, or without an element, this is undefined and the
  // next line does nothing.
  const request = element.requestFullscreen ?? element.webkitRequestFullscreen;
  // `call` gives the method back its element, lost when it was read into a variable. The second
  // `?.` covers a browser that returns no promise; a refusal is only logged, and the clip goes on
  // in the overlay.
  request?.call(element)?.catch((error: unknown) => console.log(error));
}
