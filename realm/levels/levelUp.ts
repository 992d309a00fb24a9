import { type LevelRecord, LevelRewardType } from '../../contract/accounts.ts';
import { ChatMessageType } from '../../contract/codes/chat.ts';
import { LevelRewardId } from '../../contract/codes/levelRewards.ts';
import { accountChanged, accountOf, type AccountRow } from '../accounts/accounts.ts';
import { GUIDES } from '../accounts/guides.ts';
import { give } from '../accounts/purse.ts';
import type { Turn } from '../framework/Turn.ts';
import { keepMessage, type NewMessage } from '../one2one/messages.ts';
import { sendMessage } from '../one2one/sendMessage.ts';
import { sendCrumb } from '../pets/crumb.ts';
import type { Store } from '../store.ts';
import { LEVEL_REWARDS, levelByPoints, LEVELS, rewardsUpTo } from './levels.ts';

const EXTRA_TREATS = 5;

const rewardsById = new Map(LEVEL_REWARDS.map((reward) => [reward.id, reward]));

export const ownedRewardTable = `
  create table owned_rewards (
    player integer not null references accounts on delete cascade,
    reward integer not null,
    primary key (player, reward)
  ) strict, without rowid`;

export function ownedRewards(store: Store, player: number): number[] {
  return store.numbers('select reward from owned_rewards where player = ?', player);
}

/**
 * Lifts a player to the level that the points are worth and pays what lay in the two baskets of each level on the way.
 * The client celebrates by the same rule but reports nothing of it, so both must come to the same sums.
 */
export function levelUp(turn: Turn, player: number): { level: number; points: number } {
  const { store } = turn;
  const { level, points } = accountOf(store, player);
  const reached = levelByPoints(points);
  if (reached <= level) return { level, points };

  const rewards = rise(store, player, level, reached);
  accountChanged(turn, player);
  for (const reward of rewards) {
    sendMessage(turn, newsOf(player, reward));
    if (reward === LevelRewardId.REWARD_FENBYGARDEN) sendCrumb(turn, player);
  }
  return { level: reached, points };
}

/**
 * Once the levels were further apart, and some rewards came later. Everybody gets the level that their points are worth
 * by now, and all that belongs to it.
 */
export function catchUp(store: Store, now: number): void {
  for (const { id, level, points } of store.rows<AccountRow>('select * from accounts')) {
    const owned = [...ownedRewards(store, id), LevelRewardId.REWARD_DIAMONDS];
    const missing = rewardsUpTo(level).filter((reward) => !owned.includes(reward));
    for (const reward of missing) receive(store, id, reward);
    const rewards = [...missing, ...rise(store, id, level, Math.max(level, levelByPoints(points)))];
    for (const reward of rewards) keepMessage(store, now, newsOf(id, reward));
    store.run('update accounts set revision = revision + 1 where id = ?', id);
  }
}

/** Marel tells in the chat what somebody can do now. */
const newsOf = (player: number, contentId: number): NewMessage => ({
  from: GUIDES.marel,
  to: player,
  type: ChatMessageType.LEVEL_REWARD,
  contentId,
});

/** Returns the rewards that are new to the player. */
function rise(store: Store, player: number, from: number, to: number): number[] {
  const before = new Set([...ownedRewards(store, player), LevelRewardId.REWARD_DIAMONDS]);
  for (const passed of LEVELS.slice(from, to)) payBaskets(store, player, passed);
  store.run('update accounts set level = ? where id = ?', to, player);
  return ownedRewards(store, player).filter((reward) => !before.has(reward));
}

function payBaskets(store: Store, player: number, { currencyGained, levelRewardIds = [] }: LevelRecord): void {
  const owned = new Set(ownedRewards(store, player));
  // The last one lies in the second basket. Where there is none, or the player has it already, diamonds take its place.
  const prize = rewardsById.get(levelRewardIds.findLast((id) => rewardsById.has(id)) ?? LevelRewardId.REWARD_DIAMONDS);
  const isSapphires = prize?.type === LevelRewardType.SAPPHIRES;
  const isDiamonds = !prize || prize.id === LevelRewardId.REWARD_DIAMONDS || (owned.has(prize.id) && !isSapphires);
  give(store, player, {
    diamonds: isDiamonds ? 2 * currencyGained : currencyGained,
    sapphires: isSapphires ? (prize.contentId1 ?? 0) : 0,
  });

  for (const id of levelRewardIds) {
    if (!owned.has(id)) receive(store, player, id);
  }
}

function receive(store: Store, player: number, reward: number): void {
  store.insert('owned_rewards', { player, reward });
  if (reward === LevelRewardId.REWARD_FENBY_EXTRA_TREATS) give(store, player, { treats: EXTRA_TREATS });
}
