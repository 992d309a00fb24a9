import type { AccountRecord } from './accounts.ts';
import type { Badge } from './badges.ts';
import type { BlockMask } from './codes/accounts.ts';
import type { Ignored } from './message.ts';
import type { StoredRoom } from './rooms.ts';

/**
 * What somebody shows on their profile. Place 0 is the large picture, 1 to 3 are the small ones. A place holds an uploaded
 * picture (`img`, with `rid` where it shows a room), a look (`content`, with the picture behind it in `img`), or nothing.
 */
export interface ProfileRecord {
  accountId: number;
  img0?: number | null;
  img1?: number | null;
  img2?: number | null;
  img3?: number | null;
  rid0?: number | null;
  rid1?: number | null;
  rid2?: number | null;
  rid3?: number | null;
  content0?: string | null;
  content1?: string | null;
  content2?: string | null;
  content3?: string | null;
  text?: string | null;
  videoKey?: string | null;
  videoId?: number | null;
  videoThumb?: number | null;
  /** Of old profiles, in place of `videoKey`. */
  youtubeId?: string | null;
}

export interface ProfileAnswer {
  wallAccount: AccountRecord;
  profile: ProfileRecord;
  /** Bits: who has blocked whom. */
  blockMask: BlockMask | 3;
  friendCount: number;
  badges: Badge[];
  /** The player's room, once they have saved it. */
  room?: StoredRoom;
  /** How far the player is with each badge, as `a61`. */
  achievements: Record<string, number>;
}

export interface ProfileMessages {
  /** Refused with the text "accountDeleted" where there is nobody any more. */
  'profile.get': { request: { accountId: number }; answer: ProfileAnswer };
  /** Replaces the whole profile: what is missing is gone. */
  'profile.save': {
    request: ProfileRecord;
    answer: Ignored;
    /** `aiblocked`: a filter has stopped a picture, and header and text tell so. */
    refusal: { aiblocked?: boolean; errorHeader?: string; reason?: string };
  };
  'profile.set.bgpattern': { request: { selectedPattern: number }; answer: Ignored };
}
