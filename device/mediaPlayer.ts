/*
 * Plays one sound per call through an audio element and turns the element's events into the status
 * numbers and callbacks that the client takes from a phone's player.
 */
import { NATIVE_PLAYER_STATUS, type NativePlayerFactory } from '../client/framework/device/bridge.ts';

/** Where the phone app's own files lie; here the server has them. */
const PACKAGE = 'file:///android_asset/www/';

/** Android's player for sounds. */
export const mediaPlayer: NativePlayerFactory = (address, onSuccess, onError, onStatus) => {
  const { starting, running, stopped } = NATIVE_PLAYER_STATUS;
  const sound = new Audio(address.replace(PACKAGE, ''));
  const end = () => {
    onStatus(stopped);
    onSuccess();
  };
  sound.addEventListener('canplaythrough', () => onStatus(starting), { once: true });
  sound.addEventListener('playing', () => onStatus(running));
  sound.addEventListener('ended', end);
  sound.addEventListener('error', () => onError(sound.error?.code));
  return {
    play() {
      console.log(`Device: plays ${address}`);
      sound.play().catch(onError);
    },
    stop() {
      sound.pause();
      sound.currentTime = 0;
      // Pausing fires no "ended" event, so a stop has to report the end itself.
      end();
    },
    seekTo(position) {
      // Positions come in milliseconds, the element counts in seconds: 1500 becomes 1.5.
      sound.currentTime = position / 1000;
    },
    // Until the metadata has loaded the duration is NaN, which is told as -1.
    getDuration: () => (Number.isFinite(sound.duration) ? sound.duration : -1),
    release: () => sound.removeAttribute('src'),
  };
};
