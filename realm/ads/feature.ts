import type { AdMessages } from '../../contract/ads.ts';
import { AffiliateVastTrackType } from '../../contract/codes/ads.ts';
import { oneOf, optional, stringUpTo } from '../framework/checks.ts';
import type { Feature } from '../framework/Feature.ts';
import type { Handlers } from '../framework/handlers.ts';
import { tally } from '../tracking/tally.ts';
import { campaigns, PARTNERS } from './campaigns.ts';
import { countView } from './counters.ts';
import { sendTag } from './tags.ts';

const handlers: Handlers<AdMessages> = {
  'videos.get.sponsored': {
    takes: {},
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
  handlers,
  addresses: { '/tags/': { get: sendTag }, '/seen/': { get: countView } },
} satisfies Feature;
