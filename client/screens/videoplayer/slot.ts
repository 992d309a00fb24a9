import type { Elements } from '../../framework/dom/ElementSet.ts';
import { slot } from '../../framework/slot.ts';

export interface ClipRequest {
  youtubeId: string;
  element: Elements;
  width: number;
  height: number;
  /** Without a tap: the player comes, and the film starts in it. */
  loadsAtOnce: boolean;
  playsAtOnce: boolean;
}

export interface VideoPlayer {
  /** Shows a film in an element, as large as that is. */
  showClip(clip: ClipRequest): void;
}

export const videoPlayer = slot<VideoPlayer>();
