import type { AdMobAd, DeviceBridge } from '../client/framework/device/bridge.ts';
import { RewardVideoEventType } from '../contract/codes/ads.ts';
import { showAdFilm } from './adFilm.ts';

const { READY, VIDEO_READY, VIDEO_STARTED, VIDEO_COMPLETED, VIDEO_CLOSED, NO_VIDEOS_AVAILABLE, ERROR } =
  RewardVideoEventType;

/**
 * How each network behaves: by default it has films. "&ads=adMob:fails,kidoz:silent" in the address gives others: "empty"
 * has none, "fails" can't show its film, "silent" never says anything.
 */
type Mood = 'films' | 'empty' | 'fails' | 'silent';
const KEY = 'standInAds';

function moodOf(network: string): Mood {
  const moods = new Map((sessionStorage.getItem(KEY) ?? '').split(',').map((one) => one.split(':') as [string, Mood]));
  return moods.get(network) ?? 'films';
}

/** As long as a phone needs to load a film, in ms. */
const LOADING = 1500;

type Tell = (event: number) => void;

/** A network that tells everything by the same numbers as the client. */
function network(name: string, clip: string) {
  let tell: Tell = () => undefined;
  const load = () => {
    const mood = moodOf(name);
    if (mood !== 'silent') setTimeout(() => tell(mood === 'empty' ? NO_VIDEOS_AVAILABLE : VIDEO_READY), LOADING);
  };
  return {
    init: (listener: Tell) => {
      tell = listener;
      if (moodOf(name) !== 'silent') tell(READY);
      load();
    },
    load,
    show: () => {
      const mood = moodOf(name);
      if (mood === 'fails') tell(ERROR);
      if (mood !== 'films') return;
      showAdFilm(name, clip, {
        onStart: () => tell(VIDEO_STARTED),
        onSeen: () => tell(VIDEO_COMPLETED),
        onClose() {
          tell(VIDEO_CLOSED);
          load();
        },
      });
    },
  };
}

const KIDOZ_WORDS: Record<number, string> = {
  [READY]: 'onKidozInited',
  [VIDEO_READY]: 'onKidozAdsReady',
  [VIDEO_STARTED]: 'onKidozAdsStart',
  [VIDEO_COMPLETED]: 'onKidozAdsFinish',
  [VIDEO_CLOSED]: 'onKidozAdsClosed',
  [NO_VIDEOS_AVAILABLE]: 'onKidozAdsNoneLeft',
  [ERROR]: 'onKidozAdsError',
};

/** AdMob tells what happens by events on the document, and has ads of two kinds. */
function adMobAd(kind: 'rewarded' | 'rewardedi'): AdMobAd {
  let isLoaded = false;
  const tell = (event: string) => document.dispatchEvent(new Event(`admob.${kind}.${event}`));
  const wait = () => new Promise((resolve) => setTimeout(resolve, LOADING));
  return {
    isLoaded: () => isLoaded,
    async load() {
      const mood = moodOf('adMob');
      if (mood === 'silent') await new Promise(() => undefined);
      await wait();
      isLoaded = mood !== 'empty';
      tell(isLoaded ? 'load' : 'loadfail');
      // oxlint-disable-next-line typescript/only-throw-error -- this is what the plugin rejects with
      if (!isLoaded) throw { code: 3 };
    },
    show() {
      isLoaded = false;
      if (moodOf('adMob') === 'fails') {
        tell('showfail');
        return Promise.reject(new Error('The ad could not be shown'));
      }
      showAdFilm('AdMob', 'museum-hall', {
        onStart: () => tell('show'),
        onSeen: () => tell('reward'),
        onClose: () => tell('dismiss'),
      });
      return Promise.resolve();
    },
  };
}

/** Stand-ins for the four networks that the phone app brings. */
export function adNetworks(): NonNullable<DeviceBridge['adNetworks']> {
  const asked = /[?&]ads=([\w:,]+)/.exec(window.location.search)?.[1]; // the client soon has another address
  if (asked) sessionStorage.setItem(KEY, asked);
  const [vungle, unity, kidoz] = [
    network('vungle', 'museum-rain'),
    network('unityAds', 'museum-moon'),
    network('kidoz', 'museum-dusk'),
  ];
  let tellKidoz: ((status: string) => void) | undefined;
  return {
    vungle: {
      init: vungle.init,
      playVungleVideo: vungle.show,
      setUserConsent: (isAllowed) => console.log(`Device: Vungle may tell its viewers apart: ${isAllowed}`),
    },
    unityAds: { init: unity.init, showRewardedVideoAd: unity.show },
    adMob: {
      start: () => Promise.resolve(),
      createAd: adMobAd,
      requestTrackingAuthorization: () => Promise.resolve('authorized'),
    },
    kidoz: {
      exec(action, onStatus) {
        if (action === 'setUp') {
          tellKidoz = onStatus;
          kidoz.init((event) => onStatus?.(KIDOZ_WORDS[event]));
        }
        if (action === 'isInterstitialAvailable') tellKidoz?.('onKidozInterstitialReady');
        if (action === 'showInterstitialAd') {
          tellKidoz?.('onKidozInterstitialShown');
          tellKidoz?.('onKidozInterstitialClosed');
        }
        if (action === 'isAdAvailable') kidoz.load();
        if (action === 'showRewardedVideoAd') kidoz.show();
      },
    },
  };
}
