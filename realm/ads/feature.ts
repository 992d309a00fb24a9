/*
 * Answers the messages about sponsored films and wires the ad addresses into the realm. A film is
 * first announced with a view message, which records its beginning, and later claimed, which pays
 * it; a claim without that record is refused. The lists of campaigns and partners go out from here
 * too, and reports of how films went are only tallied.
 */
import type { AdMessages } from '../../contract/ads.ts';
import {
  AffiliateTrackType,
  AffiliateVastTrackType,
  RewardVideoAffiliateType,
  VideoDisplayLocation,
  VideoRewardType,
} from '../../contract/codes/ads.ts';
import { oneOf, optional, stringUpTo, whole } from '../framework/checks.ts';
import type { Feature } from '../framework/Feature.ts';
import type { Handlers } from '../framework/handlers.ts';
import { tally } from '../tracking/tally.ts';
import { campaigns, PARTNERS } from './campaigns.ts';
import { countView } from './counters.ts';
import { beginFilm, currentPrize, filmTable, isCapped, payFilm } from './prizes.ts';
import { sendTag } from './tags.ts';

const { SPONSORED_VIDEO, VUNGLE, UNITYADS, ADMOB, KIDOZ } = RewardVideoAffiliateType;
const NETWORKS = [ADMOB, VUNGLE, KIDOZ, UNITYADS];

const location = oneOf(Object.values(VideoDisplayLocation));
const partner = oneOf([SPONSORED_VIDEO, ...NETWORKS]);
/**
 * The payout must be a whole number to pass, but payFilm doesn't read it: the prize follows from
 * the films already paid.
 */
const claim = { payout: whole, t: oneOf(Object.values(VideoRewardType)), apid: partner, loc: location, svi: whole };

const handlers: Handlers<AdMessages> = {
  'adkivo.v4d.get': {
    takes: {},
    answer(_asked, { store, now, player }) {
      // Each partner has its own limit of 20 paid films a day. A partner at the limit adds a key
      // made of "cap" and its number, set to true; the others add none.
      const capped = [SPONSORED_VIDEO, ...NETWORKS].filter((one) => isCapped(store, now, player, one));
      const caps = Object.fromEntries(capped.map((one) => [`cap${one}`, true]));
      return { viewStats: { ...currentPrize(store, player), ...caps } };
    },
  },
  'adkivo.get.affiliatePriority': {
    takes: {},
    answer: () => ({
      adKivoAffiliatePriority: [SPONSORED_VIDEO, ...NETWORKS],
      seeMoreAffiliatePriority: [...NETWORKS, SPONSORED_VIDEO],
    }),
  },
  'adkivo.v4d.view': {
    takes: { loc: location, apid: partner },
    answer({ loc, apid }, { store, now, player }) {
      const next = beginFilm(store, now, player, apid, loc);
      // The film that has just begun isn't paid yet, so it is added as 1. With 19 paid today, 19 +
      // 1 reaches 20 and capd is sent, yet this last film can still be claimed.
      return { ...next, ...(isCapped(store, now, player, apid, 1) && { capd: true }) };
    },
  },
  'adkivo.v4d.claim': {
    takes: claim,
    answer: (film, call) => payFilm(call, film),
  },
  'videos.preroll.v4d.claim': {
    takes: claim,
    // Pays just as the claim above does, but drops the next prize from the answer. Refusals still
    // get through.
    answer: (film, call) => void payFilm(call, film),
  },
  'affiliate.track': {
    takes: { partnerId: oneOf([0, SPONSORED_VIDEO, ...NETWORKS]), trackType: oneOf(Object.values(AffiliateTrackType)) },
    answer: ({ partnerId, trackType }, { store }) => tally(store, `films of ${partnerId}`, trackType),
  },
  'videos.get.sponsored': {
    takes: {},
    // Without a museum account the campaigns are an empty list, while the partners are sent
    // regardless.
    answer: (_asked, { store, now }) => ({ videoList: campaigns(store, now), affiliateVastSources: PARTNERS }),
  },
  'affiliate.vast.track': {
    takes: {
      vastId: oneOf(PARTNERS.map(({ vastId }) => vastId)),
      trackType: oneOf(Object.values(AffiliateVastTrackType)),
      message: optional(stringUpTo(100)),
    },
    answer: ({ vastId, trackType }, { store }) => tally(store, `partner ${vastId}`, trackType),
  },
};

/** Whoever pays for films, and the servers that have them. */
export const ads = {
  name: 'ads',
  steps: [(store) => store.exec(filmTable)],
  handlers,
  addresses: { '/tags/': { get: sendTag }, '/seen/': { get: countView } },
} satisfies Feature;
