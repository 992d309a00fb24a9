/*
 * Plays one clip in a centred overlay, at a size that depends on the layout. The player comes from
 * a slot, and an alert takes its place while that is empty. The clip starts when the overlay has
 * finished opening and is stopped when it closes.
 */
import { DimmingMode } from '../../../../contract/codes/interface.ts';
import { VideoViewLocation } from '../../../../contract/codes/walls.ts';
import { showAlert } from '../../../framework/dialogs/showAlert.ts';
import { $new } from '../../../framework/dom/ElementSet.ts';
import { LayoutTarget } from '../../../framework/environment/LayoutTarget.ts';
import { CenteredOverlay } from '../../../framework/overlays/CenteredOverlay.ts';
import { Lumt } from '../../../framework/texts/Lumt.ts';
import { type Clip, videoPlayer } from '../../videoplayer/slot.ts';

const SIZES = { phone: { width: 271, height: 152 }, other: { width: 524, height: 295 } };

/** Plays a clip from outside over the page. */
export function playClip(youtubeId: string): void {
  const player = videoPlayer.current;
  if (!player) {
    showAlert(Lumt.get(2621));
    return;
  }
  const isPhone = LayoutTarget.w320.isActive();
  const size = SIZES[isPhone ? 'phone' : 'other'];
  const $player = $new('div').css(size);
  // Stays undefined until the overlay has opened, so closing it earlier finds nothing to stop.
  let clip: Clip | undefined;
  new CenteredOverlay($player, DimmingMode.ALL, {
    closesOnBack: true,
    onOpenTransitionCompleted() {
      const location = VideoViewLocation.DISCOVERY_PAGE;
      // On a phone the clip neither loads nor plays by itself.
      clip = player.showClip({
        youtubeId,
        location,
        element: $player,
        ...size,
        loadsAtOnce: !isPhone,
        playsAtOnce: !isPhone,
      });
    },
    onClose: () => clip?.stop(),
  }).open();
}
