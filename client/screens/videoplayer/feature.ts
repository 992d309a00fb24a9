/*
 * Puts `showClip` into the video player slot before login and reports success straight afterwards,
 * without waiting for anything.
 */
import type { Feature, Initialised } from '../../framework/start/Feature.ts';
import { showClip } from './showClip.ts';
import { videoPlayer } from './slot.ts';

const ClipPlayer: Initialised = {
  init(onSuccess) {
    videoPlayer.current = { showClip };
    onSuccess();
  },
};

export const videoplayer: Feature = { beforeLogin: { ClipPlayer } };
