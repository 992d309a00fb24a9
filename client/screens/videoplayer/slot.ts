import type { VideoViewLocation } from '../../../contract/codes/walls.ts';
import type { Elements } from '../../framework/dom/ElementSet.ts';
import { slot } from '../../framework/slot.ts';

export interface ClipRequest {
  youtubeId: string;
  /** The film's number on the server, where it has one. */
  videoId?: number;
  /**
   * Where it is watched. Views are counted by it, those of `DO_NOT_TRACK` not at all, and only in chats and on walls
   * an advert may come before the film.
   */
  location?: VideoViewLocation;
  /** No advert comes before what the world itself has sent. */
  withoutAdvert?: boolean;
  element: Elements;
  width: number;
  height: number;
  /** Without a tap: the player comes, and the film starts in it. */
  loadsAtOnce: boolean;
  playsAtOnce: boolean;
  /** Somebody wants to see it: the player is on its way. */
  onStart?: () => void;
  /** The player is there, and has gone again. */
  onLoad?: () => void;
  onUnload?: () => void;
}

export interface Clip {
  /** Takes the player away, if there is one. The picture is back, and a tap on it starts the film anew. */
  stop(): void;
}

export interface VideoPlayer {
  /** Shows a film in an element, as large as that is. */
  showClip(clip: ClipRequest): Clip;
}

export const videoPlayer = slot<VideoPlayer>();
