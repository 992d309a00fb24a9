import type { Campaign, VastSource } from '../../contract/ads.ts';
import { VideoDisplayLocation } from '../../contract/codes/ads.ts';
import { staffPicture } from '../image/pictures.ts';
import type { Store } from '../store.ts';
import type { ClipId } from '../videoplayer/clips.ts';
import { counter } from './counters.ts';
import { museumOf } from './museumOf.ts';

const { AD_KIVO, PREROLL } = VideoDisplayLocation;

const filmOf = (clip: ClipId): string => `/vi/${clip}/film.mp4`;

/** The film of each campaign, by its id. */
export const CAMPAIGN_CLIPS: Partial<Record<number, ClipId>> = {
  1: 'museum-roll',
  2: 'museum-rain',
  3: 'museum-hall',
  4: 'museum-sewn',
  5: 'museum-moon',
  6: 'museum-dusk',
};

/** What the Button Museum, the one sponsor of this world, lets children see. */
export function campaigns(store: Store, now: number): Campaign[] {
  const museum = museumOf(store);
  if (museum === undefined) return []; // a world with other people in it
  return [
    {
      campaignId: 1,
      displaymask: AD_KIVO,
      p: true,
      maxViewsSession: 1,
      tabletVidUrl: filmOf('museum-roll'),
      externalTrackStart: counter('campaign', 'start'),
      externalTrackComplete: counter('campaign', 'complete'),
      imageLarge: staffPicture(store, museum, now, 'museumDay'),
      imageSmall: staffPicture(store, museum, now, 'museumDoor'),
      productTitle: 'Ten thousand buttons',
      productMsg: 'And one of them is missing.',
      buttonOneText: 'To the museum',
      buttonOneAction: { cmd: 'to_profile', id: museum },
      buttonTwoText: 'Button stories',
      buttonTwoAction: { cmd: 'hashtag_search_gwall', hashtag: 'buttons' },
    },
    { campaignId: 2, displaymask: AD_KIVO | PREROLL, tabletVidUrl: filmOf('museum-rain') },
    { campaignId: 3, displaymask: AD_KIVO, tabletVidUrl: filmOf('museum-hall') },
    { campaignId: 4, displaymask: AD_KIVO, youtubeId: 'museum-sewn' satisfies ClipId },
    { campaignId: 5, displaymask: AD_KIVO, vastUrl: '/tags/way-to-moon?[timestamp]' },
    { campaignId: 6, displaymask: PREROLL, tabletVidUrl: filmOf('museum-dusk') },
  ];
}

/** Partners who may have a film: one now and then, for Kivo; the other always, for clips. */
export const PARTNERS: VastSource[] = [
  { vastId: 1, vastUrl: '/tags/now-and-then?[timestamp]', displaymask: AD_KIVO, cShort: 'Now and then' },
  { vastId: 2, vastUrl: '/tags/any?[cachebuster]', displaymask: PREROLL, cShort: 'Always' },
];
