import { NATIVE_PLAYER_STATUS, type NativePlayerFactory } from '../device/bridge.ts';
import { BrowserSupport } from '../environment/BrowserSupport.ts';

/** One sound, ready to be played over and over. */
export interface Player {
  play(): void;
  stop(): void;
  /** Back to the beginning, silent. */
  rewind(): void;
  /** Seconds; not a number or negative while unknown. */
  getDuration(): number;
}

/** What a player tells its clip. */
export interface Reports {
  onLoaded: () => void;
  onStart: () => void;
  onEnd: () => void;
  onError: (reason: unknown) => void;
}

/** In the phone app the native player reads the file from the app's package. */
const PACKAGE = 'file:///android_asset/www/';

function nativePlayer(create: NativePlayerFactory, source: string, reports: Reports): Player {
  const actions: Record<number, () => void> = {
    [NATIVE_PLAYER_STATUS.starting]: reports.onLoaded,
    [NATIVE_PLAYER_STATUS.running]: reports.onStart,
    [NATIVE_PLAYER_STATUS.stopped]: reports.onEnd,
  };
  const player = create(
    PACKAGE + source,
    () => undefined,
    reports.onError,
    (status) => actions[status]?.(),
  );
  player.seekTo(0);
  return {
    play: () => player.play(),
    stop: () => player.stop(),
    rewind: () => undefined, // it always begins at the beginning
    getDuration: () => player.getDuration(),
  };
}

function elementPlayer(source: string, reports: Reports): Player | undefined {
  const element = new Audio();
  if (!element.canPlayType('audio/mpeg')) {
    const ogg = element.canPlayType('audio/ogg');
    console.warn(`AudioClip('${source}'). It looks like mp3 is not supported.`, ogg);
    return undefined;
  }
  element.addEventListener('canplaythrough', reports.onLoaded, { once: true });
  element.addEventListener('playing', reports.onStart);
  element.addEventListener('ended', reports.onEnd);
  element.addEventListener('error', () => reports.onError(element.error?.message), { once: true });
  element.preload = 'auto';
  element.src = source;
  element.load();
  return {
    play() {
      element.play().catch((error: unknown) => {
        if (error instanceof DOMException && error.name === 'AbortError') return; // stopped before it began
        // Browsers keep a page silent that nobody has touched yet.
        console.log(`AudioClip('${source}') is not played`, error);
        reports.onStart();
        reports.onEnd();
      });
    },
    stop: () => element.pause(),
    rewind() {
      element.pause();
      element.currentTime = 0;
    },
    getDuration: () => element.duration,
  };
}

/** Android's web view never loads a sound, so its app brings a player; everywhere else the browser's own serves. */
export function createPlayer(source: string, reports: Reports): Player | undefined {
  const native = BrowserSupport.get().isAndroid() ? window.deviceBridge?.mediaPlayer : undefined;
  return native ? nativePlayer(native, source, reports) : elementPlayer(source, reports);
}
