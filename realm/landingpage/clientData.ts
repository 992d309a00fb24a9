/*
 * Gathers what a client shows right after a login into one record, for `logIn` to return. It only
 * reads: the account row, the purse, the level tables, the liked videos and the pending
 * announcement, all for one player within one turn. Flags kept as 1 in the store go out as
 * booleans.
 */
import type { ClientDataRecord } from '../../contract/accounts.ts';
import { writeLevelRewardBits } from '../../contract/levelRewardBits.ts';
import { accountOf, accountRecord } from '../accounts/accounts.ts';
import { balanceOf } from '../accounts/purse.ts';
import { ageOf } from '../consent/ages.ts';
import type { Turn } from '../framework/Turn.ts';
import { LEVEL_REWARDS, LEVELS } from '../levels/levels.ts';
import { ownedRewards } from '../levels/levelUp.ts';
import { likedVideos } from '../media/videos.ts';
import { pendingMessage } from './systemMessage.ts';

const SHOP_COLOUR = '#F3E6CC';

/** Everything that a client learns of its player at the login. */
export function clientData({ realm, store, now }: Turn, player: number): ClientDataRecord {
  // While this runs, `logIn` has only queued the step that ties the session to the player. So
  // `online: true` is set by hand below.
  const account = accountOf(store, player);
  const { diamonds, sapphires } = balanceOf(store, player);
  // Undefined where nothing is announced; the spread at the end then leaves the key out
  // altogether.
  const systemMessage = pendingMessage(store);
  return {
    account: { ...accountRecord(realm, account), online: true },
    points: account.points,
    currency: diamonds,
    sapphires,
    shop_voucher_currency: account.shop_vouchers,
    rv: account.room_vouchers,
    levels: LEVELS,
    levelRewards: LEVEL_REWARDS,
    levelRewardBits: writeLevelRewardBits(ownedRewards(store, player)),
    gender: account.gender,
    hasEmail: account.email !== null,
    hasShownAPNConfirm: account.was_asked_for_notices === 1,
    treatsAvailable: account.treats_available,
    treatsTotal: account.treats_total,
    cCons: account.allows_cookies === 1,
    sbg: 0,
    sbgl: 0,
    sbgc: SHOP_COLOUR,
    vlikes: likedVideos(store, player),
    pem: account.parent_email !== null,
    a: ageOf(store, player, now),
    bts: account.born,
    calendarIsActive: true,
    ...(systemMessage && { systemMessage }),
  };
}
