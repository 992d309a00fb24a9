/*
 * Builds contract records with plain defaults, so that a test names just the fields it cares
 * about. The builders return a new object at each call, while `playerRecord` is a single object: a
 * test that changes it changes it for whoever else imports it. The ids fit together: the player is
 * account 1, who by default owns the groups and receives the messages.
 */
import type { AccountRecord, ClientDataRecord, LevelRewardRecord, LevelRewardType } from '../../contract/accounts.ts';
import type { Group, Msg } from '../../contract/one2one.ts';
import { writeLevelRewardBits } from '../../contract/levelRewardBits.ts';

/**
 * `more` is spread last, so it wins over each default, even over `accountId`.
 */
export const accountRecord = (accountId: number, more: Partial<AccountRecord> = {}): AccountRecord => ({
  accountId,
  name: `Player ${accountId}`,
  level: 1,
  type: 1,
  gender: 1,
  avatar: '',
  online: false,
  lastOnline: 0,
  lite: false,
  bg_pat: 0,
  revision: 1,
  ...more,
});

/** A player on the first of four levels. */
export const playerRecord: ClientDataRecord = {
  account: accountRecord(1, { name: 'Signe' }),
  points: 0,
  currency: 100,
  sapphires: 10,
  shop_voucher_currency: 0,
  rv: 0,
  levels: [0, 100, 250, 500].map((requiredPoints, i) => ({ level: i + 1, requiredPoints, currencyGained: 20 })),
  levelRewards: [],
  levelRewardBits: writeLevelRewardBits([]),
  gender: 1,
  hasEmail: false,
  hasShownAPNConfirm: false,
  treatsAvailable: 5,
  treatsTotal: 5,
  cCons: false,
  sbg: 0,
  sbgl: 0,
  sbgc: '',
  vlikes: [],
  pem: false,
  a: 11,
  bts: 0,
  calendarIsActive: false,
};

export const rewardRecord = (id: number, type: LevelRewardType, contentId1: number): LevelRewardRecord => ({
  id,
  type,
  descriptionLumt: 5000,
  levelUpAcc: 901,
  levelUpLumt: 5200,
  chatMsgLumt: 0,
  givenAtLevel: 9,
  contentId1,
});

/** A text from account 5 to the player. */
export const messageRecord = (more: Partial<Msg> = {}): Msg => ({
  id: 700,
  type: 0,
  text: '',
  fromAccountId: 5,
  toAccountId: 1,
  created: 1_000_000,
  status: 0,
  ...more,
});

/**
 * `accounts` stops at the first four ids while `accountIds` keeps them all: six ids give four
 * records.
 */
export const groupRecord = (id: number, accountIds: number[], more: Partial<Group> = {}): Group => ({
  id,
  name: `Group ${id}`,
  ownerAccountId: 1,
  lastMessageReceived: 0,
  accountIds,
  accounts: accountIds.slice(0, 4).map((accountId) => accountRecord(accountId)),
  ...more,
});
