/*
 * Creates, renames, fills and ends groups, and tells those concerned. What a player asks for is
 * checked and refused before anything is written; then the store changes, and
 * `friendbar.chatgroup.change` is pushed. Members and names are read from the store along the way,
 * so the order of writing, listing members and telling decides who hears what.
 */
import { AccountType } from '../../contract/codes/accounts.ts';
import type { Group, GroupUpdate } from '../../contract/one2one.ts';
import { accountOf, isGuide } from '../accounts/accounts.ts';
import { refusal } from '../framework/Refusal.ts';
import { tellAll } from '../framework/tellAll.ts';
import { text } from '../framework/text.ts';
import type { Turn } from '../framework/Turn.ts';
import { areFriends } from '../friends/friends.ts';
import type { Store } from '../store.ts';
import { judgeWords } from '../words/words.ts';
import { findGroup, type GroupRow, groupRecord, isMember, joinGroup, memberIds, nameFor } from './groups.ts';

const LONGEST_NAME = 15;
/**
 * Slicing counts UTF-16 units, and an emoji may take two. With 14 letters and such an emoji, the
 * cut at 15 leaves its first half, which goes as well, so 14 letters stay.
 */
const HALF_AN_EMOJI = /[\uD800-\uDBFF]$/;

/**
 * A group that doesn't exist and one the player isn't in are refused with the same text. Only a
 * member learns that somebody else owns it.
 */
function ownGroup(store: Store, player: number, id: number): GroupRow {
  const group = findGroup(store, id);
  if (!group || !isMember(store, id, player)) throw refusal({ errorText: text(6320) });
  if (group.owner !== player) throw refusal({ errorText: text(6904) });
  return group;
}

function tellMembers(turn: Turn, groupId: number, players: number[], update: GroupUpdate): void {
  tellAll(turn, players, 'friendbar.chatgroup.change', { groupId, action: 'modify', update });
}

function tellName(turn: Turn, id: number, readers: number[]): void {
  const group = findGroup(turn.store, id);
  if (!group) return;
  // One push for each reader, because `nameFor` gives another name to whoever has a block with the
  // namer.
  for (const reader of readers) {
    tellMembers(turn, id, [reader], { action: 'groupRenamed', name: nameFor(turn.store, group, reader) });
  }
}

const leaveOut = ({ store }: Turn, group: number, player: number): void => {
  store.run('delete from group_members where chat_group = ? and player = ?', group, player);
};

/** Makes a group with one member, who owns it. The client learns of it by the answer. */
export function createGroup(turn: Turn, player: number): Group {
  const { realm, store, now } = turn;
  if (accountOf(store, player).lite) throw refusal<'chat.chatgroup.create'>({ errorText: text(6001) });
  const id = store.insert('chat_groups', { name: text(1536), owner: player, named_by: player });
  joinGroup(store, id, player, now);
  const group = groupRecord(realm, { id, name: text(1536), owner: player, named_by: player }, player);
  // `tell`, not `tellAll`: the client that asked gets the group by its answer and, as the tests
  // expect, no `add` push besides.
  turn.tell(player, 'friendbar.chatgroup.change', { groupId: id, action: 'add', chatGroupJso: group });
  return group;
}

export function renameGroup(turn: Turn, player: number, id: number, name: string): void {
  const { store } = turn;
  ownGroup(store, player, id);
  // Cut first and judged after, so that what is judged is exactly what is stored. A name of spaces
  // is empty after trimming and gets the same refusal as words that are stopped.
  const newName = name.trim().slice(0, LONGEST_NAME).replace(HALF_AN_EMOJI, '');
  if (!newName) throw refusal({ errorText: text(2473) });
  const stopped = judgeWords(newName, { lite: 0 });
  if (stopped) throw refusal({ errorText: text(2473) });
  store.run('update chat_groups set name = ?, named_by = ? where id = ?', newName, player, id);
  tellName(turn, id, memberIds(store, id));
}

