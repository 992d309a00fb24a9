import type { Group } from '../../contract/one2one.ts';
import { accountOf, accountRecord } from '../accounts/accounts.ts';
import { IS_WITHDRAWN } from '../consent/withdrawn.ts';
import type { Realm } from '../framework/Realm.ts';
import { text } from '../framework/text.ts';
import { blockedEitherWay, blockMask } from '../friends/blocks.ts';
import type { Store } from '../store.ts';

export interface GroupRow {
  id: number;
  name: string;
  owner: number;
  named_by: number | null;
}

/**
 * Query for what the members of groups read, each as `reader`: all since they have joined. Between two of whom one has
 * blocked the other no words pass. What was written meanwhile stays closed when the block ends, what is older comes back.
 */
export const HEARD = `
  select messages.*, player as reader, read_up_to, seen_until from group_members
    join messages on messages.chat_group = group_members.chat_group and messages.id > since
    where sender = player or (not ${IS_WITHDRAWN}
      and not exists (select 1 from unheard where message = messages.id and unheard.player = group_members.player)
      and not exists (select 1 from blocks where blocker = player and blocked = sender)
      and not exists (select 1 from blocks where blocker = sender and blocked = player))`;

/** Account ids of the members, whoever has been there longest first. */
export function memberIds(store: Store, group: number): number[] {
  return store.numbers('select player from group_members where chat_group = ? order by place', group);
}

/** Those of the members who read nothing of what this one writes. */
export function deafMembers(store: Store, group: number, writer: number): number[] {
  const blocked = new Set(blockedEitherWay(store, writer));
  return memberIds(store, group).filter((member) => blocked.has(member));
}

export function isMember(store: Store, group: number, player: number): boolean {
  return store.row('select 1 from group_members where chat_group = ? and player = ?', group, player) !== undefined;
}

export function findGroup(store: Store, id: number): GroupRow | undefined {
  return store.row('select * from chat_groups where id = ?', id);
}

export function addMember(store: Store, group: number, player: number, now: number): void {
  const { newest = 0, place = 0 } =
    store.row<{ newest: number; place: number }>(
      `select (select coalesce(max(id), 0) from messages where chat_group = ?) as newest,
        (select coalesce(max(place), 0) + 1 from group_members where chat_group = ?) as place`,
      group,
      group,
    ) ?? {};
  store.run(
    `insert or ignore into group_members (chat_group, player, place, since, read_up_to, seen_until)
      values (?, ?, ?, ?, ?, ?)`,
    group,
    player,
    place,
    newest,
    newest,
    now,
  );
}

/** As `addMember`, and the group is on top of the new member's list, though nobody has written yet. */
export function joinGroup(store: Store, group: number, player: number, now: number): void {
  addMember(store, group, player, now);
  store.run('update group_members set joined = ? where chat_group = ? and player = ?', now, group, player);
}

/** A name is words, too: members don't read that which somebody behind a block has given. */
export function nameFor(store: Store, { name, named_by: namer }: GroupRow, reader: number): string {
  return namer !== null && blockMask(store, reader, namer) ? text(1536) : name;
}

/** A group as one of its members sees it. */
export function groupRecord(realm: Realm, group: GroupRow, reader: number): Group {
  const { store } = realm;
  const { id, owner } = group;
  const accountIds = memberIds(store, id);
  const heard = store.row<{ last: number }>(
    `select max(joined, coalesce((select sent from (${HEARD}) where chat_group = ? and reader = ? and sender != reader
      order by id desc limit 1), 0)) as last from group_members where chat_group = ? and player = ?`,
    id,
    reader,
    id,
    reader,
  );
  return {
    id,
    name: nameFor(store, group, reader),
    ownerAccountId: owner,
    lastMessageReceived: heard?.last ?? 0,
    accountIds,
    accounts: accountIds.map((account) => accountRecord(realm, accountOf(store, account))),
  };
}

export function groupsOf(realm: Realm, player: number): Group[] {
  return realm.store
    .rows<GroupRow>(
      'select chat_groups.* from group_members join chat_groups on id = chat_group where player = ?',
      player,
    )
    .map((group) => groupRecord(realm, group, player))
    .sort((one, other) => other.lastMessageReceived - one.lastMessageReceived || other.id - one.id);
}
