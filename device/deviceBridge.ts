import { DEVICE_EVENTS, type DeviceBridge } from '../client/framework/device/bridge.ts';
import { adNetworks } from './adNetworks.ts';
import { camera, fileTransfer } from './album.ts';
import { alertDialog } from './alertDialog.ts';
import { files } from './files.ts';
import { mediaPlayer } from './mediaPlayer.ts';
import { secureStore } from './secureStore.ts';

/**
 * A stand-in for the phone app's shell, so that the phone app's road runs in a browser: "/app.html?/&device=ios"
 * (or android) switches it on for as long as the tab lives. The phone app puts its own file in this place.
 */
const KEY = 'standInDevice';
const PLATFORMS = { ios: 'iOS', android: 'Android' };
/** What the web view of each says it is: the client takes its layout and some habits from that. */
const USER_AGENTS = {
  ios: 'Mozilla/5.0 (iPhone; CPU iPhone OS 15_2 like Mac OS X) AppleWebKit/605.1.15 (KHTML, like Gecko) Mobile/15E148',
  android:
    'Mozilla/5.0 (Linux; Android 14; wv) AppleWebKit/537.36 (KHTML, like Gecko) Chrome/156.0 Mobile Safari/537.36',
};
type Platform = keyof typeof PLATFORMS;

function wanted(): Platform | undefined {
  const asked = /[?&]device=(\w+)/.exec(window.location.search)?.[1];
  if (asked) sessionStorage.setItem(KEY, asked);
  const kept = sessionStorage.getItem(KEY) ?? '';
  return kept in PLATFORMS ? (kept as Platform) : undefined;
}

/** A phone's ids stay the same over all starts. */
function deviceUuid(): string {
  const uuid = localStorage.getItem('standInUuid') ?? crypto.randomUUID();
  localStorage.setItem('standInUuid', uuid);
  return uuid;
}

function makeBridge(platform: Platform): DeviceBridge {
  const uuid = deviceUuid();
  const note = (what: string) => () => console.log(`Device: ${what}`);
  const bridge: DeviceBridge = {
    device: { platform: PLATFORMS[platform], version: '15.2', model: 'Stand-in', uuid },
    statusBar: { hide: note('status bar hidden') },
    splashScreen: { show: note('splash screen shown'), hide: note('splash screen hidden') },
    keyboard: {
      show: note('keyboard shown'),
      hide: note('keyboard hidden'),
      disableScroll: note('keyboard scrolls nothing'),
      hideFormAccessoryBar: note('keyboard without accessory bar'),
    },
    dialogs: { alert: alertDialog },
    secureStore,
    files,
    camera,
    fileTransfer,
    adNetworks: adNetworks(),
    push: {
      register(onSuccess) {
        const token = `push-${uuid}`;
        if (platform === 'ios') setTimeout(() => onSuccess(token), 200);
        else setTimeout(() => window.onNotificationGCM?.({ event: 'registered', registrationId: token }), 200);
      },
    },
  };
  if (platform === 'ios') {
    bridge.advertising = {
      getAsid: (onSuccess) => setTimeout(() => onSuccess(JSON.stringify({ asid: uuid, limitedAdTracking: false })), 50),
    };
  } else {
    bridge.mediaPlayer = mediaPlayer;
    bridge.exitApp = () => window.location.replace('about:blank');
  }
  return bridge;
}

const platform = wanted();
if (platform) {
  window.deviceBridge = makeBridge(platform);
  Object.defineProperty(navigator, 'userAgent', { value: USER_AGENTS[platform] });
  const tell = (event: string) => document.dispatchEvent(new Event(event));
  window.addEventListener('load', () => setTimeout(() => tell(DEVICE_EVENTS.ready), 100));
  // Leaving the tab is what putting the phone away is to the app.
  document.addEventListener('visibilitychange', () => {
    const { pause, resume, iosPause, iosResume } = DEVICE_EVENTS;
    if (platform === 'ios') tell(document.hidden ? iosPause : iosResume); // a phone of this kind tells both
    tell(document.hidden ? pause : resume);
  });
  document.addEventListener('keydown', ({ key }) => {
    if (platform === 'android' && key === 'BrowserBack') tell(DEVICE_EVENTS.backButton);
  });
}
