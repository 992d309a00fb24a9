import { VideoViewLocation } from '../../../contract/codes/walls.ts';
import { $ } from '../../framework/dom/ElementSet.ts';
import type { Clip, ClipRequest } from './slot.ts';
import { YoutubeConfig } from './YoutubeConfig.ts';
import { YoutubeController } from './YoutubeController.ts';

/** Shows a clip in an element of another feature. */
export function showClip(request: ClipRequest): Clip {
  const { youtubeId, videoId, location, width, height, loadsAtOnce, playsAtOnce } = request;
  const config = Object.assign(new YoutubeConfig(), {
    width,
    height,
    noBoxShadow: true,
    forceAutoPlay: loadsAtOnce,
    disableAutoPlay: loadsAtOnce && !playsAtOnce, // whoever has pressed wants to see it
    disableViewTracking: location === VideoViewLocation.DO_NOT_TRACK,
    forceNoPrerolls: request.withoutAdvert ?? false,
    onPlayStarted: request.onStart,
  } satisfies Partial<YoutubeConfig>);
  const clip = new YoutubeController({ youtubeId, videoId, location }, config, $(request.element));
  if (request.onLoad) clip.addOnLoadListener(request.onLoad);
  if (request.onUnload) clip.addOnUnloadListener(request.onUnload);
  return clip;
}
