/*
 * Fills the staff's video test tool with one entry per campaign, ad server and partner, each able
 * to play and to report its status. Campaigns and ad server tags go straight to a player, with
 * `follow` writing down what happens. Partners are played through Kivo's projector instead, and
 * their state is translated by `STATES`. The list is put together inside the callback given to the
 * tool, so it draws on the controllers as they are at that moment.
 */
import type { VastSource } from '../../../../contract/ads.ts';
import { AdAvailability, RewardVideoAffiliateType } from '../../../../contract/codes/ads.ts';
import { BrowserSupport } from '../../../framework/environment/BrowserSupport.ts';
import { stampAddresses } from '../../../framework/util/trackingPixel.ts';
import { type VideoSource, VideoTestTool } from '../../profile/VideoTestTool.ts';
import type { AdFilmListener } from '../../videoplayer/AdFilm.ts';
import { openClip } from '../../videoplayer/clip/openClip.ts';
import { playAdFilm } from '../../videoplayer/playAdFilm.ts';
import { AdKivoController } from './AdKivoController.ts';
import { listenToDebugInfo } from './debugInfo.ts';
import { AdMobController } from './networks/AdMobController.ts';
import { KidozController } from './networks/KidozController.ts';
import { partnerName } from './networks/networks.ts';
import { SponsoredVideo } from './SponsoredVideo.ts';
import { SponsoredVideoController } from './SponsoredVideoController.ts';

type Log = (line: string) => void;

const { SPONSORED_VIDEO, ADMOB, KIDOZ } = RewardVideoAffiliateType;

const STATES: Record<AdAvailability, string> = {
  [AdAvailability.NOT_INITED]: 'Not yet initialized',
  [AdAvailability.CAPPED]: 'No more videos available for account',
  [AdAvailability.NONE_LEFT]: 'No videos left',
  [AdAvailability.NOT_READY]: 'No videos loaded yet',
  [AdAvailability.READY]: 'Video available for playing',
};

/** What becomes of a film is written down. */
const follow = (log: Log): AdFilmListener => ({
  onVideoComplete: () => log('Video completed successfully'),
  onError: () => log('Video error'),
  onClose: () => log('Video closed'),
  onClicked: () => log('Video clicked'),
});

/** Also where players would not be offered it now. */
function campaign(video: SponsoredVideo): VideoSource {
  // `youtubeId` defaults to an empty string for the type's sake; it is used only where `isYoutube`
  // says yes.
  const { productTitle, maxViewsSession, youtubeId = '' } = video.campaign;
  return {
    name: productTitle || `Sponsored video ${video.getSponsoredVideoId()}`,
    play(log) {
      if (video.isYoutube()) openClip(youtubeId, follow(log));
      else playAdFilm(video, follow(log));
    },
    checkStatus(log) {
      // A limit that is missing or 0 is shown as 1, so an unseen film reads '0 / 1'.
      log(`Views this session: ${video.getViews()} / ${maxViewsSession || 1}`);
      log(`Is video prioritized: ${video.isHighPriority()}`);
    },
  };
}

async function playTag(source: VastSource, log: Log): Promise<void> {
  // The tag is stamped with the current time at each play, so a second try asks with a fresh
  // address.
  const vastUrl = stampAddresses(source.vastUrl, Date.now());
  // Built for this one play and not handed to `SponsoredVideoController`, so from here it does not
  // join the films offered to players.
  const film = new SponsoredVideo({ vastUrl, affiliateVastSourceId: source.vastId, displaymask: 0 });
  const result = await film.loadVast();
  // There are three outcomes: true, false for an empty tag, and otherwise the error itself. A
  // plain truth test would take an error for success.
  if (result === true) {
    log('Parsed vast successfully');
    playAdFilm(film, follow(log));
  } else if (result === false) {
    log('Vast tag was empty - unable to play video');
  } else {
    log('Parse error - unable to play video');
    log(`Error: ${result}`);
  }
}

const adServer = (source: VastSource): VideoSource => ({
  name: source.cShort || `VAST source ${source.vastId}`,
  play: (log) => void playTag(source, log),
  checkStatus(log) {
    // Shows the tag as it was delivered, before any stamping.
    for (const line of ['Vast URL:', source.vastUrl, 'No more information available']) log(line);
  },
});

/**
 * One entry for the partner's films; Kidoz and AdMob add entries for interstitials.
 */
function partner(id: RewardVideoAffiliateType): VideoSource[] {
  const name = partnerName(id);
  const kivo = AdKivoController.get();
  const films: VideoSource = {
    name,
    play(log) {
      // The state is read at the click, not when the list is made, so a partner that has become
      // ready since then can play. Where it is not initialized, the line tells a phone app from
      // the web.
      if (kivo.getStateOf(id) !== AdAvailability.NOT_INITED) kivo.projector.playFilmOf(id);
      else if (BrowserSupport.get().isDeviceApp()) log('The SDK for this partner has not yet been initialized');
      else log('Not available on web');
    },
    checkStatus: (log) => log(STATES[kivo.getStateOf(id)]),
  };
  if (id === KIDOZ) return [films, kidozInterstitial(`${name}_interstitial`)];
  return id === ADMOB ? [films, ...adMobInterstitials(name)] : [films];
}

function kidozInterstitial(name: string): VideoSource {
  const kidoz = KidozController.get();
  return {
    name,
    // `log` stays the receiver of later notes too, so 'Interstitial shown' and 'Interstitial
    // closed' reach the tool.
    play: (log) => kidoz.showInterstitialAd(log),
    checkStatus(log) {
      if (!kidoz.isPresent()) return;
      // Tells what is known so far, then asks. The answer comes later through the same `log`, so
      // 'No interstitial available to play' may be followed by 'Interstitial Ready'. After a
      // 'none' no new question goes out.
      log(
        kidoz.hasInterstitialAvailable()
          ? 'Interstitial loaded and ready to play'
          : 'No interstitial available to play',
      );
      kidoz.checkInterstitialAvailability(log);
    },
  };
}

/** Of the first kind the app knows only the name. The second tells how it goes by notes. */
function adMobInterstitials(name: string): VideoSource[] {
  const nothing = () => undefined;
  const adMob = AdMobController.get();
  return [
    { name: `${name}_interstitial`, play: nothing, checkStatus: nothing },
    {
      name: `${name}_R_interstitial`,
      // Takes no `log`: what comes of it reaches the tool through `listenToDebugInfo`.
      play: () => adMob.playRewardedInterstitialAd(),
      checkStatus: () => adMob.prepareRewardedInterstitialAd(),
    },
  ];
}

/** Everything that has films, for the staff's tool. From its first opening on it has the notes about them, too. */
export function addTestSources(adServers: VastSource[]): void {
  const tool = VideoTestTool.get();
  tool.addSources(() => {
    // Connected before the entries are made, so that notes from their first use are not missed.
    listenToDebugInfo(tool.appendStatus);
    // Sponsored films are left out here because they already have entries of their own, one per
    // campaign and ad server.
    const partners = AdKivoController.get()
      .getOrder()
      .filter((id) => id !== SPONSORED_VIDEO);
    return [
      ...SponsoredVideoController.get().getAll().map(campaign),
      ...adServers.map(adServer),
      ...partners.flatMap(partner),
    ];
  });
}
