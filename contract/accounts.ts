import type { AccountType, ConsentType } from './codes/accounts.ts';
import type { AvatarGender } from './codes/items.ts';
import type { Language } from './codes/startUp.ts';
import type { SystemMessage } from './landingpage.ts';
import type { LinkCommand } from './linkCommands.ts';
import type { Nothing } from './message.ts';

/** The server sends flags as true and false or as 1 and 0. */
export type Flag = boolean | number;

/** What an account carries in `avatar`, as JSON text: a dressed figure, or a picture of its own. */
export type AvatarRecord =
  | { avatarString: string; petTypeId?: number; petPoints?: number; petId?: number; bgId?: number }
  | { asset: string; mugshotAsset: string };

export interface CommercialRecord {
  /** Ids of pictures. */
  profileImageW320?: number;
  profileImageW768?: number;
  oneToOneProfileIconW320?: number;
  oneToOneProfileIconW768?: number;
  mainMenuProfileIcon?: number;
  profileImageClickUrl?: string;
  buttonOneText?: string;
  buttonTwoText?: string;
  buttonOneAction?: LinkCommand;
  buttonTwoAction?: LinkCommand;
  externalTrackingUrlProfileView?: string;
  hideGender?: boolean;
}

export interface AccountRecord {
  accountId: number;
  name: string;
  level: number;
  type: AccountType;
  gender: AvatarGender;
  avatar: string;
  online: Flag;
  /** Unix seconds. */
  lastOnline: number;
  /** Not yet allowed everything: a parent's consent is missing. */
  lite: Flag;
  /** Background pattern, 0 to 49. */
  bg_pat: number;
  /** Rises with each change; an older record never replaces a newer one. */
  revision: number;
  imTiny?: Flag;
  d?: Flag;
  sma?: Flag;
  fg?: Flag;
  l?: Language;
  customJso?: CommercialRecord;
}

export interface LevelRecord {
  level: number;
  requiredPoints: number;
  currencyGained: number;
  levelRewardIds?: number[];
}

export const LevelRewardType = { FEATURE: 1, PILU: 2, AVATAR_ITEM: 3, SAPPHIRES: 4, TESKU_LITE: 5 } as const;
export type LevelRewardType = (typeof LevelRewardType)[keyof typeof LevelRewardType];

export interface LevelRewardRecord {
  id: number;
  type: LevelRewardType;
  descriptionLumt: number;
  /** The guide who speaks when the level is reached, and what they say. */
  levelUpAcc: number;
  levelUpLumt: number;
  chatMsgLumt: number;
  givenAtLevel: number;
  /** A feature that is closed until its level is reached. All other features are open to everybody. */
  isEarned?: true;
  contentId1?: number;
  contentId2?: number;
  youtubeId?: string;
  youtubeIdMobile?: string;
}

/** Everything a client knows of the player who has logged in. */
export interface ClientDataRecord {
  account: AccountRecord;
  points: number;
  /** Diamonds. */
  currency: number;
  sapphires: number;
  shop_voucher_currency: number;
  /** Room vouchers. */
  rv: number;
  /** Ascending from level 1, without gaps. */
  levels: LevelRecord[];
  levelRewards: LevelRewardRecord[];
  /** Ids of the rewards owned, as the bit set of `levelRewardBits.ts`. */
  levelRewardBits: string;
  gender: AvatarGender;
  hasEmail: boolean;
  hasShownAPNConfirm: boolean;
  treatsAvailable: number;
  treatsTotal: number;
  cCons: boolean;
  /** Background of the shop: on phones and browsers, on tablets, and its colour. */
  sbg: number;
  sbgl: number;
  sbgc: string;
  /** Ids of the players' videos that this player likes. */
  vlikes: number[];
  /** A parent's e-mail address is on file. */
  pem: boolean;
  /** Age in years. */
  a: number;
  /** Birth, Unix seconds. */
  bts: number;
  calendarIsActive: boolean;
  systemMessage?: SystemMessage;
}

export interface AccountMessages {
  'account.get': {
    request: { accountIds: number[] };
    answer: { accounts: AccountRecord[] };
    refusal: { reason?: string };
  };
}

export interface AccountPushes {
  'account.update': { account: AccountRecord };
  /** Currency given outside a request. `noamination` is spelt so on the wire. */
  'receive.currency': { amount: number; diamonds?: Flag; sapphires?: Flag; noamination?: Flag };
  'verification.hasEmailVerified': Nothing;
  /** With `a` it is about another player. Only they hear who has agreed, which would tell others how old they are. */
  'consent.change': { a?: number; lite: Flag; m?: number; c?: ConsentType };
  /** Badge id, grade, Unix seconds. */
  'badges.unlocked': { badges: [id: number, grade: number, since: number][] };
}