/** One of two has blocked the other, or does no more: groups that either has named change their name for the other. */
export function tellNames(turn: Turn, one: number, other: number): void {
  // Two rows remain for a group only if both are members. If player 5 named a group that 9 is in
  // as well, it counts 2 and both are told; with 5 alone it counts 1 and is left out.
  const sql = `select chat_group from group_members join chat_groups on id = chat_group
    where named_by in (?, ?) and player in (?, ?) group by chat_group having count(*) = 2`;
  for (const group of turn.store.numbers(sql, one, other, one, other)) tellName(turn, group, [one, other]);
}

/** The owner adds friends and removes members. Guides, museums and players in Tesku Lite are in no group. */
export function editMembers(turn: Turn, player: number, id: number, joining: number[], kicked: number[]): void {
  const { realm, store, now } = turn;
  const group = ownGroup(store, player, id);
  // Doubles, strangers and the owner are passed over without a refusal; an owner goes by
  // `leaveGroup`.
  const gone = [...new Set(kicked)].filter((member) => member !== player && isMember(store, id, member));
  for (const member of gone) leaveOut(turn, id, member);
  // Listed between removing and joining, so neither who went nor who comes is in it. A friend
  // named in both lists has left by now and joins again, at the end of the order.
  const stayed = memberIds(store, id);
  const added = [...new Set(joining)].filter((friend) => {
    if (isMember(store, id, friend) || !areFriends(store, player, friend)) return false;
    const account = accountOf(store, friend);
    return !isGuide(account) && account.type !== AccountType.COMMERCIAL && !account.lite;
  });
  for (const friend of added) joinGroup(store, id, friend, now);
  if (gone.length > 0) {
    // Who goes together with others still has the chat open, and sees them go as well.
    const isTogether = gone.length > 1;
    tellMembers(turn, id, isTogether ? [...stayed, ...gone] : stayed, { action: 'accountRemoved', accountIds: gone });
    tellAll(turn, gone, 'friendbar.chatgroup.change', { groupId: id, action: 'remove' });
  }
  if (added.length === 0) return;
  tellMembers(turn, id, stayed, { action: 'accountAdded', accountIds: added });
  for (const friend of added) {
    // Made once all have joined, so each newcomer sees the others too. `group` was read earlier,
    // but name and owner don't change here.
    const chatGroupJso = groupRecord(realm, group, friend);
    tellAll(turn, friend, 'friendbar.chatgroup.change', { groupId: id, action: 'add', chatGroupJso });
  }
}

/** A member goes. Whoever has been there longest then owns what the owner leaves; an empty group is gone. */
export function leaveGroup(turn: Turn, player: number, id: number): void {
  const { store } = turn;
  const group = findGroup(store, id);
  if (!group || !isMember(store, id, player)) throw refusal({ errorText: text(6320) });
  leaveOut(turn, id, player);
  tellAll(turn, player, 'friendbar.chatgroup.change', { groupId: id, action: 'remove' });
  // Listed after the leaver is gone, so the first one left is the next owner: if the owner was
  // first of three, the second takes over.
  const members = memberIds(store, id);
  const [next] = members;
  if (next === undefined) {
    store.run('delete from chat_groups where id = ?', id);
    return;
  }
  if (group.owner === player) store.run('update chat_groups set owner = ? where id = ?', next, id);
  tellMembers(turn, id, members, { action: 'accountRemoved', accountIds: [player] });
}

export function removeGroup(turn: Turn, player: number, id: number): void {
  const { store } = turn;
  ownGroup(store, player, id);
  // Listed before the deletion, so that telling doesn't depend on what it leaves of the
  // memberships.
  const members = memberIds(store, id);
  store.run('delete from chat_groups where id = ?', id);
  tellAll(turn, members, 'friendbar.chatgroup.change', { groupId: id, action: 'remove' });
}
