import type { VideoViewLocation, YoutubePlaybackStatus } from './codes/walls.ts';
import type { Ignored } from './message.ts';

/** Clips from outside are counted by their own id, and by the number that the server knows them by. */
interface Clip {
  youtubeId: string;
  videoId: number;
}

export interface VideoPlayerMessages {
  'youtube.views.incr': {
    request: Clip & {
      /** Seen for long. */
      lv: boolean;
      location?: VideoViewLocation;
      trackRecommended: boolean;
    };
    answer: Ignored;
  };
  /** The clip doesn't start. */
  'videos.track.error': { request: Clip; answer: Ignored };
}

/** The player of embedded clips, as far as the client uses it. Its script belongs to others; the realm has a stand-in. */
export interface OutsidePlayer {
  playVideo(): void;
  pauseVideo(): void;
  /** Seconds; 0 until it knows the clip. */
  getDuration(): number;
  /** Puts back the element that it has replaced. */
  destroy(): void;
}

export interface OutsidePlayerOptions {
  width: string;
  height: string;
  videoId: string;
  playerVars: Record<string, number>;
  events: {
    onReady(event: { target: OutsidePlayer }): void;
    onStateChange(event: { target: OutsidePlayer; data: YoutubePlaybackStatus }): void;
  };
}

/** It takes the place of the element with this id. */
export type OutsidePlayerClass = new (placeId: string, options: OutsidePlayerOptions) => OutsidePlayer;

declare global {
  interface Window {
    YT?: { Player?: OutsidePlayerClass };
    /** Called by the player's script once `YT.Player` is there. */
    onYouTubeIframeAPIReady?: () => void;
  }
}
