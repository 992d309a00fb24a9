import type { LinkCommand } from './linkCommands.ts';
import type { ThingRecords, ThingType } from './market.ts';

/** A present that a bird brings. */
export interface GiftSpec {
  /** What it is, by the catalogue of its kind. */
  id: number;
  type: ThingType;
  /** The button that leads to it, where the usual one won't do. */
  t?: string;
  a?: LinkCommand;
  giftkivoId: number;
  /** Somebody pays for it: it is an ad. */
  c?: boolean;
  /** A picture with the name of who sends it. */
  gaid?: number | string;
}

export interface AniventRecord {
  /** Kind of bird: 1 to 10 bring diamonds, 100 offers a film, 101 brings a present. */
  aniventId: number;
  /** Under which the server knows this very bird; 0 for one that it knows nothing of. */
  aniventLogId: number;
  aniventFullPrize: number;
  /** 1 to 3: how much seems to hang below it. */
  aniventLevel: number;
  /** Unix seconds. */
  validUntil?: number;
  giftSpec?: GiftSpec;
}

/** Under this number the present of today is claimed. */
export const TODAYS_GIFT = -101;

export interface AniventMessages {
  /** A bird was caught. Who brings a present, brings one of these. */
  'anivent.claim.prize': {
    request: { aniventLogId: number };
    answer: {
      wItem?: ThingRecords[typeof ThingType.CLOTHES];
      rItem?: ThingRecords[typeof ThingType.FURNITURE];
      pItem?: ThingRecords[typeof ThingType.FENBY];
    };
  };
}

export interface AniventPushes {
  'anivent.push': AniventRecord;
}
