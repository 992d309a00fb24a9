import { YoutubeThumbnailResolution } from '../../../contract/codes/walls.ts';
import { BrowserSupport } from '../../framework/environment/BrowserSupport.ts';
import { LayoutTarget } from '../../framework/environment/LayoutTarget.ts';

/** How a clip is shown and played. Whoever shows one changes what should be otherwise. */
export class YoutubeConfig {
  /** In px. One of the two may be 0: it follows from the other. */
  width = LayoutTarget.w320.isActive() ? 300 : 748;
  height = 0;
  /** Else the clip opens in an overlay of its own. */
  usesMediaField = true;
  noBoxShadow = false;
  noStyling = false;
  /** The player comes, and waits for a tap. */
  disableAutoPlay = false;
  /** In a media field: the player comes without a tap, as if there had been one. */
  forceAutoPlay = false;
  /** In an overlay of its own: the same. */
  autoOpenVideo = false;
  onDefaultOverlayClose: (() => void) | undefined;
  /** Runs each time that a player is made. */
  onPlayStarted: (() => void) | undefined;
  disableViewTracking = false;
  youtubeThumbnailResolution: YoutubeThumbnailResolution = YoutubeThumbnailResolution.SIZE320x180;
  trackRecommededVideo = false;
  /** No ad comes before this clip. */
  forceNoPrerolls = false;
  /** Handed to the outside player as they are. */
  youtubePlayerVars: Record<string, number> = {
    html5: 0,
    rel: 0,
    fs: 1,
    modestbranding: 1,
    ...(BrowserSupport.get().isDeviceApp() && { showinfo: 0 }),
  };
}
