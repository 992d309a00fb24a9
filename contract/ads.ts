import type { AffiliateVastTrackType } from './codes/ads.ts';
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

export interface AdMessages {
  'videos.get.sponsored': { request: Nothing; answer: { videoList?: Campaign[]; affiliateVastSources?: VastSource[] } };
  'affiliate.vast.track': {
    request: { vastId: number; trackType: AffiliateVastTrackType; message?: string };
    answer: Ignored;
  };
}
