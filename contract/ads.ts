import type {
  AffiliateTrackType,
  AffiliateVastTrackType,
  RewardVideoAffiliateType,
  VideoDisplayLocation,
  VideoRewardType,
} from './codes/ads.ts';
import type { LinkCommand } from './linkCommands.ts';
import type { Ignored, Nothing } from './message.ts';

/** An advertiser's film, and the page that follows it. One of the four addresses leads to the film. */
export interface Campaign {
  campaignId?: number;
  /** Bits of `VideoDisplayLocation`. */
  displaymask: number;
  /** Goes before all others. */
  p?: boolean;
  /** So often it is shown between two starts of the client; the first one counts where both are there. */
  maxViewsSession?: number;
  maxViews?: number;

  /** A plain film, and one for phones. */
  tabletVidUrl?: string;
  phoneVidUrl?: string;
  /** Tag of an ad server, which has the film. */
  vastUrl?: string;
  /** An embedded clip: 11 characters. */
  youtubeId?: string;

  /** Opened by a tap on the film. */
  clickBlockerUrl?: string;
  /** Counting pictures, one address a line. */
  externalTrackStart?: string;
  externalTrackComplete?: string;

  /** With this picture there is a page after the film; phones have the small one. */
  imageLarge?: number | string;
  imageSmall?: number | string;
  /** Markup, as are the labels. */
  productTitle?: string;
  productMsg?: string;
  buttonOneText?: string;
  buttonOneAction?: LinkCommand;
  buttonTwoText?: string;
  buttonTwoAction?: LinkCommand;
}

/** A partner that may have a film, or none at the moment. */
export interface VastSource {
  /** Above 0. */
  vastId: number;
  vastUrl: string;
  displaymask: number;
  /** For those who test. */
  cShort?: string;
}

/** What a film brings. */
export interface FilmPrize {
  a: number;
  t: VideoRewardType;
  /** Films may bring sapphires now. */
  s: boolean;
}

/** Partners who have shown the player enough for today. */
type Caps = { [Partner in `cap${3 | 4 | 5 | 6 | 7 | 8}`]?: boolean };

export interface FilmClaim {
  payout: number;
  t: VideoRewardType;
  apid: RewardVideoAffiliateType;
  loc: VideoDisplayLocation;
  /** The campaign, or 0. */
  svi: number;
}

export interface AdMessages {
  'videos.get.sponsored': { request: Nothing; answer: { videoList?: Campaign[]; affiliateVastSources?: VastSource[] } };
  'adkivo.v4d.get': { request: Nothing; answer: { viewStats: FilmPrize & Caps } };
  /** Whose films come first: those that the bird and the buttons offer, and those that follow a film. */
  'adkivo.get.affiliatePriority': {
    request: Nothing;
    answer: {
      adKivoAffiliatePriority?: RewardVideoAffiliateType[];
      seeMoreAffiliatePriority?: RewardVideoAffiliateType[];
    };
  };
  /** A film has begun. The answer tells what the next one will bring. */
  'adkivo.v4d.view': {
    request: { loc: VideoDisplayLocation; apid: RewardVideoAffiliateType };
    answer: FilmPrize & { capd?: boolean };
  };
  /** It was seen to its end. The answer tells what films bring from now on. */
  'adkivo.v4d.claim': { request: FilmClaim; answer: FilmPrize; refusal: { cap: RewardVideoAffiliateType } };
  'videos.preroll.v4d.claim': { request: FilmClaim; answer: Ignored };
  /** Partner 0: the bird itself. */
  'affiliate.track': {
    request: { partnerId: RewardVideoAffiliateType | 0; trackType: AffiliateTrackType };
    answer: Ignored;
  };
  'affiliate.vast.track': {
    request: { vastId: number; trackType: AffiliateVastTrackType; message?: string };
    answer: Ignored;
  };
}
